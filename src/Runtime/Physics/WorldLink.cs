namespace Brivo.Runtime;

/// <summary>
/// One end of a tie between two worlds that show the same things, each of which lives in one of them.
/// What lives here can be read, and what it feels is told; what lives there is led here, and feels what is played to it.
/// </summary>
public sealed class WorldLink
{
    /// <summary>Units from a body to where it touches something: what is further away by then has just been taken elsewhere, as by a portal.</summary>
    private const float FarthestTouch = 8;

    private readonly World world;
    private readonly Dictionary<int, (Body[] Bodies, Collider[] Colliders)> things = [];
    private readonly Dictionary<Collider, ColliderNumber> parts = [];

    public WorldLink(World world)
    {
        this.world = world;
        world.Physics.Touches.Link = this;
    }

    /// <summary>Something that lives here has begun or ceased to touch something, for the other end to <see cref="Play"/>.</summary>
    public Signal<PlayedTouch> Felt { get; } = new();

    /// <summary>Nothing that is felt here is told any more.</summary>
    public void Close()
    {
        if (world.Physics.Touches.Link == this)
            world.Physics.Touches.Link = null;
    }

    /// <summary>Makes a tree known by a number, the same in both worlds. What is hung on it later needs a number of its own.</summary>
    public void Add(int number, SceneObject thing)
    {
        var colliders = thing.GetAllBelow<Collider>(withInactive: true).ToArray();
        things[number] = ([.. thing.GetAllBelow<Body>(withInactive: true)], colliders);
        for (var i = 0; i < colliders.Length; i++)
            parts[colliders[i]] = new ColliderNumber(number, i);
    }

    /// <summary>All bodies of a thing, in the same order in both worlds.</summary>
    public IReadOnlyList<Body> Bodies(int number) => things[number].Bodies;

    /// <summary>How a body goes at this moment; none if it is out of play.</summary>
    public BodyState? Read(Body body)
    {
        if (!body.InSimulation)
            return null;
        return body.Seat is { Object.Elsewhere: true } seat && seat.Colliders.Find(parts.ContainsKey) is { } part
            ? body.StateOnSeat with
            {
                On = parts[part],
            }
            : body.StateOnItsWay;
    }

    /// <summary>Takes a body that lives in the other world to where it is there, within the next step.</summary>
    public void Lead(Body body, BodyState? to)
    {
        if (to is not { IsSound: false })
            body.Lead(to, to?.On is { } on ? Find(on)?.Body : null);
    }

    /// <summary>Lets a body that lives in the other world press against others here as if it were so many times as heavy.</summary>
    public static void SetHeft(Body body, float heft) => body.SetHeft(heft);

    /// <summary>
    /// Lets something that lives in the other world feel here what it feels there. A touch lasts until its end is played.
    /// Both may have moved on since: it meets the other on the same spot, from the same side and as fast.
    /// </summary>
    public void Play(PlayedTouch touch)
    {
        if (Find(touch.Own) is not { Object.Elsewhere: true } own || Find(touch.Other) is not { } other)
            return;
        using var visit = world.Enter();
        var (point, now) = (other.Object.ToWorld(touch.Point), own.Body?.State ?? default);
        own.Body?.Pose(now with { Position = point - touch.Reach, Velocity = touch.Velocity });
        world.Physics.Touches.Play(new Contact(own, other, point, touch.Normal, touch.RelativeVelocity), touch.AsTrigger, touch.Ends);
        own.Body?.Pose(now);
    }

    /// <summary>Two colliders have met or parted in this world.</summary>
    internal void Hear(in Contact contact, bool asTrigger, bool ends)
    {
        Tell(contact, asTrigger, ends);
        Tell(contact.Turned, asTrigger, ends);
    }

    private void Tell(in Contact contact, bool asTrigger, bool ends)
    {
        var (own, ears) = (contact.Own, asTrigger ? Ears.Trigger | Ears.TriggerStay : Ears.Contact | Ears.ContactStay);
        if (
            !own.Object.Elsewhere
            && (own.Ears & ears) != 0
            && parts.TryGetValue(own, out var part)
            && parts.TryGetValue(contact.Other, out var other)
        )
        {
            var now = own.Body?.State ?? default;
            var reach = contact.Point - now.Position;
            Felt.Tell(
                new PlayedTouch(
                    part,
                    other,
                    contact.Other.Object.ToLocal(contact.Point),
                    contact.Normal,
                    contact.RelativeVelocity,
                    reach.Length() < FarthestTouch ? reach : default,
                    now.Velocity,
                    asTrigger,
                    ends
                )
            );
        }
    }

    /// <summary>The collider that has this number; none if nothing here does.</summary>
    public Collider? Find(ColliderNumber part) =>
        things.TryGetValue(part.Thing, out var thing)
        && (uint)part.Number < thing.Colliders.Length
        && thing.Colliders[part.Number] is { Destroyed: false } found
            ? found
            : null;
}

/// <summary>A collider by numbers that hold in both worlds: its thing's, and its own in that thing.</summary>
public readonly record struct ColliderNumber(int Thing, int Number);

/// <summary>A <see cref="Contact"/> that can be told to another world, as it begins or ends.</summary>
/// <param name="Point">Where it is on the other.</param>
/// <param name="Reach">From one's own body to that point.</param>
/// <param name="Velocity">Of one's own body.</param>
public readonly record struct PlayedTouch(
    ColliderNumber Own,
    ColliderNumber Other,
    Vector2 Point,
    Vector2 Normal,
    Vector2 RelativeVelocity,
    Vector2 Reach,
    Vector2 Velocity,
    bool AsTrigger,
    bool Ends
);
