using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>The first page: the ways to play, what the player has, and the way to everything else.</summary>
public sealed class HomePage : Component
{
    private readonly Menu menu;

    private readonly SceneObject title,
        modes,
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
                .InTall(Anchor.Top, 0, -160, 1.5f)
                .As(out title),
            new Purse(menu).Object.At(Anchor.TopRight, -58, -36).InTall(Anchor.TopRight, -40, -30, 1.4f),
            AllDoors().At(Anchor.Right, -58, -3).InTall(Anchor.Middle, 0, 20, 1.5f).As(out modes),
            Across(
                    14,
                    RoundButton("icon-menu", menu.Settings.Show),
                    RoundButton("icon-sound", menu.Sound.Show),
                    RoundButton("icon-shop", () => menu.Shop.ShowPrizes()).As(out var shop)
                )
                .At(Anchor.BottomRight, -64, 10)
                .InTall(Anchor.BottomRight, -40, 12, 1.5f),
            new Bonuses().Object.At(Anchor.BottomLeft, 40, 6).InTall(Anchor.BottomLeft, 30, 14, 1.25f),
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

    protected override void OnFrame() => prize.Active = menu.Prizes.IsPrizeWaiting;

    /// <summary>Those of the games, and last the one to the map editor. However many there are, they take the same room.</summary>
    private SceneObject AllDoors()
    {
        SceneObject[] tiles = [.. Door.All.Select(Open), Tile(Hue.Slate, Texts.MapEditor, "icon-blocks", menu.OpenMapEditor)];
        var columns = (int)MathF.Ceiling(MathF.Sqrt(tiles.Length));
        var cells = Cells(columns, 215, 156, 12, tiles).At(Anchor.Middle);
        cells.LocalScale = new(3f / columns);
        return new("Doors")
        {
            new Place { Size = new(669, 492) },
            cells,
        };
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
