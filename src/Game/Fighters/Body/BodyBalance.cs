namespace Brivo.Fighters;

/// <summary>Keeps a part of the torso upright, or leaning into the run.</summary>
public sealed class BodyBalance : Component
{
    public Body Part = null!;

    /// <summary>Whose stick it leans after; none stays upright.</summary>
    public Fighter? Leader;

    /// <summary>In degrees.</summary>
    public float Lean,
        DiveLean;

    /// <summary>The part below, without whose balance this one has none.</summary>
    public BodyBalance? Base;

    /// <summary>While at least 1 the body is left to itself; clashes add to it.</summary>
    public float Disturbance;

    /// <summary>Whoever gets up finds the balance little by little, from 0 to 1.</summary>
    private float strength = 1;

    public bool Steady => Enabled && Disturbance < 1;

    protected override void OnDisable() => strength = 0;

    protected override void OnStep()
    {
        if (Disturbance >= 1)
        {
            Disturbance = (Disturbance - 1) / 1.1f;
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
