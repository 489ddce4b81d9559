namespace Brivo.Duel;

/// <summary>Keeps a part of the torso upright, or leaning into the run.</summary>
public sealed class Equilibre : Component
{
    public Body rb2D = null!;

    /// <summary>Whose stick it leans after; none stays upright.</summary>
    public PlayerDirection? Leader;

    /// <summary>Degrees that it leans at a full run.</summary>
    public float Lean;

    /// <summary>Degrees a second, for the next step.</summary>
    public float revSpeed = 50;

    /// <summary>While at least 1 the body is left to itself; clashes add to it.</summary>
    public float stun;

    protected override void OnStep()
    {
        if (stun < 1)
            rb2D.TurnTo(rb2D.Rotation + revSpeed * World.Time.Step);
        else
            stun = (stun - 1) / 1.1f;
        revSpeed = Correction(rb2D.Rotation + Lean * (Leader?.direction.X ?? 0));
    }

    /// <summary>The turn, in degrees a second, that rights a body which stands this far from upright.</summary>
    public static float Correction(float degrees) =>
        -5000 * MathF.Sin(MathHelper.ToRadians(MathF.IEEERemainder(degrees, 360)) / 2);
}
