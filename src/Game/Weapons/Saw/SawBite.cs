using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Shows its teeth for a while. Dug into the arena, the saw runs off along it with its owner, and away from it where his stick says so.</summary>
public sealed class SawBite : Ability
{
    public const int MostSteps = 150;

    private const int BitingSteps = 85,
        ThrustSteps = 21,
        RollingSteps = 35;

    /// <summary>A further bite adds to the run, and keeps this share of what was left of it.</summary>
    private const float Kept = 0.2f;

    /// <summary>After they have met a weapon.</summary>
    private const int BluntSteps = 10;

    private const float RollingSpeed = 16;

    /// <summary>Towards what it bites.</summary>
    private const float PressingSpeed = 2;

    private const float ThrustSpeed = 9;

    /// <summary>From the middle of the saw to what it has bitten; further away it has run past an edge.</summary>
    private const float Grip = 3;

    /// <summary>From there it leaps on to where the stick points.</summary>
    private const int LeapingSteps = 12;

    /// <summary>From how steep an aim on it is dug in.</summary>
    private const float Steep = 0.25f;

    private static readonly Vector2 Bared = new(1, 3);

    private const float SwollenSize = 1.2f;

    private SceneObject crumbs = null!;

    /// <summary>Into what it has bitten.</summary>
    private Vector2 biteDirection;

    private int rollStepsLeft,
        bluntStepsLeft;

    public required SceneObject[] Teeth { get; init; }

    /// <summary>Between the teeth.</summary>
    public required SceneObject Disc { get; init; }

    /// <summary>What the bared teeth reach.</summary>
    public required Collider Fangs { get; init; }

    protected override void Make() => crumbs = Make(Saw.Crumbs(), Weapon.Body!, Object);

    protected override void Begin()
    {
        Play(Saw.Grow);
        (rollStepsLeft, bluntStepsLeft) = (0, 0);
        foreach (var tooth in Teeth)
            Changes.Set(Trait.Size, tooth, tooth.LocalScale * Bared);
        Changes.Set(Trait.Size, Disc, Disc.LocalScale * SwollenSize);
        Changes.Set(Trait.On, Fangs, true);
        PutInAction(Object);
        // They also grow into whoever it lies against.
        Weapon.HurtingPieces[0].StrikeAnew();
    }

    protected override void Step()
    {
        bluntStepsLeft--;
        AimAnew();
        if (rollStepsLeft > 0)
            Roll();
        else
            Point(Aim);
        if (rollStepsLeft == 0 && Elapsed <= ThrustSteps)
            Drive(Weapon.Body!, ThrustSpeed);
        if (rollStepsLeft == 0 && Elapsed > BitingSteps)
            Finish();
    }

    protected override void End() => crumbs.Stream(false);

    protected override void OnContactBegin(in Contact contact)
    {
        // What they have bitten by then takes him on; more they don't bite.
        if (!Enabled || Elapsed > BitingSteps)
            return;
        var other = contact.OtherObject.Tag;
        if (other == Tags.WeaponPart)
        {
            (rollStepsLeft, bluntStepsLeft) = (0, BluntSteps);
            crumbs.Stream(false);
        }
        else if (bluntStepsLeft <= 0 && other is Tags.Ground or Tags.SpringGround or Tags.Wall && Vector2.Dot(Aim, -contact.Normal) > Steep)
            Bite(-contact.Normal);
    }

    private void Bite(Vector2 into)
    {
        biteDirection = into;
        var runs = rollStepsLeft > 0;
        rollStepsLeft = RollingSteps + (int)(rollStepsLeft * Kept);
        if (runs)
            return;
        Play(Saw.Bite, 0.8f);
        crumbs.Stream(true);
    }

    /// <summary>Runs to where the stick points, but not through what it has bitten.</summary>
    private void Roll()
    {
        var ground = Layer.Mask(Layer.Ground, Layer.Loose);
        if (biteDirection != Vector2.Zero && World.Physics.Ray(Object.Position, biteDirection, Grip, ground) == null)
            (biteDirection, rollStepsLeft) = (Vector2.Zero, Math.Min(rollStepsLeft, LeapingSteps));
        var along = (Aim - biteDirection * Math.Max(Vector2.Dot(Aim, biteDirection), 0)).Unit();
        Point(along == Vector2.Zero ? Aim : along);
        Fly(along * RollingSpeed + biteDirection * PressingSpeed);
        if (--rollStepsLeft == 0)
            Finish();
    }
}
