using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>The sea under a level, without an end on either side: water, lava or slime.</summary>
public sealed class LevelSea : Component
{
    /// <summary>Where the sky ends.</summary>
    public const float Surface = -12;

    private const float WaveLength = 10;

    /// <summary>More than any picture shows.</summary>
    private const float StripWidth = 460;

    /// <summary>Levels keep theirs by its place here: a new one comes last.</summary>
    public static readonly (Color Crest, Color Depth)[] SeaColours =
    [
        (new(110, 205, 250), new(18, 58, 128)),
        (new(255, 150, 50), new(122, 30, 44)),
        (new(150, 230, 90), new(28, 92, 62)),
    ];

    /// <summary>The waves' colour is multiplied by it at their foot, where they are darker.</summary>
    private static readonly Color Shade = new(212, 212, 212);

    private static readonly HitSounds Splash = new()
    {
        Hit =
        [
            new(
                "level sea",
                s =>
                    s.Noise(0.45f)
                        .Band(600, 2300)
                        .Rise(0.02f)
                        .And.Sine(0.24f, 160, 540)
                        .Volume(0.7f)
                        .And.Noise(0.5f)
                        .At(0.12f)
                        .High(2600)
                        .Volume(0.3f)
            ),
        ],
    };

    private readonly (Sprite Strip, float Speed)[] waves;

    private LevelSea(params (Sprite, float)[] waves) => this.waves = waves;

    public static SceneObject Build(int kind)
    {
        var (crest, depth) = SeaColours[kind];
        var (far, near) = (Wave(0.35f, crest, -205), Wave(0, crest, 31));
        var drops = Sea.Drops();
        drops.Tint = crest;
        return new("Sea", at: new(0, Surface))
        {
            // It reaches wherever a level may begin, also under the surface.
            Sea.Zone(Splash, drops, width: 4 * TileData.Farthest, depth: 2 * TileData.Farthest),
            new SceneObject("Waves")
            {
                new LevelSea((far, 0.7f), (near, 1.3f)),
                far,
                near,
                new Sprite("fade")
                {
                    At = new(0, -4.1f),
                    Size = new(StripWidth, 6),
                    Tint = crest.Times(Shade),
                    Order = 31,
                },
                new Sprite("white")
                {
                    At = new(0, -51),
                    Size = new(StripWidth, 100),
                    Tint = depth,
                    Order = 30,
                },
            },
        };
    }

    /// <summary>They go along with the camera by whole waves, which nobody sees.</summary>
    protected override void OnLateFrame()
    {
        foreach (var (strip, speed) in waves)
            strip.Scroll = new((float)(speed * World.Time.Now / WaveLength % 1), 0);
        if (World.Stage.Camera is not { } camera)
            return;
        var passed = MathF.Round((camera.Object.Position.X - Object.Position.X) / WaveLength);
        if (passed != 0)
            Object.JumpUnseen(new(passed * WaveLength, 0));
    }

    private static Sprite Wave(float height, Color crest, int order) =>
        new("level-waves")
        {
            At = new(0, height - 0.4f),
            Size = new(StripWidth, 1.6f),
            Tiled = true,
            Tint = crest,
            Order = order,
        };
}
