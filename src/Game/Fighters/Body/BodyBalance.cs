namespace Brivo.Fighters;

/// <summary>Keeps a part of the torso upright, or leaning into the run.</summary>
public sealed class BodyBalance : Component
{
    /// <summary>While at least 1 the body is left to itself.</summary>
    private float disturbance;

    /// <summary>Whoever gets up finds the balance little by little, from 0 to 1.</summary>
    private float strength = 1;

    public required Body Part { get; init; }

    /// <summary>Whose stick it leans after; none stays upright.</summary>
    public Fighter? Leader { get; init; }

    /// <summary>In degrees.</summary>
    public float Lean { get; set; }

    /// <summary>In degrees, in a dive.</summary>
    public float DiveLean { get; init; }

    /// <summary>The part below, without whose balance this one has none.</summary>
    public BodyBalance? Base { get; init; }

    public bool Steady => Enabled && disturbance < 1;

    /// <summary>Throws it off balance, the longer the harder the shock.</summary>
    public void Disturb(float shock) => disturbance += shock;

    protected override void OnDisable() => strength = 0;

    protected override void OnStep()
    {
        if (disturbance >= 1)
        {
            disturbance = (disturbance - 1) / 1.1f;
            strength = 0;
            return;
        }
        if (Base is { Steady: false })
            return;
        var lean = Leader == null ? 0 : Leader.Direction.X * (Leader.IsDiving ? DiveLean : Lean);
        strength = Math.Min(strength + 0.04f, 1);
        Part.TurnTo(Part.Rotation + strength * strength * Correction(Part.Rotation + lean) * World.Time.Step);
    }

    /// <summary>The turn, in degrees a second, that rights a body which stands this far from upright.</summary>
    public static float Correction(float degrees) => -5000 * MathF.Sin(MathHelper.ToRadians(MathF.IEEERemainder(degrees, 360)) / 2);
}
