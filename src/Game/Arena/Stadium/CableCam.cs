namespace Brivo.Arena;

/// <summary>A camera on ropes that circles over the pitch, and carries whoever lands on it.</summary>
public sealed class CableCam : Component
{
    private const float Height = 34,
        Apart = 34;

    public required Line[] Ropes { get; init; }

    /// <param name="reach">How far from the middle it comes, to the side and up.</param>
    public static SceneObject Build(Vector2 middle, Vector2 reach)
    {
        var way = Ways.Around(middle, reach);
        Line[] ropes = [Rope(), Rope()];
        return new SceneObject("Flying camera", Layer.Ground, way[0], tag: Tags.Ground)
        {
            new Polygon(new(-2.4f, 0), new(2.4f, 0), new(2.2f, -0.4f), new(1.7f, -0.8f), new(-1.7f, -0.8f), new(-2.2f, -0.4f)),
            new Sprite("flying-camera") { At = new(0, -0.78f) },
            ropes,
            new CableCam { Ropes = ropes },
        }.Moved(new RingFollower { Waypoints = way, Speed = 2.5f });
    }

    protected override void OnFrame()
    {
        for (var i = 0; i < Ropes.Length; i++)
        {
            var side = 2 * i - 1;
            Ropes[i].Points[0] = Object.Position + new Vector2(side * 2.2f, -0.2f);
            Ropes[i].Points[1] = new(side * Apart, Height);
        }
    }

    private static Line Rope() =>
        new()
        {
            Points = { default, default },
            Width = 0.08f,
            Colour = Colours.Hex(0x0c1136),
            Order = -5,
        };
}
