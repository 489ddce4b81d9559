namespace Brivo.Runtime;

public enum BodyKind { Dynamic, Kinematic, Static }

/// <summary>Makes its object a rigid body; the colliders on it and on the objects below without a body of their own are its shape.</summary>
public sealed class Body : Component
{
    public BodyKind Kind { get; set; }

    /// <summary>False takes the body out of the simulation; its object then follows its parent again.</summary>
    public bool Simulated { get; set; } = true;

    /// <summary>Its own figure: colliders that change never change it.</summary>
    public float Mass { get; set; } = 1;

    /// <summary>Factor of the world's gravity.</summary>
    public float Gravity { get; set; } = 1;

    public float Drag { get; set; }

    public float AngularDrag { get; set; } = 0.05f;

    /// <summary>Collide along the way even when fast.</summary>
    public bool Continuous { get; set; }

    /// <summary>A kinematic body that also reports contacts with static and other kinematic ones.</summary>
    public bool ReportsAll { get; set; }

    /// <summary>Set: placed there at once.</summary>
    public Vector2 Position { get => Object.Position; set => Object.Position = value; }

    /// <summary>Degrees, unwrapped. Set: turned there at once.</summary>
    public float Rotation { get => Object.Rotation; set => Object.Rotation = value; }

    public Vector2 Velocity { get; set; }

    /// <summary>Degrees a second.</summary>
    public float AngularVelocity { get; set; }

    /// <summary>The centre of mass in the world.</summary>
    public Vector2 Centre => throw new NotImplementedException();

    /// <summary>Travels to a place within the next step, colliding on the way; afterwards it has its old velocity back.</summary>
    public void MoveTo(Vector2 position) => throw new NotImplementedException();

    /// <summary>Turns to an angle within the next step, the short way.</summary>
    public void TurnTo(float degrees) => throw new NotImplementedException();

    /// <summary>A continuous force for one physics step.</summary>
    public void Push(Vector2 force) => throw new NotImplementedException();

    public void PushAt(Vector2 force, Vector2 point) => throw new NotImplementedException();

    /// <summary>A continuous force along the body's own axes.</summary>
    public void PushOwn(Vector2 force) => Push(SceneObject.Turn(force, Rotation));

    /// <summary>An impulse: changes the velocity at once.</summary>
    public void Kick(Vector2 impulse) => throw new NotImplementedException();

    public void KickAt(Vector2 impulse, Vector2 point) => throw new NotImplementedException();

    /// <summary>An impulse along the body's own axes.</summary>
    public void KickOwn(Vector2 impulse) => Kick(SceneObject.Turn(impulse, Rotation));

    /// <summary>A torque for one physics step.</summary>
    public void Twist(float torque) => throw new NotImplementedException();

    /// <summary>An impulse of torque.</summary>
    public void TwistKick(float torque) => throw new NotImplementedException();

    /// <summary>Holds the position or the rotation for a cause; every cause lifts only its own hold.</summary>
    public void Hold(object cause, Holds what) => throw new NotImplementedException();

    /// <summary>Lifts the hold of one cause.</summary>
    public void Release(object cause) => throw new NotImplementedException();

    /// <summary>Lifts every hold.</summary>
    public void ReleaseAll() => throw new NotImplementedException();

    public Holds Held => throw new NotImplementedException();

    /// <summary>The velocity of the point of the body that is at a place in the world.</summary>
    public Vector2 VelocityAt(Vector2 point) => throw new NotImplementedException();
}

[Flags]
public enum Holds { None = 0, X = 1, Y = 2, Rotation = 4, Position = X | Y, All = Position | Rotation }
