namespace Brivo.Weapons;

/// <summary>Fires three heavy slugs at once, one straight ahead and one to each side, and kicks the gun back.</summary>
public sealed class GunTripleShot : Ability
{
    private const float ShotSpeed = 30,
        RecoilSpeed = 25,
        DegreesApart = 12;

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
            Shoot(slugs[i], SpawnPoint.Position, Aim.Turned((i - 1) * DegreesApart) * ShotSpeed);
        SpawnPoint.Flash();
        Drive(Weapon.Body!, -RecoilSpeed);
    }
}
