namespace Brivo.Runtime;

/// <summary>
/// One end of a tie between two worlds that show the same things, each of which lives in one of them.
/// What lives here can be read, and what it feels is told; what lives there is led here, and feels what is played to it.
/// </summary>
public sealed class WorldLink
{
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

    /// <summary>Makes a tree known by a number, the same in both worlds. What is hung on it later needs a number of its own.</summary>
    public void Add(int number, SceneObject thing)
    {
        var colliders = thing.GetAllBelow<Collider>(withInactive: true).ToArray();
        things[number] = ([.. thing.GetAllBelow<Body>(withInactive: true)], colliders);
        for (var i = 0; i < colliders.Length; i++)
            parts[colliders[i]] = new ColliderNumber(number, i);
    }

    /// <summary>How the bodies of a thing go at this moment; none for those that are out of play.</summary>
    public BodyState?[] Read(int number) =>
        Array.ConvertAll(things[number].Bodies, static body => body.InSimulation ? body.State : (BodyState?)null);

    /// <summary>Takes the bodies of a thing that lives in the other world to where they are there, within the next step.</summary>
    public void Lead(int number, BodyState?[] courses)
    {
        if (things.TryGetValue(number, out var thing))
            foreach (var (body, course) in thing.Bodies.Zip(courses))
                if (course is not { IsSound: false })
                    body.Lead(course);
    }

    /// <summary>Lets something that lives in the other world feel here what it feels there. A touch lasts until its end is played.</summary>
    public void Play(PlayedTouch touch)
    {
        if (Find(touch.Own) is not { Object.Elsewhere: true } own || Find(touch.Other) is not { } other)
            return;
        using var visit = world.Enter();
        world.Physics.Touches.Play(new Contact(own, other, touch.Point, touch.Normal, touch.RelativeVelocity), touch.AsTrigger, touch.Ends);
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
            && ((own.Object.Ears | own.Body?.Object.Ears) & ears) != 0
            && parts.TryGetValue(own, out var part)
            && parts.TryGetValue(contact.Other, out var other)
        )
            Felt.Tell(new PlayedTouch(part, other, contact.Point, contact.Normal, contact.RelativeVelocity, asTrigger, ends));
    }

    private Collider? Find(ColliderNumber part) =>
        things.TryGetValue(part.Thing, out var thing)
        && (uint)part.Number < thing.Colliders.Length
        && thing.Colliders[part.Number] is { Destroyed: false } found
            ? found
            : null;
}

/// <summary>A collider by numbers that hold in both worlds: its thing's, and its own in that thing.</summary>
public readonly record struct ColliderNumber(int Thing, int Number);

/// <summary>A <see cref="Contact"/> that can be told to another world, as it begins or ends.</summary>
public readonly record struct PlayedTouch(
    ColliderNumber Own,
    ColliderNumber Other,
    Vector2 Point,
    Vector2 Normal,
    Vector2 RelativeVelocity,
    bool AsTrigger,
    bool Ends
);
