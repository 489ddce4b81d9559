namespace Brivo.Arena;

/// <summary>Three heads of stone, one upon the other. Weapons smash them from under one's feet; new ones grow out of the lava.</summary>
public sealed class Totem : Component
{
    private const float Width = 5,
        Height = 2.9f;
    private const float Speed = 5;

    private const float SecondsToReturn = 8;

    private static readonly Clip Crash = new(
        "totem crashes",
        s =>
            s.Noise(0.5f)
                .Low(1400, 200)
                .Drive(3)
                .And.Triangle(0.3f, 180, 50)
                .Drive(3)
                .And.Noise(0.4f)
                .At(0.15f)
                .Band(1500, 600)
                .Volume(0.4f)
    );
    private static readonly Clip[] Chips =
    [
        new("totem chip", s => s.Noise(0.07f).Band(2400).Drive(2).And.Triangle(0.08f, 420, 200)),
        new("totem chip low", s => s.Noise(0.09f).Band(1700).Drive(2).And.Triangle(0.1f, 330, 150)),
        new("totem chip high", s => s.Noise(0.06f).Band(3100).Drive(2).And.Triangle(0.07f, 560, 260)),
    ];

    /// <summary>From below up.</summary>
    private readonly List<SceneObject> standing = [];
    private readonly Queue<SceneObject> smashed = [];

    public required SceneObject[] Heads { get; init; }

    public required Particles Stones { get; init; }

    /// <param name="foot">The height of the lowest head's middle.</param>
    public static SceneObject Build(float x, float foot)
    {
        var stones = new Particles("totem-stone")
        {
            Speed = (4, 14),
            Gravity = 2,
            Life = (0.5f, 1.1f),
            Size = (0.3f, 0.9f),
            Order = 12,
        };
        SceneObject[] heads = [Head("totem-singer", 0), Head("totem-sad", 1), Head("totem-fierce", 2)];
        return new("Totem", at: new(x, foot))
        {
            new Totem { Heads = heads, Stones = stones },
            heads,
            new SceneObject("Stones") { stones },
        };
    }

    protected override void OnStart() => standing.AddRange(Heads);

    protected override void OnStep()
    {
        for (var i = standing.Count - 1; i >= 0; i--)
            if (!standing[i].Active)
                Smash(i);
        for (var i = 0; i < standing.Count; i++)
            standing[i].TravelTowards(Object.Position + new Vector2(0, i * Height), Speed);
    }

    private void Smash(int place)
    {
        var head = standing[place];
        standing.RemoveAt(place);
        smashed.Enqueue(head);
        Stones.Object.Position = head.Position;
        Stones.Emit(26);
        Stones.Object.PlaySound(Crash, 0.5f);
        Later(Grow, SecondsToReturn);
    }

    private void Grow()
    {
        var head = smashed.Dequeue();
        head.Position = Object.Position - new Vector2(0, Height);
        head.Active = true;
        standing.Insert(0, head);
    }

    private static SceneObject Head(string drawing, int place)
    {
        var face = new Sprite(drawing) { Size = new(Width + 0.1f, Height + 0.1f) };
        return new SceneObject("Head", Layer.Loose, new(0, place * Height), tag: Tags.Ground)
        {
            new Box(Width - 0.1f, Height),
            face,
            new BreakableBlock
            {
                FullStrength = 0.5f,
                Face = face,
                Sounds = Chips,
            },
        }.Moved();
    }
}
