namespace Brivo.Weapons;

/// <summary>Swings the ladle over the shoulder, and hurls the bomb out of it along the aim.</summary>
public sealed class BombThrow : ABILITY_CLASS
{
    /// <summary>The step in which the ladle comes round.</summary>
    private const int Round = 8;

    /// <summary>Degrees by which arm and ladle turn in a step.</summary>
    private const float Swing = 26;

    private SceneObject[] bullets = [];
    private bool hurled;

    /// <summary>Makes one bomb.</summary>
    public required Func<SceneObject> Bullet { get; init; }

    /// <summary>How many can be in play at once.</summary>
    public int Pool { get; init; } = 1;

    public required SceneObject SpawnPoint { get; init; }

    /// <summary>In units a second.</summary>
    public float SpeedBullet { get; init; }

    public Clip? shot { get; init; }

    protected override void Make() => bullets = weapon.Make(Bullet, Pool);

    protected override void Begin()
    {
        hurled = false;
        Play(shot);
    }

    protected override void Step()
    {
        Owner.stunBras = 20;
        var aim = Elapsed < Round ? PowerHit.Turned(110 * Side) : PowerHit;
        weapon.Point(aim, Swing);
        // It leaves as the ladle comes up to the aim, at the latest with the last step.
        if (hurled || time > 1 && (Elapsed <= Round || Vector2.Dot(weapon.Object.Up, PowerHit) < 0.85f))
            return;
        hurled = true;
        ((BombCont)weapon).Empty();
        if (bullets.Free() is { } bomb)
            Shoot(bomb, SpawnPoint.Position, PowerHit * SpeedBullet);
    }

    protected override void End() => ((BombCont)weapon).Empty();
}
