namespace Brivo.Runtime;

/// <summary>Ties the body of its object to another body, or to the world where there is none. Joined bodies do not collide.</summary>
public abstract class Joint : Component
{
    /// <summary>The connected body; can be changed at any time.</summary>
    public Body? Other { get; set; }

    /// <summary>Where it holds on this body, in the object's own units.</summary>
    public Vector2 Anchor { get; set; }

    /// <summary>Where it holds on the other body; none: where <see cref="Anchor"/> is when it is joined.</summary>
    public Vector2? OtherAnchor { get; set; }
}

/// <summary>A pin that both bodies turn around.</summary>
public sealed class Hinge : Joint
{
    public bool Limited { get; set; }

    /// <summary>Degrees against the reference pose.</summary>
    public float Min { get; set; }

    /// <summary>Degrees against the reference pose.</summary>
    public float Max { get; set; }

    public bool Motor { get; set; }

    /// <summary>Degrees a second.</summary>
    public float MotorSpeed { get; set; }

    public float MotorTorque { get; set; } = 10000;

    /// <summary>The pose that counts as angle 0: the one when joined or switched on, unless the template fixes it.</summary>
    public float? Reference { get; set; }

    /// <summary>Rotation of the other body, less its own, less the reference.</summary>
    public float Angle => throw new NotImplementedException();

    public void Limit(float min, float max) => (Limited, Min, Max) = (true, min, max);
}

/// <summary>Holds two bodies as one.</summary>
public sealed class Weld : Joint;

/// <summary>Keeps two anchors at a distance, or within it.</summary>
public sealed class Rod : Joint
{
    /// <summary>None: the distance when it is joined.</summary>
    public float? Length { get; set; }

    /// <summary>True lets the anchors come closer, like a rope.</summary>
    public bool Slack { get; set; }
}
