namespace Brivo.Runtime;

/// <summary>Moves the bodies in the trigger areas of its object. Its own mask alone decides whom, by the layer of the touched collider.</summary>
public abstract class Effector : Component
{
    private readonly List<Collider> touched = [];
    private readonly List<Body> moved = [];

    public int Mask { get; set; } = ~0;

    public float Force { get; set; }

    /// <summary>The force acts on each unit of mass: all parts of a fighter fly alike.</summary>
    public bool ByMass { get; set; }

    public float Drag { get; set; }

    public float AngularDrag { get; set; }

    protected internal override void OnCreate() => World.Physics.Add(this);

    protected internal override void OnDestroy() => World.Physics.Remove(this);

    internal void Act(float seconds)
    {
        if (!Running)
            return;
        touched.Clear();
        moved.Clear();
        for (var i = 0; i < Object.Components.Count; i++)
            if (Object.Components[i] is Collider { IsTrigger: true } area)
                foreach (var piece in area.Fixtures)
                    World.Physics.Overlap(piece.Shape, piece.Body.GetTransform(), touched, Mask, triggers: false);
        foreach (var collider in touched)
        {
            if (collider.Body is not { Kind: BodyKind.Dynamic } body || body.Object == Object || moved.Contains(body))
                continue;
            moved.Add(body);
            body.Push(ForceOn(body) * (ByMass ? body.Mass : 1));
            body.Velocity /= 1 + Drag * seconds;
            body.AngularVelocity /= 1 + AngularDrag * seconds;
        }
    }

    protected abstract Vector2 ForceOn(Body body);
}

/// <summary>Pushes away from its object's place, or pulls to it with a negative force.</summary>
public sealed class PointEffector : Effector
{
    protected override Vector2 ForceOn(Body body)
    {
        var away = body.Centre - Object.Position;
        var distance = away.Length();
        if (distance < 0.001f)
            return Vector2.Zero;
        return away / distance * Force;
    }
}

/// <summary>Pushes in one direction, like wind or water.</summary>
public sealed class AreaEffector : Effector
{
    /// <summary>Degrees; 0 is to the right.</summary>
    public float Angle { get; set; }

    /// <summary>True turns the direction with the object.</summary>
    public bool Own { get; set; }

    protected override Vector2 ForceOn(Body body) => SceneObject.Turn(new Vector2(Force, 0), Own ? Angle + Object.Rotation : Angle);
}
