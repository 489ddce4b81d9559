namespace Brivo.Weapons;

/// <summary>Fires a few shots in turn: one that still flies is called back and fired again.</summary>
public class InstantReUsed : ABILITY_CLASS
{
    private SceneObject[] bullets = [];
    private int numObj;

    /// <summary>Makes one shot, drawn pointing up.</summary>
    public required Func<SceneObject> Bullet { get; init; }

    /// <summary>How many can fly at once.</summary>
    public int Pool { get; init; } = 3;

    /// <summary>Where shots leave.</summary>
    public required SceneObject SpawnPoint { get; init; }

    /// <summary>Where a shot begins, seen from there.</summary>
    public ShotStart Start { get; init; } = ShotStart.Ahead;

    /// <summary>In units a second.</summary>
    public float SpeedBullet { get; init; } = 30;

    public Clip? shot { get; init; }

    public float volume { get; init; } = 1;

    protected override void Make() => bullets = weapon.Make(Bullet, Pool);

    protected override void Begin()
    {
        Play(shot, volume);
        var bullet = bullets[numObj];
        numObj = (numObj + 1) % bullets.Length;
        Shoot(bullet, SpawnPoint.Position + Start switch
        {
            ShotStart.Behind => new Vector2(-2, 0),
            ShotStart.Ahead => PowerHit * 1.5f,
            _ => PowerHit * 2,
        }, PowerHit * SpeedBullet);
        if (Start != ShotStart.Ahead)
            bullet.Rotation = 0;
    }
}

/// <summary>How a shot begins.</summary>
public enum ShotStart
{
    /// <summary>Upright, two units to the left.</summary>
    Behind,

    /// <summary>Turned along the aim, a little ahead.</summary>
    Ahead,

    /// <summary>Upright, two units ahead.</summary>
    Upright,
}
