namespace Brivo.Runtime;

// Where it is.
public sealed partial class SceneObject
{
    /// <summary>Draw order among equals and nothing else: the world is flat.</summary>
    public float Depth { get; set; }

    public Vector2 LocalPosition
    {
        get => driven && Parent != null ? Parent.ToLocal(position) : position;
        set
        {
            position = driven && Parent != null ? Parent.ToWorld(value) : value;
            PlaceChanged();
        }
    }

    /// <summary>Degrees, counter-clockwise, unwrapped.</summary>
    public float LocalRotation
    {
        get => driven && Parent != null ? Parent.ToLocalRotation(rotation) : rotation;
        set
        {
            rotation = driven && Parent != null ? Parent.ToWorldRotation(value) : value;
            PlaceChanged();
        }
    }

    public Vector2 LocalScale
    {
        get => scale;
        set
        {
            if (scale == value)
                return;
            scale = value;
            ScaleChanged();
        }
    }

    /// <summary>Place in the world. Setting it puts the object there at once, without travel.</summary>
    public Vector2 Position
    {
        get => driven || Parent == null ? position : Parent.ToWorld(position);
        set
        {
            position = driven || Parent == null ? value : Parent.ToLocal(value);
            PlaceChanged();
        }
    }

    public float Rotation
    {
        get => driven || Parent == null ? rotation : Parent.ToWorldRotation(rotation);
        set
        {
            rotation = driven || Parent == null ? value : Parent.ToLocalRotation(value);
            PlaceChanged();
        }
    }

    public Vector2 Scale => Parent == null ? scale : Parent.Scale * scale;

    /// <summary>The object's own x axis in the world, of length 1.</summary>
    public Vector2 Right => Turn(Vector2.UnitX, Rotation);

    /// <summary>The object's own y axis in the world, of length 1.</summary>
    public Vector2 Up => Turn(Vector2.UnitY, Rotation);

    public Vector2 ToWorld(Vector2 local) => Position + Turn(local * Scale, Rotation);

    public Vector2 ToLocal(Vector2 world)
    {
        var flat = Turn(world - Position, -Rotation);
        var size = Scale;
        return new Vector2(size.X == 0 ? 0 : flat.X / size.X, size.Y == 0 ? 0 : flat.Y / size.Y);
    }

    /// <summary>Puts the whole tree elsewhere, its simulated bodies included, each by the same offset.</summary>
    public void Carry(Vector2 offset)
    {
        CarryBodies(offset);
        if (!driven)
            Position += offset;
    }

    internal static Vector2 Turn(Vector2 vector, float degrees)
    {
        if (degrees == 0)
            return vector;
        var (sin, cos) = MathF.SinCos(MathHelper.ToRadians(degrees));
        return new Vector2(vector.X * cos - vector.Y * sin, vector.X * sin + vector.Y * cos);
    }

    /// <summary>A simulated body takes the place over, or gives it back.</summary>
    internal void SetDriven(bool value)
    {
        var (place, turn) = (Position, Rotation);
        driven = value;
        Put(place, turn);
    }

    /// <summary>Puts it somewhere in the world without telling its components.</summary>
    internal void Put(Vector2 place, float turn) =>
        (position, rotation) = driven || Parent == null ? (place, turn) : (Parent.ToLocal(place), Parent.ToLocalRotation(turn));

    internal float ToLocalRotation(float world) => Scale is { X: var x, Y: var y } && x * y < 0 ? Rotation - world : world - Rotation;

    private void CarryBodies(Vector2 offset)
    {
        if (driven)
            Position += offset;
        for (var i = 0; i < children.Count; i++)
            children[i].CarryBodies(offset);
    }

    private void PutLocal(Vector2 place, float turn) =>
        (position, rotation) = driven && Parent != null ? (Parent.ToWorld(place), Parent.ToWorldRotation(turn)) : (place, turn);

    private float ToWorldRotation(float local) => Rotation + (Scale is { X: var x, Y: var y } && x * y < 0 ? -local : local);

    private void PlaceChanged()
    {
        if (World == null)
            return;
        foreach (var component in components)
            component.PlaceChanged();
        foreach (var child in children)
            if (!child.driven)
                child.PlaceChanged();
    }

    private void ScaleChanged()
    {
        if (World == null)
            return;
        foreach (var component in components)
            component.ScaleChanged();
        foreach (var child in children)
            child.ScaleChanged();
    }
}
