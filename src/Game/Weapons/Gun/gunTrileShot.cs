namespace Brivo.Weapons;

/// <summary>Fires three heavy slugs at once, one straight ahead and one to each side, and kicks the gun back.</summary>
public sealed class gunTrileShot : ABILITY_CLASS
{
    private readonly SceneObject[] bullets = new SceneObject[3];

    /// <summary>Where the slugs leave; its flash goes off with them.</summary>
    public required SceneObject SpawnPoint { get; init; }

    /// <summary>In units a second.</summary>
    public float SpeedBullet { get; init; } = 30;

    /// <summary>How fast the gun is kicked back, in units a second.</summary>
    public float recoil { get; init; } = 25;

    /// <summary>Degrees between two slugs.</summary>
    public float angleDispers { get; init; } = 12;

    protected override void Make()
    {
        for (var i = 0; i < bullets.Length; i++)
            bullets[i] = Make(Gun.Slug(), weapon.Rb!);
    }

    protected override void Begin()
    {
        Play(Gun.Salvo);
        for (var i = 0; i < bullets.Length; i++)
            Shoot(bullets[i], SpawnPoint.Position, PowerHit.Turned((i - 1) * angleDispers) * SpeedBullet);
        SpawnPoint.Flash();
        Drive(weapon.Rb!, -recoil);
    }
}
