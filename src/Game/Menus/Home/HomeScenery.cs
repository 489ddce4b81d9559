using Brivo.Profile;

namespace Brivo.Menus;

/// <summary>Hills at sunset behind the menu, with the players' fighters on them. The ground keeps to the lower edge of the window, whatever its shape.</summary>
public sealed class HomeScenery : Component
{
    /// <summary>Seconds for which a random choice shows the same weapon.</summary>
    private const float Juggling = 4;

    /// <summary>From the window's lower edge up.</summary>
    private const float Ground = 1.4f;

    private readonly Camera camera = new() { Background = Colours.Hex(0x1d1838) };
    private readonly Sprite sky = new("home-sky") { SortLayer = -10, Order = -10 };
    private readonly (Sprite Strip, float Drift)[] strips =
    [
        (Strip("home-ridge", -8, 4.2f), 0.003f),
        (Strip("home-hills", -7, 4.2f), 0.006f),
        (Strip("home-ground", -6, 1.4f), 0),
    ];

    /// <summary>The slots of the players on the hills.</summary>
    public int[] Cast { get; set; } = [0];

    /// <summary>Counts how often random weapons have changed.</summary>
    public int Round { get; private set; }

    private static GameManager Game => GameManager.instance;

    /// <summary>From the window's left or right edge to a fighter.</summary>
    private float Aside => World.Pages.Tall ? 2.4f : 3.8f;

    /// <summary>How much of the world the window shows; in a tall one the fighters are larger.</summary>
    private Vector2 Size => World.Pages.Size is var page && World.Pages.Tall ? page / Math.Min(page.Y / 18, 100) : page / 60;

    public SceneObject Build()
    {
        return new("Scenery")
        {
            this,
            new SceneObject("Camera") { camera, sky },
            new SceneObject("Sun") { new Sprite("home-sun") { SortLayer = -10, Order = -9, At = new(5.2f, 5.2f) } },
            new SceneObject("Ground", Layer.Ground, new(0, Ground / 2), tag: Tags.Ground) { new Box(200, Ground) },
            strips.Select(one => new SceneObject(one.Strip.Drawing) { one.Strip }),
            Enumerable.Range(0, 4).Select(slot => new SceneObject("Figure") { new PreviewFigure(slot, this) }),
        };
    }

    /// <summary>Whoever stands there alone only decorates the page, and needn't play.</summary>
    public bool Shows(int slot) => Array.IndexOf(Cast, slot) >= 0 && (Cast.Length == 1 || Game.IsPresent(slot));

    /// <summary>Where the fighter of a slot stands.</summary>
    public Vector2 Feet(int slot) => new(slot % 2 == 0 ? Aside : Size.X - Aside, Ground);

    protected override void OnStart() => Repeat(() => Round++, Juggling, Juggling);

    protected override void OnFrame()
    {
        var size = Size;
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
