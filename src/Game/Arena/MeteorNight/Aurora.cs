namespace Brivo.Arena;

/// <summary>Northern lights, which drift and breathe behind everything.</summary>
public sealed class Aurora : Component
{
    private const float Drift = 0.004f,
        Breath = 9;

    public required Sprite Light { get; init; }

    public static SceneObject Build()
    {
        var light = Strip("meteor-aurora", new(0, 5), new(240, 11), order: -1999);
        // The moon has the same order, but is nearer.
        var lights = new SceneObject("Aurora")
        {
            new Parallax { Speed = 0.99f },
            light,
            new Aurora { Light = light },
        };
        lights.Depth = 1;
        return lights;
    }

    public static SceneObject Stars() =>
        new("Stars")
        {
            new Parallax { Speed = 1 },
            Strip("meteor-stars", new(0, 6), new(240, 24), order: -1998),
        };

    protected override void OnFrame()
    {
        var now = (float)World.Time.Now;
        Light.Scroll = new(now * Drift % 1, 0);
        Light.Alpha = 0.7f + 0.3f * MathF.Sin(now * MathF.Tau / Breath);
    }

    private static Sprite Strip(string drawing, Vector2 at, Vector2 size, int order) =>
        new(drawing)
        {
            At = at,
            Size = size,
            Tiled = true,
            SortLayer = -10,
            Order = order,
        };
}
