namespace Brivo.Weapons;

/// <summary>Throws the magnet, which clamps to what it touches first and draws everybody there until it is called home.</summary>
public sealed class MagnetThrow : Ability
{
    private const int HomewardSteps = 22;

    private const float ThrowSpeed = 22;

    private SceneObject field = null!;

    protected override void Make() => field = Make(Magnet.ThrownField(), Weapon.Body!, Weapon.Object);

    protected override void Begin()
    {
        Play(Magnet.Throw);
        PutInAction(Weapon.Object);
        Throw(ThrowSpeed, spin: -500 * Side);
    }

    protected override void Step()
    {
        if (StepsLeft > HomewardSteps)
            return;
        field.Active = false;
        Changes.Hold(Weapon.Body!, Holds.None);
        ComeHome(40);
    }

    protected override void End() => field.Active = false;

    protected override void OnContactBegin(in Contact contact)
    {
        if (!Enabled || field.Active || StepsLeft <= HomewardSteps)
            return;
        Play(Magnet.Attach);
        Changes.Hold(Weapon.Body!, Holds.All);
        field.Active = true;
    }
}
