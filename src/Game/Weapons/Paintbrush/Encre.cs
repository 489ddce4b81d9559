using Brivo.Fighter;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>A drop of ink on a thread. Whomever it hits hangs on the brush for a while; what it meets of the arena, or nothing at all, makes it hard.</summary>
public sealed class Encre : Component
{
    /// <summary>Steps in which it flies, and in which it then holds somebody.</summary>
    public const int Flight = 30, Hold = 65;

    /// <summary>How hard the stick drags whom it holds, and up to which speed.</summary>
    private const float Haul = 1.3f, Fastest = 12;

    /// <summary>How hard the thread draws back whoever is further away than when he was hit.</summary>
    private const float Stretch = 1.2f;

    private readonly Sticking sticking = new();

    private Body rb = null!;
    private Collider shape = null!;
    private CharHP? CorpsGrab;
    private float Dist;
    private int count;
    private bool holds;

    /// <summary>What has shot it.</summary>
    public PaintbrushInk inkAb { get; set; } = null!;

    /// <summary>The thread.</summary>
    public required Cord TraitEncre { get; init; }

    protected override void OnCreate()
    {
        (rb, shape) = (Object.Need<Body>(), Object.Need<Collider>());
        Object.Add(sticking);
    }

    protected override void OnEnable()
    {
        (count, holds, shape.Enabled) = (0, false, true);
        TraitEncre.Tie(inkAb.Owner, inkAb.SpawnPoint, default, Object, default);
    }

    protected override void OnContactBegin(in Contact contact)
    {
        var other = contact.OtherObject;
        if (!Object.Active || holds || other.Get<Encre>() != null)
            return;
        if (other.Layer is Layer.Ground or Layer.Lava)
        {
            soundEffectManag.Play(Paintbrush.Harden);
            Object.Active = false;
            inkAb.Floor(contact.Normal);
        }
        else if (contact.OtherBody is { } part)
        {
            soundEffectManag.Play(Paintbrush.Catch);
            (count, holds, shape.Enabled, CorpsGrab) = (0, true, false, CharHP.Of(other));
            Dist = Vector2.Distance(rb.Position, inkAb.SpawnPoint.Position);
            sticking.Stick(part);
        }
    }

    protected override void OnStep()
    {
        count++;
        if (holds)
            Drag(sticking.Struck);
        else if (count >= Flight)
        {
            soundEffectManag.Play(Paintbrush.Swell);
            Object.Active = false;
            inkAb.Crate();
        }
    }

    /// <summary>The stick drags him, hardest against its owner's own way.</summary>
    private void Drag(Body? part)
    {
        var (owner, thread) = (inkAb.Owner, inkAb.SpawnPoint.Position - rb.Position);
        if (part == null || count >= Hold || !owner.Fights())
        {
            Object.Active = false;
            return;
        }
        var stick = owner.direction;
        var pull = stick * (Haul * (1.5f - 0.5f * Vector2.Dot(owner.Belly.Velocity.Unit(), stick)));
        if (Vector2.Dot(part.Velocity, stick) > Fastest)
            pull = Vector2.Zero;
        if (thread.Length() > Dist)
            pull += thread.Unit() * Math.Min(thread.Length() - Dist, 1) * Stretch;
        foreach (var one in CorpsGrab?.Parts ?? [part])
            one.Velocity += pull;
    }
}
