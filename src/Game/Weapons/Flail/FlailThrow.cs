namespace Brivo.Weapons;

/// <summary>Throws the head along the aim on a longer chain, blows it up there and leaves it hanging in the air for a while.</summary>
public sealed class FlailThrow : Ability
{
    private const float ThrowForce = 250;

    private const int BlastStep = 5,
        ReleaseStep = 50;

    private const float ThrownLength = 6.5f;

    private SceneObject nova = null!;
    private SceneObject thorns = null!;

    private HeldFlail HeldFlail => (HeldFlail)Weapon;

    protected override void Make()
    {
        nova = Make(Flail.Nova(), Weapon.Body!);
        thorns = Make(Flail.Thorns(), Weapon.Body!);
    }

    protected override void Begin()
    {
        Play(Flail.Throw);
        HeldFlail.ChainRod.Length = ThrownLength;
        // Swung ahead it would begin behind whoever stands near.
        Weapon.Body!.Position = Owner.Chest.Position;
        Weapon.HurtingPieces[0].StrikeAnew();
        PutInAction(Weapon.Object);
    }

    protected override void Step()
    {
        if (Elapsed <= BlastStep)
            Weapon.Body!.Push(Aim * ThrowForce);
        if (Elapsed == BlastStep)
        {
            Send(nova, Weapon.Body!.Position);
            Send(thorns, Weapon.Body.Position);
            Changes.Hold(Weapon.Body, Holds.All);
        }
        if (Elapsed == ReleaseStep)
            Changes.Hold(Weapon.Body!, Holds.None);
    }
}
