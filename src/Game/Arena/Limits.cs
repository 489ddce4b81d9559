namespace Brivo.Arena;

/// <summary>Where the world of an arena ends, and whoever gets there is thrown back or dies. A side without a figure is open.</summary>
public sealed record Limits
{
    public static readonly Limits None = new()
    {
        Left = null,
        Right = null,
        Ceiling = null,
        Floor = null,
    };

    public float? Left { get; init; } = -60;

    public float? Right { get; init; } = 60;

    public float? Ceiling { get; init; } = 45;

    public float? Floor { get; init; } = -16;
}
