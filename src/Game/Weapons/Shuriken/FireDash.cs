using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Turns its owner into a ball of fire, which flies wherever he points.</summary>
public sealed class FireDash : ABILITY_CLASS
{
    private SceneObject bullets = null!;

    /// <summary>Where the fire burns.</summary>
    public required SceneObject SpawnPoint { get; init; }

    /// <summary>In units a second.</summary>
    public float speedDash { get; init; } = 19;

    protected override void Make() => bullets = Make(Shuriken.Fire(), Owner.Chest, Owner.Chest.Object);

    protected override void Begin()
    {
        Play(Shuriken.Blaze);
        Changes.Veil(Owner.Health, 0);
        foreach (var look in weapon.Object.GetAllBelow<Visual>())
            Changes.Scale(Trait.Alpha, look, 0);
        bullets.Active = true;
    }

    protected override void Step()
    {
        WEAPON_CLASS.PointArm(weapon.rbAttached, Owner.dirPower);
        Dash(speedDash, Owner.dirPower);
    }

    protected override void End() => bullets.Active = false;
}
