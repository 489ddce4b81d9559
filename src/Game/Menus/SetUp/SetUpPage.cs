using Brivo.Duel;
using static Brivo.Menus.Kit;

namespace Brivo.Menus;

/// <summary>Where a match is set up: two players at the sides, the arena between them, and the way into it.</summary>
public sealed partial class SetUpPage : Component
{
    private readonly Label title = new("", Words(34) with { Align = Align.Left });
    private readonly SceneObject SwitckStick, network;
    private readonly Label others;

    public SetUpPage(MenuManager menu)
    {
        Menu = menu;
        (Left, Right) = (new(this, 0), new(this, 1));
        (Maps, Start) = (new(menu), new(menu));
        _ = new SceneObject("Set-up")
        {
            this, Place.Fill(),
            RoundButton("icon-back", menu.homeButton).At(Anchor.TopLeft, 24, -20).Back(),
            new SceneObject("Mode") { Place.Fixed(Anchor.TopLeft, 102, -26, 270, 50), title },
            Left.Object.At(Anchor.TopLeft, 78, -110).InTall(new(0, 0.45f), 90, 0, 1.3f),
            Right.Object.At(Anchor.TopRight, -78, -110).InTall(new(1, 0.45f), -90, 0, 1.3f),
            Maps.Object.At(Anchor.Top, 0, -24).InTall(new(0.5f, 0.8f), 0, 0, 1.5f),
            Series.Object.At(Anchor.Top, 0, -24).InTall(new(0.5f, 0.8f), 0, 0, 1.5f),
            Start.Object.At(Anchor.Bottom, 0, 210),
            SmallButton(Hue.Purple, Texts.Players(3), SwitchPlayer).Sized(260, 64).At(Anchor.Bottom, 0, 116).As(out SwitckStick).As(out others),
            SmallButton(Hue.Closed, Texts.Network, () => menu.Refuse(Texts.NotYet(Texts.Network))).Sized(260, 60).At(Anchor.Bottom, 0, 118).As(out network),
            Left.Foot.At(Anchor.BottomLeft, 78, 8),
            Right.Foot.At(Anchor.BottomRight, -78, 8),
            Text(Texts.HowToFight, Plain(18), 420).At(Anchor.Bottom, 0, 14),
        };
    }

    public MenuManager Menu { get; }

    public PlayerPanel Left { get; }

    public PlayerPanel Right { get; }

    public MapChooser Maps { get; }

    public SeriesChooser Series { get; } = new();

    public MatchStart Start { get; }

    /// <summary>0 shows players 1 and 2, 1 players 3 and 4.</summary>
    public int Page { get; private set; }

    private static GameManager Game => GameManager.instance;

    protected override void OnEnable()
    {
        Maps.Object.SlideIn(0, 420);
        Series.Object.SlideIn(0, 420);
        Left.Object.SlideIn(-420, 0, 0.1f);
        Right.Object.SlideIn(420, 0, 0.1f);
        Start.Enter();
    }

    /// <summary>Turns to the other two players.</summary>
    public void SwitchPlayer()
    {
        Menu.Play(MenuSounds.ButtonPress3, 0.4f);
        ShowPlayers(1 - Page);
    }

    private void ShowPlayers(int page)
    {
        Page = page;
        Menu.Scenery.Cast = [2 * page, 2 * page + 1];
        Left.Show();
        Right.Show();
        SwitckStick.Active = Game.Mode is 3 or 4;
        network.Active = Game.Mode == 2;
        others.Text = Texts.Players(page == 0 ? 3 : 1);
    }
}
