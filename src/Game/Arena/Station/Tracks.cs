namespace Brivo.Arena;

/// <summary>What carries the trains, and what one can climb beside them.</summary>
internal static class Tracks
{
    private const float Far = 150;

    /// <summary>A bridge of bricks.</summary>
    public static SceneObject Low()
    {
        var bridge = new SceneObject("Bridge", Layer.Ground, tag: Tags.Ground)
        {
            new Box(50.4f, 2.2f) { At = new(0, -1.1f) },
            new Sprite("station-bridge") { At = new(0, -4.82f) },
            Rails(0),
        };
        for (var pier = 0; pier < 6; pier++)
            bridge.Add(new Box(1.3f, 7.4f) { At = new(9.83f * (pier - 2.5f), -5.9f) });
        return bridge;
    }

    public static SceneObject High(float top) =>
        new("Iron bridge", Layer.Ground, new(0, top), tag: Tags.Ground)
        {
            new Box(23.4f, 1.9f) { At = new(0, -1.15f) },
            new Box(23.4f, 0.4f) { At = new(0, -0.2f) },
            new Sprite("station-upper") { At = new(0, -1.17f) },
            new Sprite("station-pillar") { At = new(-10.4f, -7), Order = -90 },
            new Sprite("station-pillar") { At = new(10.4f, -7), Order = -90 },
            Rails(0),
        };

    public static SceneObject Canopy(float x, float top) =>
        new("Canopy", Layer.Ground, new(x, top), tag: Tags.Ground)
        {
            new Box(6.8f, 0.6f) { At = new(0, -0.3f) },
            new OneWay(),
            new Sprite("station-canopy") { At = new(0, -3.12f), Order = -80 },
        };

    /// <summary>A board over the end of the track: trains pass under it, and whoever rides on them is held back.</summary>
    public static SceneObject Gauge(int side)
    {
        var gauge = new SceneObject("Loading gauge", Layer.Ground, new(side * 24.6f, 4.5f), tag: Tags.Wall)
        {
            // A little longer than it is drawn: nobody lies under it on a roof.
            new Box(1.08f, 6) { At = new(0, 2.7f) },
            new LetsGo(),
            new Sprite("loading-gauge") { At = new(0.8f, -2.6f), Order = 10 },
        };
        gauge.LocalScale = new(side, 1);
        return gauge;
    }

    public static SceneObject SignalBridge(float x, float top) =>
        new("Signal bridge", Layer.Ground, new(x, top), tag: Tags.Ground)
        {
            new Box(6.2f, 0.6f) { At = new(0, -0.3f) },
            new Sprite("signal-bridge") { At = new(0, -0.3f) },
        };

    /// <summary>A signal whose light is the first sprite.</summary>
    public static SceneObject Lamp(Vector2 at) =>
        new("Lamp", at: at)
        {
            new Sprite("signal-glow") { Order = 3 },
            new Sprite("signal-lamp") { Order = 2 },
        };

    /// <summary>Beyond the bridges there are only rails, which carry nobody but trains.</summary>
    private static Sprite Rails(float height) =>
        new("station-rail")
        {
            At = new(0, height - 0.75f),
            Size = new(2 * Far, 1.6f),
            Tiled = true,
            Order = -95,
        };
}
