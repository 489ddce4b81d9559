namespace Brivo.Arena;

/// <summary>A quiet floor for a pure duel, drawn in ink. Its paper walls last for a few strokes, and the gong keeps others away from who strikes it.</summary>
public sealed class Dojo() : ArenaPlan(34, "Paper Dojo", "Võ đường giấy")
{
    private const float Beam = 7.4f;

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-5, 0), new(5, 0), new(-14, 0), new(14, 0)];

    public override SceneObject Build() => new(Name)
    {
        Scenery.Night(new(240, 232, 214), foot: -12, height: 22),
        Scenery.Distant("dojo-sun", new(7.5f, 10), speed: 0.98f),
        Scenery.Ridge("dojo-mountains", foot: -5, height: 11, speed: 0.94f, Color.White),
        Scenery.Ridge("dojo-pines", foot: -6.5f, height: 8, speed: 0.85f, Color.White),

        new SceneObject("Floor", Layer.Ground, tag: Tags.Ground)
        {
            new Polygon(new(-23.4f, 0), new(23.4f, 0), new(23.4f, -1.2f), new(21, -1.8f), new(-21, -1.8f), new(-23.4f, -1.2f)),
            new Sprite("dojo-floor") { At = new(0, -3.4f) },
        },
        Gong.Build(new(0, 12.4f)),
        Gate(-14.6f),
        Gate(14.6f),
        Screen.Build(-9.4f),
        Screen.Build(9.4f),
        Scenery.Mist(new(244, 238, 224), -6.6f),
        Scenery.Drift("dojo-leaf", size: 0.45f, angle: -160, speed: 3),
    };

    private static SceneObject Gate(float x) => new("Gate", Layer.Ground, new(x, Beam), tag: Tags.Ground)
    {
        new Box(8, 0.6f) { At = new(0, -0.3f) },
        new OneWay(),
        new Sprite("dojo-gate") { At = new(0, -3.45f), Order = -60 },
    };
}
