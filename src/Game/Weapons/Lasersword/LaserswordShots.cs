namespace Brivo.Weapons;

/// <summary>What leaves the arc blade: a wave that shoves, or a ball that numbs.</summary>
public sealed class LaserswordShots : Ability
{
    /// <summary>Of the wave, and of the ball.</summary>
    private static readonly float[] ShotSpeeds = [24, 13];

    private SceneObject[] shots = [];

    /// <summary>The tip of the blade.</summary>
    public required SceneObject SpawnPoint { get; init; }

    protected override void Make() => shots = [Make(Lasersword.Wave(), Weapon.Body!), Make(Lasersword.Ball(), Weapon.Body!)];

    protected override void Begin()
    {
        Play(Kind == 0 ? Lasersword.Force : Lasersword.Electric, 0.8f);
        Shoot(shots[Kind], SpawnPoint.Position, Aim * ShotSpeeds[Kind]);
    }
}
