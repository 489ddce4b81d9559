
namespace Brivo.Weapons;

/// <summary>Throws one thing of each kind. One that is still out when its turn comes again is called back.</summary>
public class Thrower : ABILITY_CLASS
{
    private SceneObject[] bullets = [];

    /// <summary>Makes what is thrown, by kind.</summary>
    public required Func<SceneObject>[] Bullets { get; init; }

    /// <summary>Where it leaves.</summary>
    public required SceneObject SpawnPoint { get; init; }

    /// <summary>In units a second.</summary>
    public float SpeedBullet { get; init; } = 30;

    public Clip? shot { get; init; }

    protected override void Make() => bullets = [.. Bullets.Select(thing => Make(thing(), weapon.Rb!))];

    protected override void Begin()
    {
        Play(shot);
        Shoot(bullets[numAb], SpawnPoint.Position, PowerHit * SpeedBullet);
    }
}
