using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Spans a rubber band between two balls, which soon hang in the air. Whoever or whatever moves into it is caught, and shaken between them.</summary>
public sealed class RubberBand : Component
{
    public const int LifeSteps = 200;

    private const int FlightSteps = 16,
        StepsUntilCatch = 25,
        HoldingSteps = 50,
        RestSteps = 30;

    private const float FreeDistance = 5,
        TensionPerDistance = 3;

    private const float PullPerStep = 1.6f;

    /// <summary>Whoever is further off has gone elsewhere, and isn't torn back.</summary>
    private const float LostDistance = 12;

    /// <summary>Whoever is slower passes through.</summary>
    private const float SlowSpeed = 1;

    private Body one = null!,
        two = null!;
    private Body? caught;
    private int steps,
        phaseStepsLeft;

    /// <summary>The second ball.</summary>
    public required SceneObject Other { get; init; }

    /// <summary>A <see cref="Cord"/>.</summary>
    public required SceneObject Band { get; init; }

    /// <summary>Enemies, what they carry, and whatever lies loose.</summary>
    private int Prey => Layer.EnemiesAndArms(Object.Weapon().Team) | Layer.Mask(Layer.Loose);

    private Vector2 Middle => (one.Position + two.Position) / 2;

    protected override void OnCreate() => (one, two) = (Object.Need<Body>(), Other.Need<Body>());

    protected override void OnEnable() => (caught, steps, phaseStepsLeft) = (null, 0, StepsUntilCatch);

    protected override void OnStep()
    {
        if (++steps == 1)
            Band.Need<Cord>().Tie(Object.Weapon().Owner, Object, Vector2.Zero, Other, Vector2.Zero);
        if (steps == FlightSteps)
            (one.Velocity, two.Velocity, one.Drag, two.Drag) = (one.Velocity * 0.15f, two.Velocity * 0.15f, 2, 2);
        var between = two.Position - one.Position;
        if (between.Length() > FreeDistance)
        {
            one.Push(between * TensionPerDistance);
            two.Push(-between * TensionPerDistance);
        }
        // Who is caught is decided where the weapon's owner is.
        if (Object.Weapon().Copied)
            return;
        phaseStepsLeft--;
        if (caught != null)
            Shake(caught);
        else if (phaseStepsLeft < 0)
            FeelForPrey(between);
    }

    protected override void OnDisable()
    {
        one.Drag = two.Drag = 0;
        Band.Active = false;
    }

    private bool StillHolds(Body part) =>
        phaseStepsLeft > 0
        && part.IsAlive()
        && part.Object.ActiveInTree
        && Health.Of(part.Object) is not { IsDead: true }
        && Vector2.Distance(Middle, part.Position) < LostDistance;

    private void Shake(Body part)
    {
        if (!StillHolds(part))
        {
            (caught, Band.Need<Cord>().Caught, phaseStepsLeft) = (null, null, RestSteps);
            return;
        }
        var way = Middle - part.Position;
        foreach (var pulled in Health.Of(part.Object) is { } prey ? (ReadOnlySpan<Body>)[prey.Chest, prey.Fighter.Belly] : [part])
            pulled.Shove(way * PullPerStep);
    }

    private void FeelForPrey(Vector2 between)
    {
        if (
            World.Physics.Ray(one.Position, between, between.Length(), Prey) is not { Collider.Body: { Kind: BodyKind.Dynamic } body }
            || body.Velocity.Length() < SlowSpeed
        )
            return;
        (caught, phaseStepsLeft) = (Health.Of(body.Object)?.Chest ?? body, HoldingSteps);
        Band.Need<Cord>().Caught = caught.Object;
        Object.Strike(body.Object, 0.02f);
        SoundEffects.Play(Slingshot.Caught);
    }
}
