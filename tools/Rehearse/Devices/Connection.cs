namespace Brivo.Rehearse;

/// <summary>How two devices hear each other; in seconds.</summary>
/// <param name="Lag">What a message takes at least.</param>
/// <param name="Jitter">What it may take beyond that.</param>
/// <param name="Loss">The share of messages that is lost; what has to arrive is sent again.</param>
/// <param name="Calm">From one stall to the next, about. It lasts 50 to 100 ms, and then all that waited arrives.</param>
public sealed record Connection(float Lag = 0, float Jitter = 0, float Loss = 0, float Calm = float.PositiveInfinity)
{
    /// <summary>By how much the second device begins later.</summary>
    public float Late { get; init; }

    /// <summary>For how long the second device stands still now and then.</summary>
    public float Stutter { get; init; }

    /// <summary>Over the radio link of a home.</summary>
    public static readonly Connection Home = new(0.005f, 0.01f, 0.01f, 4);

    /// <summary>A fifth of the lag comes and goes.</summary>
    public static Connection Away(float lag, float loss) => new(lag, lag / 5, loss);
}
