namespace Brivo.Net;

/// <summary>How a body went at one moment, by the clock of the device on which it lives.</summary>
public struct BodySnapshot
{
    /// <summary>What is faster, or further away than this from the middle of the world, is out of play.</summary>
    private const float Furthest = 2000;

    /// <summary>The frame of the device that has sent it.</summary>
    public int Tick;

    /// <summary>The real time there.</summary>
    public double RemoteTime;

    /// <summary>When it has arrived; the sender can't know that.</summary>
    public double LocalTime;

    public Vector2 Position,
        Velocity;

    // In degrees.
    public float Rotation,
        AngularVelocity;

    /// <summary>It can be shown: its numbers are numbers, and not out of all bounds.</summary>
    public readonly bool IsSound =>
        Position.LengthSquared() < Furthest * Furthest
        && Velocity.LengthSquared() < Furthest * Furthest
        && float.IsFinite(Rotation)
        && float.IsFinite(AngularVelocity);

    public void Pass(Packet packet)
    {
        packet.Pass(ref Tick);
        packet.Pass(ref LocalTime);
        packet.Pass(ref RemoteTime);
        packet.Pass(ref Position);
        packet.Pass(ref Velocity);
        packet.Pass(ref Rotation);
        packet.Pass(ref AngularVelocity);
        if (!IsSound)
            packet.Refuse();
    }
}
