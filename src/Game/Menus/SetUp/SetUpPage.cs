using Brivo.Kit;
using Brivo.Profile;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Where a match is set up: two players at the sides, the arena between them, and the way into it.</summary>
public sealed partial class SetUpPage : Component
{
    private readonly Label title = new("", Words(34) with { Align = Align.Left });
    private readonly Label howTo = new("", Plain(23));
    private readonly SceneObject hint,
        othersButton,
        stickSideButton,
        rulesButton;
    private readonly Label others,
        stick;

    /// <summary>Where clothes take their place under the fighters.</summary>
    private readonly KeyRow keys = new(upright: true);

    public SetUpPage(Menu menu)
    {
        Menu = menu;
        (Left, Right) = (new(this, 0), new(this, 1));
        (ArenaChooser, Start, Rules, Wardrobe) = (new(this), new(this), new(this), new(this));
        _ = new SceneObject("Set-up")
        {
            this,
            Place.Fill(),
            RoundButton("icon-back", menu.GoHome).At(Anchor.TopLeft, 24, -20).InTall(Anchor.TopLeft, 24, -20, 1.4f).Back(),
            new SceneObject("Mode") { Place.Fixed(Anchor.TopLeft, 102, -26, 270, 50), title }.InTall(Anchor.TopLeft, 136, -32, 1.4f),
            RoundButton("icon-rules", Rules.Show).At(Anchor.TopRight, -24, -20).InTall(Anchor.TopRight, -24, -20, 1.4f).As(out rulesButton),
            Left.Object.At(Anchor.TopLeft, 78, -110).InTall(Anchor.TopLeft, 80, -910, 1.5f),
            Right.Object.At(Anchor.TopRight, -78, -110).InTall(Anchor.TopRight, -80, -910, 1.5f),
            InTheMiddle(ArenaChooser.Object),
            Start.Object.At(Anchor.Bottom, 0, 188).InTall(new(0.5f, 0.54f), 0, -440, 1.5f),
            Extra(Hue.Green, Texts.MoreThere, SwitchPair).As(out othersButton).As(out others),
            Extra(Hue.Purple, Texts.StickRight, SwitchStickSide).As(out stickSideButton).As(out stick),
            Left.Footer.Object.At(Anchor.BottomLeft, 78, 4).InTall(Anchor.BottomLeft, 104, 8, 1.4f),
            Right.Footer.Object.At(Anchor.BottomRight, -78, 4).InTall(Anchor.BottomRight, -104, 8, 1.4f),
            keys.Object.At(Anchor.Bottom, 0, 96).InTall(new(0.5f, 0.54f), 0, -600, 1.4f),
            new SceneObject("How to fight")
            {
                new Place { Size = new(490, 54) },
                howTo,
            }
                .At(Anchor.Bottom, 0, 8)
                .InTall(new(0.5f, 0.54f), 0, -289, 1.6f)
                .As(out hint),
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
    public MatchRules OpenRules => Game.OpenRules & Choices.OpenRules;

    /// <summary>0 shows players 1 and 2, 1 players 3 and 4.</summary>
    public int Pair { get; private set; }

    protected override void OnEnable()
    {
        ArenaChooser.Object.SlideIn(0, 420);
        chooser?.SlideIn(0, 420);
        Left.Object.SlideIn(-420, 0, 0.1f);
        Right.Object.SlideIn(420, 0, 0.1f);
        Start.Enter();
    }

    /// <summary>What a board would cover makes room for it.</summary>
    protected override void OnFrame()
    {
        hint.Active = !Menu.EquipmentBoard.Object.Active && !Wardrobe.IsOpen;
        ArenaChooser.Object.Active = chooser == null && !Wardrobe.IsOpen;
        Left.Object.Active = Right.Object.Active = keys.Object.Active = !Wardrobe.IsOpen;
        Start.StandAside(Wardrobe.IsOpen && !World.Pages.Tall);
    }

    /// <summary>Choices outlive the page.</summary>
    protected override void OnDestroy() => Choices.Changed.Remove(Refresh);

    /// <summary>Turns to the other two players.</summary>
    public void SwitchPair()
    {
        Menu.Play(MenuSounds.Go, 0.4f);
        ShowPlayers(1 - Pair);
    }

    /// <summary>Shows what is chosen now.</summary>
    private void Refresh()
    {
        Menu.Scenery.Next = Game;
        Left.Refresh();
        Right.Refresh();
        ArenaChooser.ShowChosen();
        rulesButton.Active = OpenRules != MatchRules.None;
        othersButton.Active = Choices.Places > 2;
        keys.Show(Choices, 0, Choices.HasClothes);
        stickSideButton.Active = Choices.HasStickSide;
        stick.Text = Own.LeftHanded ? Texts.StickLeft : Texts.StickRight;
        howTo.Text = Texts.HowToFight(
            Enumerable.Range(0, 4).Any(slot => Own.HasButtons(Choices, slot)),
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
        if (othersButton.Active && pair == 0)
            othersButton.ScaleTo(1.08f, 0.5f).Ease(Ease.InOutCubic).Loop(backAndForth: true);
    }

    /// <summary>The place below Go, for what only some modes have.</summary>
    private static SceneObject Extra(Hue hue, string text, Action click) =>
        SmallButton(hue, text, click).Sized(270, 64).At(Anchor.Bottom, 0, 106).InTall(new(0.5f, 0.54f), 0, -600, 1.4f);

    private void SwitchStickSide()
    {
        Own.LeftHanded = !Own.LeftHanded;
        Own.SaveChoices();
        Refresh();
    }
}
