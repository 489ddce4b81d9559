namespace Brivo.Weapons;

/// <summary>An object that moves by itself: around its owner, or on its way like a falling rock.</summary>
public sealed class SelfMoving : Component
{
    private const float HighestDriftSpeed = 40;

    /// <summary>From the middle of what falls to the ground on which it breaks.</summary>
    private const float Radius = 1;

    private Body body = null!;
    private Vector2 start;
    private float speed;
    private bool speedsUp;

    public required SelfMovement Movement { get; init; }

    /// <summary>By which its speed changes in a step, in units a second.</summary>
    public float Acceleration { get; init; }

    /// <summary>Around: the speed at first, and the degrees by which it turns in a step.</summary>
    public float Speed { get; init; }

    /// <summary>On its way: what goes off where it hits, such as a blast; it hides itself when it is done.</summary>
    public SceneObject? Explosion { get; init; }

    /// <summary>On its way: for so many units it passes whatever is there; then it breaks on the ground.</summary>
    public float FreeFall { get; init; }

    /// <summary>Its drawing leans to the right.</summary>
    private bool LeansRight => MathF.IEEERemainder(Object.Rotation, 360) < 0;

    protected override void OnCreate()
    {
        body = Object.Need<Body>();
        if (Explosion != null)
            Object.Weapon().Make(Explosion, body);
    }

    protected override void OnEnable()
    {
        start = Object.Position;
        (speed, speedsUp) = Movement switch
        {
            SelfMovement.Around => (LeansRight ? -Speed : Speed, !LeansRight),
            _ => (0, false),
        };
    }

    protected override void OnStep()
    {
        switch (Movement)
        {
            case SelfMovement.Around:
                body.Rotation += Speed;
                body.Velocity = Object.Weapon().Owner.Belly.Velocity + Object.Right * speed;
                speed = Math.Clamp(speed + (speedsUp ? Acceleration : -Acceleration), -HighestDriftSpeed, HighestDriftSpeed);
                break;
            case SelfMovement.Falling:
                body.Velocity = Object.Up * speed;
                speed -= Acceleration;
                if (
                    Vector2.Distance(start, body.Position) > FreeFall
                    && World.Physics.Ray(body.Position, -Object.Up, Radius, Layer.Mask(Layer.Ground)) != null
                )
                    Burst();
                break;
        }
    }

    protected override void OnTriggerBegin(Collider other)
    {
        if (Movement != SelfMovement.Falling || !Object.Active || Object.Strike(other.Object, 0.06f) is not { } fighter)
            return;
        fighter.Stun(Math.Clamp(MathF.Abs(speed / 11), 2, 5));
        Burst();
    }

    private void Burst()
    {
        if (Explosion != null)
            Object.Weapon().Send(Explosion, Object.Position);
        Object.Active = false;
    }
}

public enum SelfMovement
{
    /// <summary>Along with its owner, spinning, and further and further away from him.</summary>
    Around,

    /// <summary>Against its own up, faster and faster, until it stuns a fighter.</summary>
    Falling,
}
