namespace Brivo.Duel;

/// <summary>Keeps a part of the torso upright.</summary>
public sealed class Equilibre : Component
{
    public Body rb2D = null!;

    /// <summary>Degrees a second, for the next step.</summary>
    public float revSpeed = 50;

    /// <summary>While at least 1 the body is left to itself; clashes add to it.</summary>
    public float stun;
}
