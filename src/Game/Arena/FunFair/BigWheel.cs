namespace Brivo.Arena;

/// <summary>Carries its cabins around.</summary>
public sealed class BigWheel : Component
{
    private const int Count = 8;
    private const float Radius = 8.3f;

    private const float DegreesPerSecond = -12;

    private static readonly string[] Colours = ["fair-cabin-red", "fair-cabin-gold", "fair-cabin-teal", "fair-cabin-blue"];

    private static readonly Clip Organ = new(
        "fair organ",
        s =>
            s.Square(0.2f, 523)
                .Low(1800)
                .And.Square(0.2f, 659)
                .At(0.22f)
                .Low(1800)
                .And.Square(0.2f, 784)
                .At(0.44f)
                .Low(1800)
                .And.Square(0.4f, 659)
                .At(0.66f)
                .Low(1800)
                .Vibrato(6, 0.3f)
    );

    private float angle;

    public required SceneObject[] Cabins { get; init; }

    public required SceneObject Spokes { get; init; }

    public static SceneObject Build(Vector2 hub)
    {
        var cabins = Enumerable.Range(0, Count).Select(number => Cabin(Colours[number % Colours.Length])).ToArray();
        var spokes = new SceneObject("Spokes")
        {
            new Sprite("fair-wheel") { Size = new(17.6f), Order = -210 },
        };
        return new("Wheel", at: hub)
        {
            new Sprite("fair-legs") { At = new(0, -4.4f), Order = -220 },
            spokes,
            new SceneObject("Hub", Layer.Ground, tag: Tags.Ground)
            {
                new Circle(1.7f),
                new Sprite("fair-hub") { Order = -5 },
            },
            cabins,
            new BigWheel { Cabins = cabins, Spokes = spokes },
        };
    }

    protected override void OnCreate() => Turn((cabin, place) => cabin.Position = place);

    protected override void OnStart() => Repeat(Play, 1, 6);

    protected override void OnStep()
    {
        angle += DegreesPerSecond * World.Time.Step;
        Turn(Travel.TravelTo);
    }

    protected override void OnFrame() => Spokes.LocalRotation = angle;

    private void Turn(Action<SceneObject, Vector2> move)
    {
        for (var i = 0; i < Count; i++)
        {
            var (sin, cos) = MathF.SinCos(MathHelper.ToRadians(angle + i * 360f / Count));
            move(Cabins[i], Object.Position + Radius * new Vector2(cos, sin));
        }
    }

    private void Play() => Object.PlaySound(Organ, 0.2f);

    private static SceneObject Cabin(string drawing) =>
        new SceneObject("Cabin", Layer.Ground, tag: Tags.Ground)
        {
            new Box(4.6f, 0.7f) { At = new(0, -0.35f) },
            new OneWay(),
            new Sprite(drawing)
            {
                At = new(0, 0.98f),
                Size = new(5, 3.93f),
                Order = -8,
            },
        }.Moved();
}
