namespace Brivo.Weapons;

/// <summary>Throws the magnet, which clamps to what it touches first and draws everybody there until it is called home.</summary>
public sealed class MagnetThrow : Ability
{
    /// <summary>Steps that are left when it is called home.</summary>
    private const int Homeward = 22;

    /// <summary>In units a second.</summary>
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
        if (StepsLeft > Homeward)
            return;
        field.Active = false;
        Changes.Hold(Weapon.Body!, Holds.None);
        ComeHome(40);
    }

    protected override void End() => field.Active = false;

    protected override void OnContactBegin(in Contact contact)
    {
        if (!Enabled || field.Active || StepsLeft <= Homeward)
            return;
        Play(Magnet.Attach);
        Changes.Hold(Weapon.Body!, Holds.All);
        field.Active = true;
    }
}
