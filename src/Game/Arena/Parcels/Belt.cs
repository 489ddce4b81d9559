namespace Brivo.Arena;

/// <summary>Takes along whatever is on it, without moving itself.</summary>
public sealed class Belt : Component
{
    private const float TileLength = 2;

    private Vector2 home;
    private Body body = null!;

    /// <summary>Units a second; negative to the left.</summary>
    public required float Speed { get; set; }

    public required Sprite Band { get; init; }

    public static SceneObject Build(float x, float top, float width, float speed)
    {
        var band = new Sprite("parcel-band")
        {
            At = new(0, -0.28f),
            Size = new(width - 0.6f, 0.6f),
            Tiled = true,
            Order = -9,
        };
        return new SceneObject("Belt", Layer.Ground, new(x, top), tag: Tags.Ground)
        {
            new Box(width, 1.5f) { At = new(0, -0.75f) },
            new Sprite("parcel-frame")
            {
                At = new(0, -0.95f),
                Size = new(width - 0.6f, 1.3f),
                Tiled = true,
                Order = -10,
            },
            band,
            new Sprite("parcel-roll") { At = new(-width / 2 + 0.7f, -0.75f), Order = -8 },
            new Sprite("parcel-roll") { At = new(width / 2 - 0.7f, -0.75f), Order = -8 },
            new Belt { Speed = speed, Band = band },
        }.Moved();
    }

    protected override void OnStart() => (home, body) = (Object.Position, Object.Need<Body>());

    // Whatever touches it feels its speed, but it begins each step in the same place.
    protected override void OnStep() => (body.Position, body.Velocity) = (home, new(Speed, 0));

    protected override void OnFrame() => Band.Scroll -= new Vector2(Speed * World.Time.Delta / TileLength, 0);
}
