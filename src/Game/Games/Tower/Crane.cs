namespace Brivo.Games;

/// <summary>Carries the next block over the place where it will fall, and lights its way down. Nobody flies past it.</summary>
public sealed class Crane : Component
{
    private const float RisingSpeed = 4;

    /// <summary>Share of its way that the trolley makes in a step.</summary>
    private const float Pace = 0.14f;

    private const float RopeLength = 1.9f,
        LightLength = 60;

    /// <summary>Nobody gets so high.</summary>
    private const float CeilingHeight = 40;

    private float goal;
    private SceneObject? light;

    public required SceneObject Trolley { get; init; }

    public static SceneObject Build(float height)
    {
        var trolley = new SceneObject("Trolley")
        {
            new Sprite("tower-hook") { At = new(0, -0.85f), Order = 2 },
        };
        return new("Crane", Layer.Loose, new(0, height))
        {
            new Box(Skyline.Columns * Skyline.Size, CeilingHeight) { At = new(0, CeilingHeight / 2 - 0.8f) },
            new Sprite("tower-beam")
            {
                Size = new(144, 1.6f),
                Tiled = true,
                Order = 1,
            },
            trolley,
            new Crane { Trolley = trolley },
        };
    }

    public void Lift(float height) =>
        Object.Position += new Vector2(0, Math.Clamp(height - Object.Position.Y, 0, RisingSpeed * World.Time.Step));

    public void Load(TowerBlock block)
    {
        var (rooms, size) = (block.Rooms, block.Size);
        // By its highest roof, so that the ropes reach it.
        var hung = (Array.FindIndex(rooms.Columns, column => column.To == rooms.Height) + 0.5f) * Skyline.Size;
        goal = Skyline.X(block.Column) - Skyline.Size / 2 + hung;
        var middle = new Vector2(size.X / 2 - hung, -RopeLength - size.Y / 2);
        Trolley.Add(block.Build(middle));
        light = new("Light", at: middle)
        {
            new Sprite("white")
            {
                At = new(0, -LightLength / 2),
                Size = new(size.X, LightLength),
                Tint = Color.White.Fade(0.13f),
                SortLayer = -3,
            },
        };
        Trolley.Add(light);
    }

    public void Drop(TowerBlock block)
    {
        block.Drop();
        light?.Destroy();
    }

    protected override void OnStep() => Trolley.LocalPosition += new Vector2((goal - Trolley.LocalPosition.X) * Pace, 0);
}
