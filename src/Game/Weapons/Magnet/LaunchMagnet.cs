namespace Brivo.Weapons;

/// <summary>Throws the magnet, which clamps to what it touches first and draws everybody there until it is called home.</summary>
public sealed class LaunchMagnet : ABILITY_CLASS
{
    /// <summary>Steps that are left when it is called home.</summary>
    private const int Homeward = 22;

    private SceneObject flow = null!;

    /// <summary>In units a second.</summary>
    public float LaunchSpeed { get; init; } = 22;

    protected override void Make() => flow = Make(Magnet.Flow(), weapon.Rb!, weapon.Object);

    protected override void Begin()
    {
        Play(Magnet.Launch);
        PutInAction(weapon.Object);
        Throw(PowerHit * LaunchSpeed, spin: -500 * Side);
    }

    protected override void Step()
    {
        if (time > Homeward)
            return;
        flow.Active = false;
        Changes.Hold(weapon.Rb!, Holds.None);
        ComeHome(40);
    }

    protected override void End() => flow.Active = false;

    protected override void OnContactBegin(in Contact contact)
    {
        if (!Enabled || flow.Active || time <= Homeward)
            return;
        Play(Magnet.Attach);
        Changes.Hold(weapon.Rb!, Holds.All);
        flow.Active = true;
    }
}
