using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>A drop of ink on a thread. Whomever it hits hangs on the brush for a while; what it meets of the arena, or nothing at all, makes it hard.</summary>
public sealed class InkDrop : Component
{
    public const int FlightSteps = 30,
        HoldingSteps = 65;

    private const int HoldingStepsPerLength = 2;

    private const float DragPerStep = 1.3f,
        HighestDragSpeed = 12;

    /// <summary>How hard the thread draws back whoever is further away than when he was hit.</summary>
    private const float Stretch = 1.2f;

    private readonly Sticking sticking = new();

    private Body body = null!;
    private Collider shape = null!;
    private Health? caught;
    private float threadLength;
    private int steps;
    private bool holds;

    /// <summary>What has shot it.</summary>
    public PaintbrushInk Brush { get; set; } = null!;

    public required Cord Thread { get; init; }

    protected override void OnCreate()
    {
        (body, shape) = (Object.Need<Body>(), Object.Need<Collider>());
        Object.Add(sticking);
    }

    protected override void OnEnable()
    {
        (steps, holds, shape.Enabled) = (0, false, true);
        Thread.Tie(Brush.Owner, Brush.SpawnPoint, default, Object, default);
    }

    protected override void OnContactBegin(in Contact contact)
    {
        var other = contact.OtherObject;
        if (!Object.Active || holds || other.Get<InkDrop>() != null)
            return;
        if (other.Layer is Layer.Ground or Layer.Lava || contact.OtherBody is not { Kind: BodyKind.Dynamic } part)
        {
            SoundEffects.Play(Paintbrush.Harden);
            Object.Active = false;
            Brush.Floor(contact.Normal);
        }
        else
        {
            SoundEffects.Play(Paintbrush.Catch);
            (steps, holds, shape.Enabled, caught) = (0, true, false, Health.Of(other));
            threadLength = Vector2.Distance(body.Position, Brush.SpawnPoint.Position);
            sticking.Stick(part);
        }
    }

    protected override void OnStep()
    {
        steps++;
        if (holds)
            Drag(sticking.Struck);
        else if (steps >= FlightSteps)
        {
            SoundEffects.Play(Paintbrush.Swell);
            Object.Active = false;
            Brush.Crate();
        }
    }

    /// <summary>The stick drags him, hardest against its owner's own way.</summary>
    private void Drag(Body? part)
    {
        var (owner, thread) = (Brush.Owner, Brush.SpawnPoint.Position - body.Position);
        if (part == null || steps >= HoldingSteps + HoldingStepsPerLength * (int)threadLength || !owner.Fights())
        {
            Object.Active = false;
            return;
        }
        var stick = owner.Direction;
        var pull = stick * (DragPerStep * (1.5f - 0.5f * Vector2.Dot(owner.Belly.Velocity.Unit(), stick)));
        if (Vector2.Dot(part.Velocity, stick) > HighestDragSpeed)
            pull = Vector2.Zero;
        if (thread.Length() > threadLength)
            pull += thread.Unit() * Math.Min(thread.Length() - threadLength, 1) * Stretch;
        foreach (var one in caught?.Parts ?? [part])
            one.Shove(pull);
    }
}
