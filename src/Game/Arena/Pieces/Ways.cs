namespace Brivo.Arena;

/// <summary>Ways for pieces that go around.</summary>
internal static class Ways
{
    private const int Corners = 24;

    /// <summary>An ellipse, clockwise from its top.</summary>
    /// <param name="reach">From the middle to its side, and to its top.</param>
    /// <param name="begin">The share of the round at which it begins.</param>
    public static Vector2[] Around(Vector2 middle, Vector2 reach, float begin = 0)
    {
        var way = new Vector2[Corners];
        for (var i = 0; i < Corners; i++)
        {
            var (sin, cos) = MathF.SinCos((begin + (float)i / Corners) * MathF.Tau);
            way[i] = middle + reach * new Vector2(sin, cos);
        }
        return way;
    }
}
