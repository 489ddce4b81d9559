namespace Brivo.Weapons;

/// <summary>Turns a shot, drawn pointing up, into its way.</summary>
public sealed class Heading : Component
{
    private Body body = null!;

    /// <summary>Turns a body, drawn pointing up, into its way; what rests stays as it is.</summary>
    public static void Face(Body body)
    {
        if (body.Velocity != Vector2.Zero)
            body.Rotation = body.Velocity.Angle() - 90;
    }

    protected override void OnCreate() => body = Object.Need<Body>();

    protected override void OnStep() => Face(body);
}
