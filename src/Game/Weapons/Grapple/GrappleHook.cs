using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Grips the first thing that it meets, and stays on it.</summary>
public sealed class GrappleHook : Component
{
    /// <summary>A weapon that is further from its owner has left him, and he isn't caught with it.</summary>
    private const float ArmsLength = 5;

    private Body body = null!;
    private Collider shape = null!;
    private Vector2 place;
    private float turn;

    public SceneObject? Caught { get; private set; }

    /// <summary>The fighter whom it has gripped, or whose weapon, while he holds it.</summary>
    public Health? Prey { get; private set; }

    /// <summary>It has met what nothing holds on.</summary>
    public bool HasBurnt { get; private set; }

    /// <summary>Lets go, and passes through everything on its way home.</summary>
    public void Loosen()
    {
        (Caught, Prey, body.Seat, shape.Enabled) = (null, null, null, false);
        body.LetGo(this);
    }

    protected override void OnCreate() => (body, shape) = (Object.Need<Body>(), Object.Need<Collider>());

    protected override void OnEnable()
    {
        Loosen();
        (HasBurnt, shape.Enabled) = (false, true);
    }

    protected override void OnStep()
    {
        if (Caught.IsAlive() && Caught.ActiveInTree)
            (body.Position, body.Rotation) = (Caught.ToWorld(place), Caught.Rotation + turn);
        else if (Caught != null)
            Loosen();
        else if (shape.Enabled)
            Heading.Face(body);
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (Caught != null || HasBurnt || !shape.Enabled)
            return;
        var thing = contact.OtherObject;
        HasBurnt = thing.Layer == Layer.Lava || thing.Tag == Tags.Hazard || thing.Get<IHarmful>() != null;
        if (HasBurnt)
            return;
        (Caught, Prey, body.Seat) = (thing, HolderOf(thing), contact.OtherBody);
        (place, turn) = (thing.ToLocal(body.Position), body.Rotation - thing.Rotation);
        shape.Enabled = false;
        body.Hold(this, Holds.All);
    }

    private static Health? HolderOf(SceneObject thing) =>
        thing.GetAbove<Health>() is { } fighter
        && Vector2.Distance(thing.Position, fighter.Chest.Position) < ArmsLength * fighter.Object.Scale.Y
            ? fighter
            : null;
}
