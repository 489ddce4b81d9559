using System.Collections;
using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>Gathers over whoever is highest, gives him a moment, and strikes where he was.</summary>
public sealed class Thunderstorm : Component
{
    private const float SecondsToFirstBolt = 4,
        SecondsToRest = 3.2f,
        SecondsToGather = 1.4f,
        SecondsOfGrace = 0.55f,
        SecondsToFlash = 0.12f;

    private const float Height = 24,
        Width = 3.6f;

    private static readonly HitSounds Shock = new()
    {
        Hit = [new("lightning hits", s => s.Noise(0.25f).Band(4200, 900).Drive(4).And.Saw(0.3f, 1500, 80).Drive(3).Volume(0.6f))],
    };

    private static readonly Clip Crackle = new(
        "air crackles",
        s => s.Noise(1.4f).High(3400).Tremble(31, 1).Rise(0.9f).And.Saw(1.4f, 60, 240).Tremble(27, 0.8f).Rise(0.8f).Volume(0.4f)
    );
    private static readonly Clip Thunder = new(
        "peak thunder",
        s =>
            s.Noise(0.12f)
                .High(1800)
                .Drive(4)
                .And.Noise(1.9f)
                .Low(1300, 110)
                .Drive(3)
                .Rise(0.01f)
                .Room(0.4f)
                .And.Sine(0.7f, 90, 30)
                .Drive(4)
    );

    public required Vector2 Mast { get; init; }

    /// <summary>The light over whom it gathers.</summary>
    public required SceneObject Halo { get; init; }

    public required SceneObject Danger { get; init; }

    public required SceneObject Strike { get; init; }

    public required Sprite Bolt { get; init; }

    /// <param name="mast">The height of its tip.</param>
    public static SceneObject Build(float mast)
    {
        var halo = new SceneObject("Halo")
        {
            new Sprite("peak-halo") { SortLayer = 10 },
            new TurningScenery { Speed = 220 },
        }.Hidden();
        var danger = Threat.Build(Vector2.Zero, Width, Height);
        var sparks = new Particles("ray")
        {
            Aligned = true,
            Speed = (10, 34),
            Size = (0.6f, 1.6f),
            Drag = 5,
            Tint = new(255, 246, 170),
            SortLayer = 10,
        };
        var strike = new SceneObject("Strike", Layer.Lava)
        {
            new Box(Width, Height) { At = new(0, Height / 2), IsTrigger = true },
            new KillZone
            {
                ThrowDirection = new(0, 0.08f),
                Harm = 0.25f,
                HitSounds = Shock,
                Spray = sparks,
            },
        }.Hidden();
        var bolt = new Sprite("peak-bolt")
        {
            At = new(0, 12),
            Alpha = 0,
            SortLayer = 10,
        };
        return new("Storm")
        {
            new Sprite("peak-mast")
            {
                At = new(0, mast / 2 + 0.2f),
                Size = new(2.4f, mast + 0.8f),
                Order = -40,
            },
            halo,
            danger,
            strike,
            new SceneObject("Sparks") { sparks },
            new SceneObject("Bolt") { bolt },
            new Thunderstorm
            {
                Mast = new(0, mast),
                Halo = halo,
                Danger = danger,
                Strike = strike,
                Bolt = bolt,
            },
        };
    }

    protected override void OnStart() => Run(Rage());

    private IEnumerator Rage()
    {
        yield return Wait.Seconds(SecondsToFirstBolt);
        while (true)
        {
            Halo.Active = true;
            Object.PlaySound(Crackle, 0.7f);
            yield return Wait.Seconds(SecondsToGather);
            var highest = Highest();
            var struck = highest != Mast;
            var foot = struck ? Under(highest) : Mast;
            Halo.Active = false;
            if (struck)
                Danger.Restart(foot);
            yield return Wait.Seconds(struck ? SecondsOfGrace : 0);
            Danger.Active = false;
            Bolt.Object.Position = foot;
            Bolt.Alpha = 1;
            Bolt.FadeTo(0, 0.4f);
            Bolt.Object.PlaySound(Thunder, 0.5f);
            Brawl.Here.Shaken.Tell(struck ? 0.35f : 0.12f);
            if (struck)
                Strike.Restart(foot);
            yield return Wait.Seconds(SecondsToFlash);
            Strike.Active = false;
            yield return Wait.Seconds(SecondsToRest);
        }
    }

    /// <summary>The ground below a place, or the depth where there is none.</summary>
    private Vector2 Under(Vector2 place) => World.Physics.GroundBelow(place, 60) ?? place with { Y = -12 };

    protected override void OnStep()
    {
        if (Halo.Active)
            Halo.Position = Highest();
    }

    /// <summary>The head of the highest fighter, or the tip of the mast.</summary>
    private Vector2 Highest()
    {
        var highest = Mast;
        foreach (var fighter in Brawl.Here.Prey)
            if (fighter.Head.Position.Y > highest.Y)
                highest = fighter.Head.Position;
        return highest;
    }
}
