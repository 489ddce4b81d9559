namespace Brivo.Arena;

/// <summary>What comes down here comes down hard: it hurts whom it catches, and dust, noise and a jolt tell that it has landed.</summary>
public sealed class Stamp : Component
{
    private const float LeastFallSpeed = 4;

    private const int Puffs = 26;

    private float height;
    private bool falling;

    /// <summary>Catches who is under it, and only while it falls.</summary>
    public Collider? Zone { get; init; }

    /// <summary>On the place where it lands.</summary>
    public required Particles Dust { get; init; }

    public required Clip Thud { get; init; }

    protected override void OnStart()
    {
        height = Object.Position.Y;
        Zone?.Enabled = false;
    }

    protected override void OnStep()
    {
        var speed = (height - Object.Position.Y) / World.Time.Step;
        height = Object.Position.Y;
        if (falling ? speed > LeastFallSpeed / 2 : speed <= LeastFallSpeed)
            return;
        falling = !falling;
        Zone?.Enabled = falling;
        if (falling)
            return;
        Dust.Emit(Puffs);
        Object.PlaySound(Thud, 0.5f);
        Dust.Jolt(0.35f);
    }
}
