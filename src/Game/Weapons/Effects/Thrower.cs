namespace Brivo.Weapons;

/// <summary>Throws one thing of each kind. One that is still out when its turn comes again is called back.</summary>
public sealed class Thrower : Ability
{
    private SceneObject[] shots = [];

    /// <summary>Makes what is thrown, by kind.</summary>
    public required Func<SceneObject>[] MakeShots { get; init; }

    /// <summary>Where it is held until it leaves.</summary>
    public required SceneObject SpawnPoint { get; init; }

    /// <summary>In units a second.</summary>
    public float ShotSpeed { get; init; } = 30;

    public Clip? Sound { get; init; }

    protected override void Make() => shots = [.. MakeShots.Select(thing => Make(thing(), Weapon.Body!))];

    protected override void Begin()
    {
        Play(Sound);
        Shoot(shots[Kind], OnAim(SpawnPoint), Aim * ShotSpeed);
    }
}
