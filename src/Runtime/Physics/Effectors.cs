namespace Brivo.Runtime;

/// <summary>Moves the bodies in the trigger areas of its object. Its own mask alone decides whom, by the layer of the touched collider.</summary>
public abstract class Effector : Component
{
    public int Mask { get; set; } = ~0;

    public float Force { get; set; }

    public float Drag { get; set; }

    public float AngularDrag { get; set; }
}

/// <summary>Pushes away from its object's place, or pulls to it with a negative force.</summary>
public sealed class PointEffector : Effector
{
    /// <summary>True weakens the force with the distance.</summary>
    public bool Fades { get; set; }
}

/// <summary>Pushes in one direction, like wind or water.</summary>
public sealed class AreaEffector : Effector
{
    /// <summary>Degrees; 0 is to the right.</summary>
    public float Angle { get; set; }

    /// <summary>True turns the direction with the object.</summary>
    public bool Own { get; set; }
}
