namespace Brivo.Weapons;

/// <summary>Blows a bubble at once and some more after it, each to where the stick points by then.</summary>
public sealed class multiShotSoap : ABILITY_CLASS
{
    /// <summary>Steps from one to the next.</summary>
    private const int Pause = 30;

    private SceneObject[] bullets = [];

    /// <summary>Where they leave, in a stream of little ones.</summary>
    public required SceneObject SpawnPoint { get; init; }

    /// <summary>How fast they leave, and how hard that pushes their owner back, in units a second.</summary>
    public float SpeedBullet { get; init; } = 21;

    public float recoilForce { get; init; } = 4;

    protected override void Make() => bullets = weapon.Make(Soap.Bubble, 5);

    protected override void Begin()
    {
        SpawnPoint.Stream(true);
        shootBubble();
    }

    protected override void Step()
    {
        Point(Owner.dirPower);
        if (time % Pause == 0)
            shootBubble();
    }

    protected override void End() => SpawnPoint.Stream(false);

    private void shootBubble()
    {
        AimAnew();
        Play(Soap.Blow, 0.7f);
        if (bullets.Free() is { } bubble)
            Shoot(bubble, SpawnPoint.Position, PowerHit * SpeedBullet);
        Owner.Chest.Velocity -= PowerHit * recoilForce;
        Owner.Head.Velocity -= PowerHit * recoilForce;
    }
}
