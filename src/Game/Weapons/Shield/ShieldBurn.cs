namespace Brivo.Weapons;

/// <summary>Sets the rim of the shield on fire.</summary>
public sealed class ShieldBurn : Ability
{
    private SceneObject rim = null!;

    protected override void Make() => rim = Make(Shield.Rim(), Weapon.Body!, Weapon.Object);

    protected override void Begin()
    {
        Play(Shield.Burns);
        rim.Active = true;
    }

    protected override void End() => rim.Active = false;
}
