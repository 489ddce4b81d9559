namespace Brivo.Arena;

/// <summary>On a page of squared paper. A pencil draws new ground, and a rubber takes it away again, with whoever is on it.</summary>
public sealed class Sketchbook() : ArenaPlan(34, "Sketchbook", "Sổ vẽ")
{
    private const float FloorWidth = 8.6f;

    /// <summary>Nobody rubs out the floor down there.</summary>
    private const float CellarHeight = -6.4f;

    /// <summary>The left ends of what is drawn over the floor, and whether it is there at first.</summary>
    private static readonly (float X, float Top, bool Drawn)[] Above =
    [
        (-19, 6.6f, true),
        (-8.6f, 6.2f, false),
        (1.6f, 6.2f, true),
        (12, 6.6f, false),
        (-13.6f, 12.6f, false),
        (-3.5f, 12, true),
        (6.6f, 12.6f, false),
    ];

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-6, 0), new(6, 0), new(-15.5f, 0), new(15.5f, 0)];

    public override Sky Sky { get; } = new(new(0.6f, 0.6f, 0.6f), new(0.7f, 0.7f, 0.7f));

    public override Clip? Music => Sound.Music.Paper;

    public override SceneObject Build()
    {
        SceneObject[] strokes =
        [
            .. Enumerable
                .Range(0, 5)
                .Select(part =>
                    Stroke.Build($"sketch-floor-{part % 3}", new((part - 2.5f) * FloorWidth, 0), FloorWidth, drawn: true, isFloor: true)
                ),
            .. Above.Select((place, number) => Stroke.Build($"sketch-step-{number % 3}", new(place.X, place.Top), 7, place.Drawn)),
        ];
        var cellar = Enumerable
            .Range(0, 5)
            .Select(part => Stroke.Build("sketch-cellar", new((part - 2.5f) * FloorWidth, CellarHeight), FloorWidth, drawn: true));
        Stroke[] all = [.. strokes.Select(stroke => stroke.Need<Stroke>())];
        return new(Name)
        {
            new Sprite("sketch-page")
            {
                At = new(0, 6),
                Size = new(240, 160),
                Tiled = true,
                Order = -600,
            },
            new SceneObject("Sun", at: new(-13, 12.6f))
            {
                new Sprite("sketch-sun") { Order = -590 },
                new Sway { Degrees = 7, Seconds = 5 },
            },
            new Sprite("sketch-doodles") { At = new(0, 6), Order = -590 },
            Ruler(-1),
            Ruler(1),
            cellar,
            strokes,
            SketchTool.Build("sketch-pencil", new(12.2f, 9), all, draws: true),
            SketchTool.Build("sketch-rubber", new(-4.6f, 14.6f), all, draws: false),
        };
    }

    /// <summary>Stands at the edge of the page and keeps most people on it.</summary>
    private static SceneObject Ruler(int side) =>
        new("Ruler", Layer.Ground, new(side * 22.4f, -1), tag: Tags.Ground)
        {
            new Box(1.5f, 12.4f),
            new Sprite("sketch-ruler") { Order = 3 },
        };
}
