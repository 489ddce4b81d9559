namespace Brivo.Games;

/// <summary>Carries the next block over the place where it will fall, and lights its way down. Nobody flies past it.</summary>
public sealed class Crane : Component
{
    /// <summary>Units a second.</summary>
    private const float Rise = 4;

    /// <summary>Share of its way that the trolley makes in a step.</summary>
    private const float Pace = 0.14f;

    /// <summary>Between the beam and the block.</summary>
    private const float Rope = 1.9f;

    /// <summary>Seconds in which the mark of the place brightens and dims.</summary>
    private const float Beat = 0.8f;

    private float goal;
    private SceneObject? mark;
    private Sprite? place;

    public required SceneObject Trolley { get; init; }

    public static SceneObject Build(float height)
    {
        var trolley = new SceneObject("Trolley")
        {
            new Sprite("tower-hook") { At = new(0, -0.85f), Order = 2 },
        };
        return new("Crane", Layer.Loose, new(0, height))
        {
            new Box(Skyline.Columns * Skyline.Size, 3) { At = new(0, 0.7f) },
            new Sprite("tower-beam")
            {
                Size = new(96, 1.6f),
                Tiled = true,
                Order = 1,
            },
            trolley,
            new Crane { Trolley = trolley },
        };
    }

    public void Lift(float height) => Object.Position += new Vector2(0, Math.Clamp(height - Object.Position.Y, 0, Rise * World.Time.Step));

    /// <param name="floor">The height on which it will stand.</param>
    public void Load(TowerBlock block, float floor)
    {
        var (width, height) = (block.Rooms.Columns.Length * Skyline.Size, block.Rooms.Height * Skyline.Size);
        // By its highest roof, so that the ropes reach it.
        var hung = (Array.FindIndex(block.Rooms.Columns, column => column.To == block.Rooms.Height) + 0.5f) * Skyline.Size;
        goal = block.Left + hung;
        Trolley.Add(block.Build(new(-hung, -Rope - height)));
        mark?.Destroy();
        var light = Object.Position.Y - floor;
        place = new(block.Rooms.Draw()) { At = new(0, height / 2), SortLayer = -2 };
        mark = World.Spawn(
            new SceneObject("Mark", at: new(block.Left + width / 2, floor))
            {
                new Sprite("white")
                {
                    At = new(0, light / 2),
                    Size = new(width, light),
                    Tint = Color.White.Fade(0.09f),
                    SortLayer = -3,
                },
                place,
            }
        );
    }

    protected override void OnStep() => Trolley.LocalPosition += new Vector2((goal - Trolley.LocalPosition.X) * Pace, 0);

    protected override void OnFrame()
    {
        if (place != null)
            place.Alpha = 0.3f + 0.15f * MathF.Sin((float)World.Time.Now * MathF.Tau / Beat);
    }
}
