namespace Brivo.Weapons;

/// <summary>What leaves the arc blade: a wave that shoves, or a ball that numbs.</summary>
public sealed class LaserswordAbilities : ABILITY_CLASS
{
    private SceneObject[] bullets = [];

    /// <summary>The tip of the blade.</summary>
    public required SceneObject SpawnPoint { get; init; }

    /// <summary>Of the wave and of the ball, in units a second.</summary>
    public float[] speedLaunch { get; init; } = [24, 13];

    protected override void Make() => bullets = [Make(Lasersword.Wave(), weapon.Rb!), Make(Lasersword.Ball(), weapon.Rb!)];

    protected override void Begin()
    {
        Play(numAb == 0 ? Lasersword.Force : Lasersword.Electric, 0.8f);
        Shoot(bullets[numAb], SpawnPoint.Position, PowerHit * speedLaunch[numAb]);
    }
}
