using Brivo.Duel;

namespace Brivo.Menus;

/// <summary>Hills at sunset behind the menu. The ground keeps to the lower edge of the window, whatever its shape.</summary>
public sealed class HomeScenery : Component
{
    /// <summary>Units of a page in one of the world.</summary>
    private const float Scale = 60;

    private readonly Camera camera = new() { Background = Colours.Hex(0x1d1838) };
    private readonly Sprite sky = new("home-sky") { SortLayer = -10, Order = -10 };
    private readonly (Sprite Strip, float Drift)[] strips =
    [
        (Strip("home-ridge", -8, 4.2f), 0.003f),
        (Strip("home-hills", -7, 4.2f), 0.006f),
        (Strip("home-ground", -6, 1.4f), 0),
    ];

    public static SceneObject Build()
    {
        var scenery = new HomeScenery();
        return new("Scenery")
        {
            scenery,
            new SceneObject("Music") { new SoundSource { Clip = Music.Menu, IsMusic = true, Loop = true, PlayOnEnable = true } },
            new SceneObject("Sounds") { new SoundSource(), new soundEffectManag() },
            new SceneObject("Camera") { scenery.camera, scenery.sky },
            new SceneObject("Sun") { new Sprite("home-sun") { SortLayer = -10, Order = -9, At = new(5.2f, 5.2f) } },
            new SceneObject("Ground", Layer.Ground, new(0, 0.7f), tag: Tags.Ground) { new Box(200, 1.4f) },
            HomeFighter.Build(new(3.8f, 1.4f)),
            scenery.strips.Select(one => new SceneObject(one.Strip.Drawing) { one.Strip }),
        };
    }

    protected override void OnFrame()
    {
        var size = World.Pages.Size / Scale;
        camera.Size = size.Y / 2;
        camera.Object.Position = size / 2;
        sky.Size = size * 1.01f;
        foreach (var (strip, drift) in strips)
        {
            var height = strip.Size!.Value.Y;
            strip.Size = new Vector2(size.X + 1, height);
            strip.Object.Position = new Vector2(size.X / 2, height / 2);
            strip.Scroll += new Vector2(drift * World.Time.RealDelta, 0);
        }
    }

    private static Sprite Strip(string drawing, int order, float height) => new(drawing) { SortLayer = -10, Order = order, Tiled = true, Size = new(1, height) };
}
