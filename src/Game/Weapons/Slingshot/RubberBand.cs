using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Spans a rubber band between two balls, which soon hang in the air. Whoever or whatever moves into it is caught, and shaken between them.</summary>
public sealed class RubberBand : Component
{
    /// <summary>Steps for which the balls last.</summary>
    public const int Life = 190;

    /// <summary>Steps until they are braked, until the band catches, for which it holds, and for which it then rests.</summary>
    private const int Flies = 16,
        Waits = 25,
        Holds = 50,
        Rests = 31;

    /// <summary>How far apart they come, and how hard they are kept together.</summary>
    private const float Apart = 5,
        Tension = 3;

    /// <summary>With which the band pulls its prey to its middle, and how slow one can pass through it.</summary>
    private const float Pull = 1.6f,
        Slow = 1;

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

    protected override void OnCreate() => (one, two) = (Object.Need<Body>(), Other.Need<Body>());

    protected override void OnEnable() => (caught, steps, phaseStepsLeft) = (null, 0, Waits);

    protected override void OnStep()
    {
        if (++steps == 1)
            Band.Need<Cord>().Tie(Object.Weapon().Owner, Object, Vector2.Zero, Other, Vector2.Zero);
        if (steps == Flies)
            (one.Velocity, two.Velocity, one.Drag, two.Drag) = (one.Velocity * 0.15f, two.Velocity * 0.15f, 2, 2);
        var between = two.Position - one.Position;
        if (between.Length() > Apart)
        {
            one.Push(between * Tension);
            two.Push(-between * Tension);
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

    private void Shake(Body part)
    {
        var prey = part.IsAlive() ? Health.Of(part.Object) : null;
        if (phaseStepsLeft <= 0 || !part.IsAlive() || !part.Object.ActiveInTree || prey is { IsDead: true })
        {
            (caught, phaseStepsLeft) = (null, Rests);
            return;
        }
        var way = (one.Position + two.Position) / 2 - (prey?.Chest ?? part).Position;
        foreach (var pulled in prey == null ? (ReadOnlySpan<Body>)[part] : [prey.Chest, prey.Fighter.Belly])
            pulled.Velocity += way * Pull;
    }

    private void FeelForPrey(Vector2 between)
    {
        if (
            World.Physics.Ray(one.Position, between, between.Length(), Prey) is not { Collider.Body: { Kind: BodyKind.Dynamic } body }
            || body.Velocity.Length() < Slow
        )
            return;
        (caught, phaseStepsLeft) = (body, Holds);
        Object.Strike(body.Object, 0.02f);
        SoundEffects.Play(Slingshot.Caught);
    }
}
