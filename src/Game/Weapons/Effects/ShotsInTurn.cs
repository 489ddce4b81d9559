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

    /// <summary>Where shots leave. What it shows flashes up at every shot.</summary>
    public required SceneObject SpawnPoint { get; init; }

    /// <summary>A shot isn't turned along the aim, and begins a little further ahead.</summary>
    public bool StaysUpright { get; init; }

    /// <summary>In units a second.</summary>
    public float ShotSpeed { get; init; } = 30;

    public Clip? Sound { get; init; }

    protected override void Make() => shots = Weapon.Make(MakeShot, Pool);

    protected override void Begin()
    {
        Play(Sound);
        SpawnPoint.Flash();
        var shot = shots[next];
        next = (next + 1) % shots.Length;
        Shoot(shot, SpawnPoint.Position + Aim * (StaysUpright ? 2 : 1.5f), Aim * ShotSpeed);
        if (StaysUpright)
            shot.Rotation = 0;
    }
}
