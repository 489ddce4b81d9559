namespace Brivo.Arena;

/// <summary>A spout that lets glowing metal run down every few seconds. Drops come first.</summary>
public sealed class Spout : Component
{
    private const float SecondsBetweenPours = 7,
        SecondsToWarn = 1.2f,
        SecondsToFlow = 1.5f;

    private static readonly Clip Rush = new(
        "metal pours",
        s => s.Noise(1.7f).Band(500, 900).Drive(2).Rise(0.1f).Hold(1).And.Noise(1.6f).High(3500).Rise(0.2f).Hold(0.8f).Volume(0.4f)
    );

    public required Particles Drops { get; init; }

    /// <summary>Hangs from the spout and grows downwards.</summary>
    public required SceneObject Stream { get; init; }

    public required Collider Zone { get; init; }

    public required SceneObject Under { get; init; }

    public required float Delay { get; init; }

    public static SceneObject Build(float x, float from, float to, float delay)
    {
        var (length, sparks, drops) = (
            from - to,
            MoltenMetal.Sparks(),
            new Particles("ember")
            {
                Spread = 30,
                Speed = (1, 3),
                Gravity = 1.6f,
                Life = (1, 1.6f),
                Size = (0.5f, 0.9f),
                Order = -5,
            }
        );
        var under = Threat.Build(new(0, -length), width: 3.4f, length, marked: false);
        var zone = new Box(0.9f, length) { At = new(0, -length / 2), IsTrigger = true };
        var stream = new SceneObject("Stream", Layer.Lava)
        {
            new Sprite("molten-stream")
            {
                At = new(0, -length / 2),
                Size = new(1.3f, length),
                Tiled = true,
                Order = -6,
            },
            zone,
            new KillZone
            {
                ThrowDirection = new(-0.12f * MathF.Sign(x), 0.1f),
                Harm = 0.12f,
                HitSounds = MoltenMetal.Burns,
                Spray = sparks,
            },
        };
        stream.LocalScale = new(1, 0);
        return new("Pour", at: new(x, from))
        {
            new Spout
            {
                Stream = stream,
                Zone = zone,
                Drops = drops,
                Under = under,
                Delay = delay,
            },
            stream,
            under,
            new SceneObject("Drops", turn: -90) { drops },
            new SceneObject("Sparks") { sparks },
            new Sprite("press-rod")
            {
                At = new(0, 22),
                Size = new(1.6f, 40),
                Tiled = true,
                Tint = Press.InTheBack,
                Order = -7,
            },
            new Sprite("molten-spout") { At = new(0, 1.1f), Order = 2 },
        };
    }

    protected override void OnStart()
    {
        Zone.Enabled = false;
        Repeat(Warn, Delay, SecondsBetweenPours);
    }

    private void Warn()
    {
        Drops.Rate = 14;
        Under.Active = true;
        Later(Open, SecondsToWarn);
    }

    private void Open()
    {
        Drops.Rate = 0;
        Zone.Enabled = true;
        Stream.LocalScale = new(1, 0);
        Stream.ScaleYTo(1, 0.35f).Ease(Ease.InCubic);
        Object.PlaySound(Rush, 0.3f);
        Later(Close, SecondsToFlow);
    }

    private void Close() => Stream.ScaleXTo(0, 0.25f).Then(Dry);

    private void Dry()
    {
        Zone.Enabled = Under.Active = false;
        Stream.LocalScale = new(1, 0);
    }
}
