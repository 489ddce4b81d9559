using Brivo.Kit;
using Brivo.Profile;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>The first page: the ways to play, what the player has, and the way to everything else.</summary>
public sealed class HomePage : Component
{
    private readonly MenuManager menu;
    private readonly SceneObject title, modes, bossLock;
    private readonly Button one, two, more, boss;

    public HomePage(MenuManager menu)
    {
        this.menu = menu;
        _ = new SceneObject("Home")
        {
            this, Place.Fill(),
            Down(-14,
                Text("BRIVO", Words(112)),
                Text(Texts.Slogan, Words(31) with { Colour = Colours.Hex(0xffc21a) })).At(Anchor.TopLeft, 78, -42).InTall(Anchor.Top, 0, -110, 1.4f).As(out title),
            new Purse(menu).Object.At(Anchor.TopRight, -58, -36),
            Cells(2, 328, 112, 12,
                Button(Hue.Blue, Texts.OnePlayer, "icon-one", menu.SetUp.Player1Button).As(out one),
                Button(Hue.Amber, Texts.TwoPlayers, "icon-two", menu.SetUp.Player2Button).As(out two),
                Button(Hue.Green, Texts.MorePlayers, "icon-many", menu.SetUp.Player3Button).As(out more),
                Closed(Hue.Red, Texts.Survival, "icon-survival"),
                Button(Hue.Violet, Texts.BossFight, "icon-crown", menu.SetUp.boggle).Locked(Texts.Level(SetUpPage.BossLevel), out bossLock).As(out boss),
                Closed(Hue.Pink, Texts.BattleModes, "icon-bolt"),
                Closed(Hue.Teal, Texts.MiniGames, "icon-ball"),
                Closed(Hue.Slate, Texts.MapEditor, "icon-blocks")).At(Anchor.Right, -58, -3).InTall(Anchor.Middle, 0, 20, 1.5f).As(out modes),
            Across(14,
                RoundButton("icon-menu", menu.Settings.Param),
                RoundButton("icon-sound", menu.Sound.audioSettings),
                RoundButton("icon-shop", () => menu.Refuse(Texts.NotYet(Texts.Shop)))).At(Anchor.BottomRight, -64, 10),
            new Bonuses().Object.At(Anchor.BottomLeft, 40, 6),
            WayOut(menu.Settings.quitButton),
        };
    }

    /// <summary>What was played last.</summary>
    public Button First => GameManager.instance.Mode switch { 2 => two, 3 or 4 => more, Modes.Boss => boss, _ => one };

    protected override void OnEnable()
    {
        title.SlideIn(0, 260);
        modes.SlideIn(760, 0);
    }

    protected override void OnStart() => bossLock.Active = GameManager.instance.level < SetUpPage.BossLevel;

    /// <summary>A mode that isn't in the game yet: it says so.</summary>
    private SceneObject Closed(Hue hue, string text, string icon) => Button(hue, text, icon, () => menu.Refuse(Texts.NotYet(text))).Locked(Texts.Soon, out _);

    /// <summary>From here, escape leads out of the game.</summary>
    private static SceneObject WayOut(Action leave)
    {
        var button = new Button { IsBack = true, Skipped = true };
        button.Clicked.Add(leave);
        return new("Way out") { new Place(), button };
    }
}
