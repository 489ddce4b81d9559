namespace Brivo.Weapons;

/// <summary>Fires one shot at once and pushes the weapon back; for any weapon that shoots.</summary>
public sealed class SingleShot : Ability
{
    private SceneObject[] shots = [];

    /// <summary>Makes one shot, drawn pointing up.</summary>
    public required Func<SceneObject> MakeShot { get; init; }

    /// <summary>How many shots can be in play at once.</summary>
    public int Pool { get; init; } = 6;

    /// <summary>Where shots leave. What it shows flashes up at every shot.</summary>
    public required SceneObject SpawnPoint { get; init; }

    /// <summary>They leave on the line of the aim, and not out of a muzzle that swings.</summary>
    public bool KeepsToAim { get; init; }

    /// <summary>In units a second.</summary>
    public float ShotSpeed { get; init; } = 30;

    /// <summary>How fast the weapon is pushed back, in units a second.</summary>
    public float Recoil { get; init; }

    public Clip? Sound { get; init; }

    public float Volume { get; init; } = 1;

    protected override void Make() => shots = Weapon.Make(MakeShot, Pool);

    protected override void Begin()
    {
        Play(Sound, Volume);
        if (shots.Free() is { } shot)
            Shoot(shot, KeepsToAim ? OnAim(SpawnPoint) : SpawnPoint.Position, Aim * ShotSpeed);
        SpawnPoint.Flash();
        if (Recoil != 0)
            Drive(Weapon.Body!, -Recoil);
    }
}
