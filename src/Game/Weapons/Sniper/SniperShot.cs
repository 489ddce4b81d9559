namespace Brivo.Weapons;

/// <summary>Fires the rifle, which kicks its owner back.</summary>
public sealed class SniperShot : Ability
{
    private const float ShotSpeed = 62;

    /// <summary>How far from his chest the muzzle is once the rifle is aimed: one who has just turned round is still swinging it there.</summary>
    private const float Muzzle = 4;

    private const float RecoilSpeed = 5;

    private SceneObject[] bullets = [];

    /// <summary>Its flash goes off with each bullet.</summary>
    public required SceneObject SpawnPoint { get; init; }

    protected override void Make() => bullets = Weapon.Make(Sniper.Bullet, 3);

    protected override void Begin()
    {
        Play(Sniper.Bang);
        if (bullets.Free() is { } bullet)
            Shoot(bullet, Owner.Chest.Position + Aim * (Muzzle * Owner.Object.Scale.Y), Aim * ShotSpeed);
        SpawnPoint.Flash();
        Drive(Weapon.Body!, -20);
        Owner.Chest.Velocity -= Aim * RecoilSpeed;
        Owner.Belly.Velocity -= Aim * RecoilSpeed;
    }
}
