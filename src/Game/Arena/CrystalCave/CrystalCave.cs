using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A cave full of crystals. Sunlight falls into it through a prism, is thrown from wall to wall, and burns.</summary>
public sealed class CrystalCave() : ArenaPlan(3, "Crystal Cave", "Hang pha lê")
{
    private const float Lake = -5.6f;

    private static readonly GroundMaterial Geode = new("#e0f8ff", "#8a7af0", "#4a3f9a", "#221c56") { CoverHangs = false };

    private static readonly HitSounds Chill = new()
    {
        Hit =
        [
            new(
                "cave lake",
                s =>
                    s.Noise(0.4f)
                        .Band(700, 2600)
                        .Rise(0.02f)
                        .And.Sine(0.22f, 190, 600)
                        .Volume(0.8f)
                        .And.Metal(1.2f, 1240)
                        .At(0.1f)
                        .Volume(0.2f)
                        .Room(0.5f)
            ),
        ],
    };

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-5, 0), new(5, 0), new(-12.5f, 0), new(12.5f, 0)];

    public override Sky Sky { get; } = new(Color.Black, Color.Black) { IsHidden = true };

    public override Limits Limits { get; } = new() { Left = -63, Right = 63 };

    public override SceneObject Build() =>
        new(Name)
        {
            Scenery.Wall("cave-depths", foot: -20, height: 44, speed: 0.95f),
            Scenery.Haze(new(120, 200, 255, 130), foot: -9, height: 15, speed: 0.93f),
            Scenery.Wall("cave-teeth", foot: -14, height: 34, speed: 0.7f),
            Prism.Build(new(0, 15.6f)),
            // Straight down into the lake: under a rugged side, whoever falls in would be caught.
            Ground.Block(Geode, 0, 0, 32, 9),
            Ground.Island(Geode, -9, 8.4f, 6.4f, 1.6f),
            Ground.Island(Geode, 9, 8.4f, 6.4f, 1.6f),
            Cluster(-1),
            Cluster(1),
            Rock(new(0, 24.5f), new(154, 10)),
            Scenery.On("crystal-sprig", -8.6f, 0),
            Scenery.On("crystal-sprig", 3, 0),
            Scenery.On("crystal-sprig", 14, 0),
            Scenery.On("crystal-sprig", -10.6f, 8.4f),
            new SceneObject("Lake", at: new(0, Lake))
            {
                Sea.Waves("cave-wave", new(3, 0.3f), height: 1, speed: 0.2f, order: -70),
                Sea.Waves("cave-wave", Vector2.Zero, height: 1, speed: 0.4f, order: 50),
                Sea.Inside("cave-lake", top: -0.2f, order: 50),
                Sea.Zone(Chill, Sea.Drops()),
            },
            Scenery.Drift("firefly", size: 0.6f, angle: 80, speed: 0.8f),
        };

    /// <summary>Giant crystals at each end, which throw back whoever touches them.</summary>
    private static SceneObject Cluster(int side)
    {
        var cluster = new SceneObject("Crystals", Layer.Ground, new(27.5f * side, 6), tag: Tags.Wall)
        {
            new Polygon(new(-4.4f, -16), new(-5.8f, -3), new(-7.4f, 1.6f), new(-5, 3.4f), new(-4.6f, 14), new(4, 14), new(4, -16)),
            new Sprite("crystal-cluster") { At = new(-1.4f, -1) },
            // The rock behind them never ends.
            new Sprite("cave-wall")
            {
                At = new(29.5f, -0.9f),
                Size = new(50, 30.2f),
                Order = -1,
            },
            new RepellingWall { Speed = 70 },
        };
        cluster.LocalScale = new(side, 1);
        return cluster;
    }

    private static SceneObject Rock(Vector2 at, Vector2 size) =>
        new("Ceiling", Layer.Ground, at, tag: Tags.Wall)
        {
            new Box(size.X, size.Y),
            new Sprite("cave-roof")
            {
                At = new(0, -0.6f),
                Size = new(size.X, size.Y + 2),
                Tiled = true,
                Beyond = (40, 0),
                Order = 30,
            },
        };
}
