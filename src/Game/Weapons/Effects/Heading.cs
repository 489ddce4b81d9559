namespace Brivo.Weapons;

/// <summary>Turns a shot, drawn pointing up, into its way.</summary>
public sealed class Heading : Component
{
    private Body body = null!;

    /// <summary>Degrees from its way to where its drawing points.</summary>
    public float DrawingAngle { get; init; }

    /// <summary>Turns a body, drawn pointing up, into its way; what rests stays as it is.</summary>
    public static void Face(Body body, float off = 0)
    {
        if (body.Velocity != Vector2.Zero)
            body.Rotation = body.Velocity.Angle() - 90 + off;
    }

    protected override void OnCreate() => body = Object.Need<Body>();

    protected override void OnStep() => Face(body, DrawingAngle);
}
