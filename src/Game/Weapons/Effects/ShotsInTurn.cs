namespace Brivo.Weapons;

/// <summary>Fires a few shots in turn: one that still flies is called back and fired again.</summary>
public class ShotsInTurn : Ability
{
    private SceneObject[] shots = [];
    private int next;

    /// <summary>Makes one shot, drawn pointing up.</summary>
    public required Func<SceneObject> MakeShot { get; init; }

    /// <summary>How many can fly at once.</summary>
    public int Pool { get; init; } = 3;

    /// <summary>Where shots leave.</summary>
    public required SceneObject SpawnPoint { get; init; }

    /// <summary>Where a shot begins, seen from there.</summary>
    public ShotStart Start { get; init; } = ShotStart.Ahead;

    /// <summary>In units a second.</summary>
    public float ShotSpeed { get; init; } = 30;

    public Clip? Sound { get; init; }

    public float Volume { get; init; } = 1;

    protected override void Make() => shots = Weapon.Make(MakeShot, Pool);

    protected override void Begin()
    {
        Play(Sound, Volume);
        var shot = shots[next];
        next = (next + 1) % shots.Length;
        Shoot(
            shot,
            SpawnPoint.Position
                + Start switch
                {
                    ShotStart.OnTheLeft => new Vector2(-2, 0),
                    ShotStart.Ahead => Aim * 1.5f,
                    _ => Aim * 2,
                },
            Aim * ShotSpeed
        );
        if (Start != ShotStart.Ahead)
            shot.Rotation = 0;
    }
}

/// <summary>How a shot begins.</summary>
public enum ShotStart
{
    /// <summary>Upright, two units to the left.</summary>
    OnTheLeft,

    /// <summary>Turned along the aim, a little ahead.</summary>
    Ahead,

    /// <summary>Upright, two units ahead.</summary>
    Upright,
}
