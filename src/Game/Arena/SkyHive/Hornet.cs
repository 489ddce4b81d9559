using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>Flies its rounds over the middle of the hive; it stings and throws whoever is in its way.</summary>
public sealed class Hornet : Component
{
    private const float Sleep = 5;

    private static readonly HitSounds Sting = new()
    {
        Hit =
        [
            new("sting", s => s.Saw(0.12f, 1700, 500).Drive(3).And.Noise(0.05f).High(3000).And.Sine(0.2f, 240, 70).Drive(2).Volume(0.7f)),
        ],
    };

    private static readonly Clip Buzz = new(
        "hornet",
        s => s.Saw(0.7f, 165, 190).Thick(0.3f).Vibrato(9, 0.6f).Band(700, 900, 0.8f).Rise(0.2f).Hold(0.2f)
    );

    private float before;

    public required RingFollower Flight { get; init; }

    /// <param name="middle">Of the hexagon that it flies; it sleeps on its upper right corner.</param>
    public static SceneObject Build(Vector2 middle, float radius)
    {
        var corners = Comb.Hexagon(middle, radius);
        var flight = new RingFollower
        {
            Waypoints = corners,
            Speed = 6.5f,
            GoesForward = false,
            Enabled = false,
        };
        var sparks = new Particles("ray")
        {
            Aligned = true,
            Speed = (8, 25),
            Size = (0.6f, 1.3f),
            Drag = 6,
            Tint = new(255, 220, 90),
            SortLayer = 10,
        };
        return new SceneObject("Hornet", Layer.Lava, corners[1], tag: Tags.Hazard)
        {
            new Capsule(2.2f, 1),
            new Sprite("hornet") { Order = 3 },
            new RepellingSurface
            {
                Speed = 28,
                HitSounds = Sting,
                Spray = sparks,
            },
            new AreaDamage { Damage = 0.2f },
            new Hornet { Flight = flight },
            Wing(new(-0.1f, 0.5f), 40, order: 2),
            Wing(new(0.1f, 0.5f), 70, order: 4),
            new SceneObject("Sparks") { sparks },
        }.Moved(flight);
    }

    protected override void OnStart()
    {
        Later(Wake, Sleep);
        Repeat(Hum, Sleep, 0.6f);
    }

    protected override void OnFrame()
    {
        var x = Object.Position.X;
        if (MathF.Abs(x - before) > 0.01f)
            Object.LocalScale = new(x > before ? 1 : -1, 1);
        before = x;
    }

    private void Wake() => Flight.Enabled = true;

    private void Hum() => Object.PlaySound(Buzz, 0.12f);

    private static SceneObject Wing(Vector2 at, float turn, int order) =>
        new("Wing", at: at, turn: turn)
        {
            new Sprite("hornet-wing") { At = new(0.7f, 0.3f), Order = order },
            new Sway { Degrees = 32, Seconds = 0.13f },
        };
}
