using Brivo.Fighters;
using Brivo.Kit;
using Brivo.Profile;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Where a match is set up: two players at the sides, the arena between them, and the way into it.</summary>
public sealed partial class SetUpPage : Component
{
    private readonly Label title = new("", Words(34) with { Align = Align.Left });
    private readonly Label howTo = new("", Plain(20));
    private readonly SceneObject buttons,
        othersButton,
        stickButton,
        rulesButton;
    private readonly Label others;

    /// <summary>That of the button to the other two players.</summary>
    private Tween? beat;

    /// <summary>The buttons that are named are those of a pad.</summary>
    private bool namesPad;

    /// <summary>All of it goes where the board needs its place.</summary>
    private readonly Group all = new();

    public SetUpPage(Menu menu)
    {
        Menu = menu;
        (Left, Right) = (new(this, 0), new(this, 1));
        (ArenaChooser, Start, Rules, Wardrobe) = (new(this), new(this), new(this), new(this));
        _ = new SceneObject("Set-up")
        {
            this,
            all,
            Place.Fill(),
            RoundButton("icon-back", menu.GoHome).At(Anchor.TopLeft, 24, -20).InTall(Anchor.TopLeft, 24, -20, 1.4f).Back(),
            new SceneObject("Mode") { Place.Fixed(Anchor.TopLeft, 102, -26, 258, 50), title }.InTall(Anchor.TopLeft, 136, -32, 1.4f),
            Across(
                    14,
                    SmallButton(Hue.Green, Texts.MoreThere, SwitchPair).Sized(250, 60).As(out othersButton).As(out others),
                    RoundButton("icon-stick", SwitchStickSide).As(out stickButton),
                    RoundButton("icon-rules", Rules.Show).As(out rulesButton)
                )
                .At(Anchor.TopRight, -24, -20)
                .InTall(Anchor.TopRight, -24, -20, 1.4f)
                .As(out buttons),
            Left.Object.At(Anchor.TopLeft, 4, -90).InTall(Anchor.TopLeft, 80, -764, 1.5f),
            Right.Object.At(Anchor.TopRight, -4, -90).InTall(Anchor.TopRight, -80, -764, 1.5f),
            InTheMiddle(ArenaChooser.Object),
            Left.Footer.Object.At(Anchor.BottomLeft, 20, 48).InTall(Anchor.BottomLeft, 18, 336, 1.54f, growth: 1.12f, spread: 1.28f),
            Right.Footer.Object.At(Anchor.BottomRight, -20, 48).InTall(Anchor.BottomRight, -18, 336, 1.54f, growth: 1.12f, spread: 1.28f),
            Start.Object.At(Anchor.Bottom, 0, 52).InTall(Anchor.Bottom, 0, 108, 2.1f, growth: 1.12f),
            new SceneObject("How to fight") { new Place(465, 48), howTo }
                .At(Anchor.Bottom, 0, 2)
                .InTall(Anchor.Bottom, 0, 12, 1.9f),
            Wardrobe.Object,
        };
    }

    public Menu Menu { get; }

    public PlayerPanel Left { get; }

    public PlayerPanel Right { get; }

    public ArenaChooser ArenaChooser { get; }

    public MatchStart Start { get; }

    /// <summary>Lies over the whole page.</summary>
    public RulesPanel Rules { get; }

    /// <summary>Stands beside the fighter who is dressed, and beside Go.</summary>
    public WardrobeBoard Wardrobe { get; }

    /// <summary>What may be set here: the game has rules of its own, and so may the choices.</summary>
    public IEnumerable<MatchRule> OpenRules => Game.OpenRules.Intersect(Choices.OpenRules);

    /// <summary>0 shows players 1 and 2, 1 players 3 and 4.</summary>
    public int Pair { get; private set; }

    protected override void OnEnable() => Start.Enter();

    /// <summary>What a board would cover makes room for it, and weapons point to where nothing is.</summary>
    protected override void OnFrame()
    {
        var hasBoard = Menu.EquipmentBoard.Object.Active;
        all.Alpha += ((hasBoard ? 0 : 1) - all.Alpha) * (1 - MathF.Exp(-14 * World.Time.RealDelta));
        ArenaChooser.Object.Active = chooser == null && !Wardrobe.IsOpen;
        buttons.Active = Left.Object.Active = Right.Object.Active = !Wardrobe.IsOpen;
        howTo.Object.Active = !Wardrobe.IsOpen && !Menu.HasNotice;
        if (namesPad != World.Input.PrefersPad)
            Refresh();
        Menu.Scenery.ReachUpTo(hasBoard ? null : Left.Footer.Object, edge: 28);
        Menu.Scenery.Raised = (hasBoard || Wardrobe.IsOpen, World.Pages.Tall) switch
        {
            (false, false) => (-21, -21),
            // So near, the longest weapons pass one over the other.
            (_, true) => (13, -13),
            (true, false) when Wardrobe.IsOpen => (-42, -42),
            // Behind the board a weapon is held up: lowered it would hang out below.
            (true, false) when Menu.EquipmentBoard.ShowsLooks => Menu.EquipmentBoard.IsOnRight ? (-42, 58) : (58, -42),
            (true, false) => (58, 58),
        };
    }

    /// <summary>Choices outlive the page.</summary>
    protected override void OnDestroy() => Choices.Changed.Remove(Refresh);

    /// <summary>Shows what is chosen now.</summary>
    private void Refresh()
    {
        Menu.Scenery.Next = Game;
        Left.Refresh();
        Right.Refresh();
        ArenaChooser.ShowChosen();
        rulesButton.Active = OpenRules.Any();
        othersButton.Active = Choices.Places > 2;
        stickButton.Active = Choices.HasStickSide;
        stickButton.Find("Icon")!.LocalScale = new(Own.LeftHanded.Value ? -1 : 1, 1);
        namesPad = World.Input.PrefersPad;
        howTo.Text =
            Game.HowToSteer
            ?? StickTexts.HowToFight(
                Enumerable.Range(0, 4).Any(slot => Game.HasButtons(Choices, slot)),
                Game.RulesOf(Choices).HasEnergyShield
            );
    }

    private void ShowPlayers(int pair)
    {
        Pair = pair;
        Menu.Scenery.Cast = [2 * pair, 2 * pair + 1];
        Left.Show();
        Right.Show();
        Refresh();
        others.Text = pair == 0 ? Texts.MoreThere : Texts.Players(1);
        // It beats while there may be somebody to discover.
        beat?.Stop();
        othersButton.LocalScale = Vector2.One;
        beat = pair == 0 ? othersButton.ScaleTo(1.08f, 0.5f).Ease(Ease.InOutCubic).Loop(backAndForth: true) : null;
    }

    /// <summary>Turns to the other two players.</summary>
    private void SwitchPair()
    {
        Menu.Play(MenuSounds.Go, 0.4f);
        ShowPlayers(1 - Pair);
    }

    private void SwitchStickSide()
    {
        Own.LeftHanded.Value = !Own.LeftHanded.Value;
        Menu.Say(Own.LeftHanded.Value ? Texts.StickLeft : Texts.StickRight);
        Refresh();
    }
}
