using Brivo.Fighters;
using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;

namespace Brivo.Menus;

/// <summary>The landscape behind the menu, with the players' fighters in it. The ground keeps to the lower edge of the window, whatever its shape.</summary>
public sealed class HomeScenery : Component
{
    /// <summary>Seconds for which a random choice shows the same.</summary>
    private const float Juggling = 4;

    /// <summary>From the window's lower edge up.</summary>
    private const float Ground = 1.4f;

    /// <summary>Wider than the lowest window.</summary>
    private const float Endless = 4000;

    /// <summary>Units of the page that stay free around what stands beside the fighter.</summary>
    private const float Margin = 28;

    /// <summary>Share of the page's width that a fighter needs who stands there alone.</summary>
    private const float FighterWidth = 0.44f;

    /// <summary>What he needs above the ground in a high window.</summary>
    private const float FighterHeight = 540;

    private readonly Camera camera = new() { Background = Colours.Hex(0x1d1838) };
    private Landscape? land;

    /// <summary>That of the landscape which is there.</summary>
    private int number;

    /// <summary>It glides to <see cref="Zoom"/>.</summary>
    private float zoom;

    /// <summary>How deep the camera looks into the ground.</summary>
    private float depth;

    /// <summary>The weapons that a random choice may mean, and since when.</summary>
    private (MatchChoices Choices, GamePlan? Next, int Round, IReadOnlyList<int> Weapons)? draw;

    /// <summary>The slots of the players on the hills.</summary>
    public int[] Cast { get; set; } = [0];

    /// <summary>The game for which they stand there; none: they only decorate the page.</summary>
    public GamePlan? Next { get; set; }

    /// <summary>Units of the page up to which the ground reaches where buttons stand on it.</summary>
    public float Shelf { get; private set; }

    /// <summary>Degrees above the level at which those who are set up hold their weapons, on the left and on the right.</summary>
    public (float Left, float Right) Raised { get; set; }

    /// <summary>What somebody tries on, and hasn't chosen yet.</summary>
    public (int Slot, Fitting What)? TriedOn { get; set; }

    /// <summary>What the fighters wear and carry.</summary>
    public MatchChoices Choices
    {
        get => field ??= Own.Choices;
        set;
    }

    /// <summary>The landscape's number; none: what the player has chosen.</summary>
    public int? Fixed { get; init; }

    /// <summary>Counts how often random weapons and clothes have changed.</summary>
    public int Round { get; private set; }

    private static LocalProfile Own => LocalProfile.Instance;

    /// <summary>From the window's left or right edge to a fighter.</summary>
    private float Aside =>
        World.Pages.Tall ? 2.4f
        : Next == null ? 2.8f
        : 3.3f;

    /// <summary>Units of the page in one of the world: where two stand ready, their weapons need the room between them.</summary>
    private float Zoom =>
        (Next != null, World.Pages.Tall) switch
        {
            (false, false) => 60,
            (false, true) => 92,
            (true, false) => Math.Clamp(RoomForHats * World.Pages.Size.Y / 12.8f, RoomForHats * 56, 62),
            (true, true) => Math.Min(World.Pages.Size.X / 17, RoomForHats * 96),
        };

    /// <summary>What is left of their size where the colours of their teams hang over them, too.</summary>
    private float RoomForHats => Choices.HasTeams ? 0.85f : 1;

    public SceneObject Build() =>
        new("Scenery")
        {
            this,
            new SceneObject("Camera") { camera },
            new SceneObject("Ground", Layer.Ground, new(0, Ground / 2), tag: Tags.Ground) { new Box(Endless, Ground) },
            Enumerable.Range(0, 4).Select(slot => new SceneObject("Figure") { new PreviewFigure(slot, this) }),
        };

    /// <summary>One of the landscapes, empty, for choosing it.</summary>
    public static World Picture(int number)
    {
        var world = new World();
        Layer.Apply(world.Physics.Layers);
        using var visit = world.Enter();
        world.Spawn(new HomeScenery { Cast = [], Fixed = number }.Build());
        return world;
    }

    /// <summary>Lets the ground reach up behind the buttons that stand on it; none: it lies as low as it can.</summary>
    /// <param name="edge">What one sees of it above them.</param>
    public void ReachUpTo(SceneObject? buttons, float edge = 14) => Shelf = buttons == null ? 0 : Place.On(buttons).Bounds.High.Y + edge;

    /// <summary>Lets something fill the page beside the fighter, or above him in a high window.</summary>
    /// <param name="top">What stays free at the upper edge.</param>
    public void PutBesideFighter(SceneObject room, float top)
    {
        var (isTall, ground) = (World.Pages.Tall, Math.Max(Shelf, Ground * Zoom));
        room.Within(isTall ? Margin : FighterWidth * World.Pages.Size.X, ground + (isTall ? FighterHeight : Margin), Margin, top);
    }

    /// <summary>Whoever stands there alone only decorates the page, and needn't play.</summary>
    public bool Shows(int slot) => Array.IndexOf(Cast, slot) >= 0 && (Cast.Length == 1 || Choices.IsPresent(slot));

    /// <summary>What the fighter of a slot carries; 0 is drawn.</summary>
    public int WeaponOf(int slot) => FittingOf(slot)?.Weapon ?? Next?.WeaponOf(Choices, slot) ?? Choices.Players[slot].Weapon;

    /// <summary>What a random weapon shows now; 0 where none can come.</summary>
    public int DrawnFor(int slot)
    {
        if (draw is not { } now || (now.Choices, now.Next, now.Round) != (Choices, Next, Round))
            draw = now = (Choices, Next, Round, Next?.RandomWeapons(Choices) ?? Choices.RandomWeapons());
        return now.Weapons.Count > 0 ? now.Weapons[(slot + Round) % now.Weapons.Count] : 0;
    }

    public Outfit OutfitOf(int slot) => FittingOf(slot)?.Outfit ?? Choices.Players[slot].Outfit;

    /// <summary>Where the fighter of a slot stands.</summary>
    public Vector2 Feet(int slot) => new(slot % 2 == 0 ? Aside : World.Pages.Size.X / Zoom - Aside, Ground);

    protected override void OnStart() => Repeat(() => Round++, Juggling, Juggling);

    protected override void OnFrame()
    {
        // It glides from page to page.
        var share = land == null ? 1 : 1 - MathF.Exp(-9 * World.Time.RealDelta);
        zoom += (Zoom - zoom) * share;
        depth += (Math.Max(0, Shelf / Zoom - Ground) - depth) * share;
        var size = World.Pages.Size / zoom;
        camera.Size = size.Y / 2;
        camera.Object.Position = size / 2 - new Vector2(0, depth);
        var wanted = Fixed ?? Own.Background.Value;
        if (land == null || number != wanted)
        {
            land?.Object.Destroy();
            (land, number) = (Landscape.Build(wanted), wanted);
            Object.Add(land.Object);
        }
        land.Fit(size);
    }

    private Fitting? FittingOf(int slot) => TriedOn is { } tried && tried.Slot == slot ? tried.What : null;
}
