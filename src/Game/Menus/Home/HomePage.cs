using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>The first page: the ways to play, what the player has, and the way to everything else.</summary>
public sealed class HomePage : Component
{
    /// <summary>From the upper edge down to the doors: below the purse, and in a high window below the game's name.</summary>
    private const float Top = 100,
        TopInTall = 490;

    private readonly Menu menu;

    private readonly SceneObject title,
        room,
        modes,
        bonuses,
        prize;
    private readonly List<(Door Door, Button Button, SceneObject Lock)> doors = [];

    public HomePage(Menu menu)
    {
        this.menu = menu;
        _ = new SceneObject("Home")
        {
            this,
            Place.Fill(),
            Down(-14, Text("BRIVO", Words(112)), Text(Texts.Slogan, Words(31) with { Colour = Colours.Hex(0xffc21a) }))
                .At(Anchor.TopLeft, 78, -42)
                .InTall(Anchor.Top, 0, -150, 2, growth: 1.1f)
                .As(out title),
            new Purse(menu).Object.At(Anchor.TopRight, -28, -32).InTall(Anchor.TopRight, -40, -30, 1.4f),
            new SceneObject("Room")
            {
                new Place(),
                new SceneObject("Doors")
                {
                    new Place(),
                    new CardGrid(215, 156),
                    Door.All.Select(Open),
                    Tile(Hue.Slate, Texts.MapEditor, "icon-blocks", menu.OpenMapEditor),
                }.As(out modes),
            }.As(out room),
            Across(
                    14,
                    RoundButton("icon-menu", menu.Settings.Show),
                    RoundButton("icon-sound", menu.Sound.Show),
                    RoundButton("icon-shop", () => menu.Shop.ShowPrizes()).As(out var shop)
                )
                .At(Anchor.BottomRight, -28, 10)
                .InTall(Anchor.TopLeft, 24, -20, 1.4f),
            new Bonuses().Object.At(Anchor.BottomLeft, 28, 8).InTall(Anchor.Bottom, 0, 20, 1.8f).As(out bonuses),
            WayOut(menu.Settings.AskToQuit),
        };
        shop.Add(
            new SceneObject("Prize")
            {
                Place.Fixed(Anchor.TopRight, 8, 8, 32, 32),
                new Plate(Hue.Red.Face, 16) { Rim = 4 },
                new Label("!", Words(22)),
            }.As(out prize)
        );
    }

    /// <summary>What was played last.</summary>
    public Button First => doors.Find(static one => one.Door.Mode == LocalProfile.Instance.Choices.Mode).Button ?? doors[0].Button;

    protected override void OnEnable()
    {
        title.SlideIn(0, 260);
        modes.SlideIn(760, 0);
    }

    protected override void OnStart()
    {
        foreach (var (door, _, bolt) in doors)
            bolt.Active = LocalProfile.Instance.Level < door.Level;
        prize.ScaleTo(1.2f, 0.5f).Ease(Ease.InOutCubic).Loop(backAndForth: true);
    }

    protected override void OnFrame()
    {
        prize.Active = menu.Prizes.IsPrizeWaiting;
        menu.Scenery.ReachUpTo(bonuses);
        menu.Scenery.PutBesideFighter(room, World.Pages.Tall ? TopInTall : Top);
    }

    private SceneObject Open(Door door)
    {
        var button = Tile(door.Hue, door.Title, door.Icon, () => menu.Enter(door))
            .Locked(Texts.Level(door.Level), out var bolt)
            .As(out Button press);
        doors.Add((door, press, bolt));
        return button;
    }

    /// <summary>From here, escape leads out of the game.</summary>
    private static SceneObject WayOut(Action leave)
    {
        var button = new Button { IsBack = true, Skipped = true };
        button.Clicked.Add(leave);
        return new("Way out") { new Place(), button };
    }
}
