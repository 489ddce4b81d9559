namespace Brivo.Weapons;

/// <summary>Fires three heavy slugs at once, one straight ahead and one to each side, and kicks the gun back.</summary>
public sealed class GunTripleShot : Ability
{
    /// <summary>In units a second.</summary>
    private const float ShotSpeed = 30;

    /// <summary>How fast the gun is kicked back, in units a second.</summary>
    private const float Recoil = 25;

    /// <summary>Degrees between two slugs.</summary>
    private const float Spread = 12;

    private readonly SceneObject[] slugs = new SceneObject[3];

    /// <summary>Where the slugs leave; its flash goes off with them.</summary>
    public required SceneObject SpawnPoint { get; init; }

    protected override void Make()
    {
        for (var i = 0; i < slugs.Length; i++)
            slugs[i] = Make(Gun.Slug(), Weapon.Body!);
    }

    protected override void Begin()
    {
        Play(Gun.Salvo);
        for (var i = 0; i < slugs.Length; i++)
            Shoot(slugs[i], SpawnPoint.Position, Aim.Turned((i - 1) * Spread) * ShotSpeed);
        SpawnPoint.Flash();
        Drive(Weapon.Body!, -Recoil);
    }
}
