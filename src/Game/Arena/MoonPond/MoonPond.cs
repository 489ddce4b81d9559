namespace Brivo.Arena;

/// <summary>A pond in a cave, closed all around: the water throws back whoever falls in, lily pads sink under their guests, and a pike guards the middle.</summary>
public sealed class MoonPond() : ArenaPlan(0, "Moon Pond", "Ao trăng")
{
    private const float Surface = -2;

    private static readonly GroundMaterial MoonStone = new("#b4fff0", "#2a9aa6", "#34427f", "#141936");

    /// <summary>The left half of the cave's inside, from below up to its middle; the right half mirrors it.</summary>
    private static readonly Vector2[] Wall =
    [
        new(-24.6f, -14),
        new(-24.9f, -8),
        new(-25.6f, -3),
        new(-25.9f, 1.5f),
        new(-24.7f, 4.6f),
        new(-25.4f, 8.2f),
        new(-24.2f, 11.4f),
        new(-22.4f, 14.8f),
        new(-19.2f, 17.6f),
        new(-15.4f, 19.2f),
        new(-11.8f, 21.4f),
        new(-7.2f, 22.2f),
        new(-3.4f, 23.6f),
        new(0, 23.8f),
    ];

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-9, 0), new(9, 0), new(-21, 1), new(21, 1)];

    public override Sky Sky { get; } = new(new(0.259f, 0.286f, 1), new(0, 0.447f, 0.373f), Moon.Full);

    public override bool Closed => true;

    public override Clip? Music => Sound.Music.Night;

    public override SceneObject Build() =>
        new(Name)
        {
            Strip("pond-stars", new(0, 15), new(100, 30), speed: 1, Color.White),
            Scenery.Haze(new(120, 255, 220, 150), foot: 1, height: 9, speed: 0.98f),
            Scenery.Ridge("pond-hills", foot: 0.8f, height: 6.4f, speed: 0.93f),
            Scenery.Ridge("pond-shore", foot: 0.6f, height: 6.4f, speed: 0.91f),
            Scenery.Fade(new(20, 110, 150), foot: -9, height: 10, speed: 0.9f),
            Scenery.Haze(new(8, 84, 104), foot: -9, height: 10, speed: 0.9f),
            Strip("pond-ripples", new(0, -3.4f), new(200, 8), speed: 0.88f, new Color(150, 240, 230) * 0.5f),
            MoonWay(),
            Scenery.Ridge("pond-reeds", foot: -4.4f, height: 6, speed: 0.2f),
            Cave.Rim(),
            Cave.Build(Wall),
            Water.Build(Surface, width: 52),
            Floater.Build(new(1.8f, Surface - 10)),
            Ground.Island(MoonStone, -9, 0, 7, 6),
            Ground.Island(MoonStone, 9, 0, 7, 6),
            Ground.Island(MoonStone, -21.5f, 1, 8.4f, 9),
            Ground.Island(MoonStone, 21.5f, 1, 8.4f, 9),
            Ground.Island(MoonStone, -15, 9, 6.4f, 1.6f),
            Ground.Island(MoonStone, 15, 9, 6.4f, 1.6f),
            LilyPad.Build(-15, -0.8f),
            LilyPad.Build(0, -0.8f, "lotus"),
            LilyPad.Build(15, -0.8f),
            Pike.Build(Surface, reach: 4.3f),
            Scenery.On("stone-lantern", -21.6f, 1),
            Scenery.On("glow-caps", 21.8f, 1),
            Scenery.On("glow-caps", -16.4f, 9),
            Vine(-12.6f, 21.6f),
            Vine(5.4f, 23),
            Vine(17, 19),
            Scenery.Drift("firefly", size: 0.8f, angle: 70, speed: 1.2f),
        };

    private static SceneObject Vine(float x, float top) => Scenery.On("pond-vine", x, top, new Sway());

    private static SceneObject Strip(string drawing, Vector2 middle, Vector2 size, float speed, Color tint) =>
        new(drawing)
        {
            new Parallax { Speed = speed },
            new Sprite(drawing)
            {
                At = middle,
                Size = size,
                Tiled = true,
                Tint = tint,
                SortLayer = -10,
                Order = speed == 1 ? -1998 : (int)(speed * -1000),
            },
        };

    /// <summary>Its light on the water, always under the moon.</summary>
    private static SceneObject MoonWay() =>
        new("Moon's way")
        {
            new Parallax { Speed = 1, ZoomShare = 1 },
            new Sprite("moon-glitter")
            {
                At = new(11.1f, -3.6f),
                SortLayer = -10,
                Order = -890,
            },
        };
}
