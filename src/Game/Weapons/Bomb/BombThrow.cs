namespace Brivo.Weapons;

/// <summary>Swings the ladle over the shoulder, and hurls the bomb out of it along the aim.</summary>
public sealed class BombThrow : Ability
{
    private const int SweepStep = 8;

    private const float DegreesPerStep = 26;

    private SceneObject[] bombs = [];
    private bool hurled;

    public required Func<SceneObject> MakeShot { get; init; }

    /// <summary>How many can be in play at once.</summary>
    public int Pool { get; init; } = 1;

    public required SceneObject SpawnPoint { get; init; }

    /// <summary>In units a second.</summary>
    public float ShotSpeed { get; init; }

    public Clip? Sound { get; init; }

    protected override void Make() => bombs = Weapon.Make(MakeShot, Pool);

    protected override void Begin()
    {
        hurled = false;
        Play(Sound);
    }

    protected override void Step()
    {
        Owner.NumbHand();
        var aim = Elapsed < SweepStep ? Aim.Turned(110 * Side) : Aim;
        Weapon.Point(aim, DegreesPerStep);
        if (Elapsed <= SweepStep)
            return;
        // It leaves as the ladle comes up to the aim, at the latest with the last step.
        var isUp = StepsLeft <= 1 || Vector2.Dot(Weapon.Object.Up, Aim) >= 0.85f;
        if (isUp)
            ((HeldBombLadle)Weapon).Empty();
        // A copy may come up later than its owner's, and expects the bomb all the time.
        if (hurled || Decides && !isUp)
            return;
        hurled = true;
        if (bombs.Free() is { } bomb)
            Shoot(bomb, SpawnPoint.Position, Aim * ShotSpeed);
    }

    protected override void End() => ((HeldBombLadle)Weapon).Empty();
}
