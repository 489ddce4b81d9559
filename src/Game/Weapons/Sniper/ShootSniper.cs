namespace Brivo.Weapons;

/// <summary>Fires the rifle, which kicks its owner back.</summary>
public sealed class ShootSniper : ABILITY_CLASS
{
    private SceneObject[] bullets = [];

    /// <summary>Where bullets leave; its flash goes off with them.</summary>
    public required SceneObject SpawnPoint { get; init; }

    /// <summary>In units a second.</summary>
    public float SpeedBullet { get; init; } = 62;

    /// <summary>How fast its owner is kicked back, in units a second.</summary>
    public float recoilForce { get; init; } = 5;

    protected override void Make() => bullets = weapon.Make(Sniper.Bullet, 3);

    protected override void Begin()
    {
        Play(Sniper.Bang);
        if (bullets.Free() is { } bullet)
            Shoot(bullet, SpawnPoint.Position, PowerHit * SpeedBullet);
        SpawnPoint.Flash();
        Drive(weapon.Rb!, -20);
        Owner.Chest.Velocity -= PowerHit * recoilForce;
        Owner.Belly.Velocity -= PowerHit * recoilForce;
    }
}
