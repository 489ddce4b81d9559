using Rigid = nkast.Aether.Physics2D.Dynamics;

namespace Brivo.Runtime;

/// <summary>A shape that touches. Without a body on its own object it belongs to the nearest body above; without any it stands still.</summary>
public abstract class Collider : Component
{
    private readonly List<Rigid.Fixture> fixtures = [];
    private Rigid.Body? ground;
    private Rigid.Body? holder;
    private bool stale;
    private (Vector2 Position, float Rotation, Vector2 Scale) pose;

    /// <summary>Its centre on the object, in the object's own units.</summary>
    public Vector2 At
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Its own turn on the object, in degrees.</summary>
    public float Angle
    {
        get;
        set => Set(ref field, value);
    }

    /// <summary>Lets everything through and only tells.</summary>
    public bool IsTrigger
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            Lives++;
            foreach (var fixture in fixtures)
                fixture.IsSensor = value;
            Body?.ShapeChanged();
            Refilter();
        }
    }

    public float Friction
    {
        get;
        set
        {
            field = value;
            foreach (var fixture in fixtures)
                fixture.Friction = value;
            Rub();
        }
    } = 0.4f;

    public float Bounce
    {
        get;
        set
        {
            field = value;
            foreach (var fixture in fixtures)
                fixture.Restitution = value;
            Rub();
        }
    }

    public Body? Body { get; private set; }

    /// <summary>What its object, or its body's, wants to hear about touches.</summary>
    internal Ears Ears => Object.Ears | (Body?.Object.Ears ?? Ears.None);

    /// <summary>The smallest upright box around it in the world: its low and its high corner.</summary>
    public (Vector2 Low, Vector2 High) Bounds
    {
        get
        {
            World.Physics.Refresh();
            if (fixtures.Count == 0)
                return (Object.Position, Object.Position);
            var (low, high) = (new Vector2(float.MaxValue), new Vector2(float.MinValue));
            var transform = holder!.GetTransform();
            foreach (var fixture in fixtures)
            {
                fixture.Shape.ComputeAABB(out var box, ref transform, 0);
                low = Vector2.Min(low, box.LowerBound);
                high = Vector2.Max(high, box.UpperBound);
            }
            return (low, high);
        }
    }

    /// <summary>Counts how often what it touched has ended: it was switched off, became another kind of touch, or is to meet all anew.</summary>
    internal int Lives { get; private set; }

    internal List<Rigid.Fixture> Fixtures => fixtures;

    protected internal override void OnCreate() => FindBody();

    protected internal override void OnEnable() => Changed();

    protected internal override void OnDisable()
    {
        Lives++;
        Clear();
    }

    protected internal override void OnDestroy()
    {
        Body?.Colliders.Remove(this);
        World.Physics.Forget(this);
    }

    internal override void PlaceChanged()
    {
        if (!Running)
            return;
        if (Body == null)
            PlaceOnGround();
        else if (Body.Object != Object && pose != Pose())
            Changed();
    }

    internal override void ScaleChanged() => Changed();

    internal override void LayerChanged() => Refilter();

    internal override void ParentChanged()
    {
        FindBody();
        Changed();
    }

    /// <summary>The nearest body above may be another one now.</summary>
    internal void FindBody()
    {
        var found = Object.GetAbove<Body>();
        if (found == Body)
            return;
        Clear();
        Body?.Colliders.Remove(this);
        Body = found;
        Body?.Colliders.Add(this);
        Changed();
    }

    /// <summary>Its body left the world and took the fixtures along; the next one above is looked for before the next step.</summary>
    internal void BodyGone()
    {
        fixtures.Clear();
        Body = null;
        Changed();
    }

    internal void MeetAnew() => Lives++;

    /// <summary>What it may touch is asked anew.</summary>
    internal void Refilter()
    {
        foreach (var fixture in fixtures)
            World.Physics.Filter(fixture, Object.Layer);
    }

    internal void Weigh(ref float area, ref Vector2 moment, ref float inertia)
    {
        foreach (var fixture in fixtures)
        {
            var data = fixture.Shape.MassData;
            area += data.Area;
            moment += data.Area * data.Centroid;
            inertia += data.Inertia;
        }
    }

    internal void Rebuild()
    {
        stale = false;
        if (!Running)
            return;
        FindBody();
        pose = Pose();
        if (Body == null)
            PlaceOnGround();
        holder = Body?.Solid ?? ground!;
        var pen = World.Physics.Pen;
        pen.Begin(At, Angle, pose, fixtures);
        Draw(pen);
        if (pen.HasOnlyReshaped)
        {
            var place = holder.Position;
            holder.SetTransformIgnoreContacts(ref place, holder.Rotation);
            Body?.ShapeChanged();
            return;
        }
        Clear();
        foreach (var shape in pen.Shapes)
        {
            var fixture = new Rigid.Fixture(shape)
            {
                Tag = this,
                IsSensor = IsTrigger,
                Friction = Friction,
                Restitution = Bounce,
            };
            holder.Add(fixture);
            fixtures.Add(fixture);
        }
        Refilter();
        Body?.ShapeChanged();
    }

    /// <summary>Draws its shape around (0, 0) in the object's own units.</summary>
    internal abstract void Draw(ShapePen pen);

    protected void Set<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value))
            return;
        field = value;
        Changed();
    }

    private void Changed()
    {
        if (!Running || stale)
            return;
        stale = true;
        World.Physics.Await(this);
    }

    private void Clear()
    {
        if (fixtures.Count > 0)
        {
            foreach (var fixture in fixtures)
                holder!.Remove(fixture);
            fixtures.Clear();
            Body?.ShapeChanged();
        }
        if (ground != null && (!Running || Body != null))
        {
            World.Physics.Solver.Remove(ground);
            ground = null;
        }
    }

    /// <summary>Contacts that exist already don't notice a new friction or bounce by themselves.</summary>
    private void Rub()
    {
        if (fixtures.Count == 0)
            return;
        for (var edge = holder!.ContactList; edge != null; edge = edge.Next)
        {
            edge.Contact.ResetFriction();
            edge.Contact.ResetRestitution();
        }
    }

    private void PlaceOnGround()
    {
        var (position, rotation) = (Object.Position, MathHelper.ToRadians(Object.Rotation));
        if (ground == null)
        {
            ground = new Rigid.Body { Position = position, Rotation = rotation };
            World.Physics.Solver.Add(ground);
        }
        else if ((position != ground.Position || rotation != ground.Rotation) && float.IsFinite(position.X + position.Y + rotation))
            ground.SetTransformIgnoreContacts(ref position, rotation);
    }

    /// <summary>Where its object is, seen from the body that carries it.</summary>
    private (Vector2 Position, float Rotation, Vector2 Scale) Pose()
    {
        var (position, rotation) = Body == null ? default : Under(Object, Body.Object);
        return (position, rotation, Object.Scale);
    }

    private static (Vector2 Position, float Rotation) Under(SceneObject part, SceneObject top)
    {
        if (part == top)
            return default;
        var (position, rotation) = Under(part.Parent!, top);
        var scale = part.Parent!.Scale;
        var turn = scale.X * scale.Y < 0 ? -part.LocalRotation : part.LocalRotation;
        return (position + SceneObject.Turn(part.LocalPosition * scale, rotation), rotation + turn);
    }
}
