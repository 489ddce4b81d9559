namespace Brivo.Weapons;

/// <summary>Takes its object along with the ground on which it is shown, wherever that goes.</summary>
public sealed class GoesWithGround : Component
{
    private const float Above = 0.5f;

    /// <summary>What is faster was put elsewhere, as a trunk that has sunk and comes anew from above. What went down with it is back where it was shown.</summary>
    private const float FastestGround = 60;

    private SceneObject? ground;

    /// <summary>A place on the ground, in its own units, and where that was in the step before.</summary>
    private Vector2 place,
        last;

    /// <summary>So far it has gone along.</summary>
    private Vector2 carried;

    /// <summary>So far below its own place the ground may be.</summary>
    public float Depth { get; init; } = 0.5f;

    /// <summary>Ground that turns on the spot, such as a cogwheel, leaves it where it is: it would come out below.</summary>
    public bool StaysOnTop { get; init; }

    protected override void OnEnable()
    {
        var here = Object.Position;
        ground = World.Physics.Ray(here + Object.Up * Above, -Object.Up, Above + Depth, Layer.Mask(Layer.Ground))?.Collider.Object;
        if (ground == null)
            return;
        place = StaysOnTop ? Vector2.Zero : ground.ToLocal(here);
        (last, carried) = (ground.ToWorld(place), Vector2.Zero);
    }

    protected override void OnStep()
    {
        if (!ground.IsAlive())
            return;
        var way = ground.ToWorld(place) - last;
        last += way;
        if (way.Length() > FastestGround * World.Time.Step)
            (ground, way) = (null, -carried);
        carried += way;
        Object.Carry(way);
    }
}
