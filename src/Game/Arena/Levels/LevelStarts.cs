namespace Brivo.Arena;

/// <summary>Where the four fighters of a level begin.</summary>
public static class LevelStarts
{
    private static readonly Vector2[] Feet = [new(-9, 0), new(9, 0), new(-3, 0), new(3, 0)];

    /// <param name="middle">Of them all.</param>
    public static IReadOnlyList<Vector2> Around(Vector2 middle) => [.. Feet.Select(feet => feet + middle - LevelData.DefaultSpawn)];
}
