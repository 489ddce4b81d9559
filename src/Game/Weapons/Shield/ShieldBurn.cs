namespace Brivo.Weapons;

/// <summary>Sets the rim of the shield on fire.</summary>
public sealed class ShieldBurn : ABILITY_CLASS
{
    private SceneObject rim = null!;

    protected override void Make() => rim = Make(Shield.Rim(), weapon.Rb!, weapon.Object);

    protected override void Begin()
    {
        Play(Shield.Burns);
        rim.Active = true;
    }

    protected override void End() => rim.Active = false;
}
