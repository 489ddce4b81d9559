using Brivo.Arena;
using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Shows where the match will be fought. Arrows step through the arenas, a press on the picture shows all of them, and a switch decides whether the random choice may draw this one.</summary>
public sealed class ArenaChooser : Component
{
    /// <summary>Seconds for which the random choice shows each of its arenas.</summary>
    private const float Glance = 1.6f;

    private readonly SetUpPage page;
    private readonly WorldView picture = new();
    private readonly Label nameLabel = new("", Words(30) with { Align = Align.Left });
    private readonly Label drawLabel = new("", Words(21) with { Align = Align.Left });
    private readonly SceneObject dice,
        drawSwitch,
        grid,
        before,
        after;
    private readonly Toggle drawToggle;
    private int shown;

    /// <summary>The arena whose picture is there.</summary>
    private int? pictured;

    public ArenaChooser(SetUpPage page)
    {
        this.page = page;
        Board = new(Choose);
        var card = PictureCard.Build(
            Hue.Purple,
            picture,
            [Picture("icon-dice", 110, 110).As(out dice), Picture("icon-blocks", 54, 54).At(Anchor.TopRight, -6, -6).As(out grid)],
            [
                new SceneObject("Name") { Place.Fixed(Anchor.BottomLeft, 14, 29, 340, 36), nameLabel },
                new SceneObject("Draw") { Place.Fixed(Anchor.BottomLeft, 14, 3, 340, 28), drawLabel },
                Across(4, Picture("icon-dice", 46, 46), Switch(SetInDraw).As(out drawToggle))
                    .At(Anchor.BottomRight, -10, 10)
                    .As(out drawSwitch),
            ],
            ShowAll
        );
        card.Add(this);
        card.Add(RepeatingButton.Arrow(page.Menu, -1, () => Step(-1)).As(out before));
        card.Add(RepeatingButton.Arrow(page.Menu, 1, () => Step(1)).As(out after));
    }

    /// <summary>Lies over the whole page.</summary>
    public ArenaBoard Board { get; }

    private MatchChoices Choices => page.Choices;

    /// <summary>What can be chosen, the random choice first.</summary>
    public static int[] NumbersOf(MatchChoices choices) =>
        [MatchChoices.RandomArena, .. choices.AllArenas.Select(static arena => arena.Number)];

    public static string NameOf(int arena) => Arenas.Find(arena)?.Title.ToUpperInvariant() ?? Texts.RandomArena;

    /// <summary>The picture begins anew: some arenas melt away or are knocked down for good.</summary>
    public void Renew()
    {
        pictured = null;
        picture.Clear();
    }

    /// <summary>Shows the chosen arena.</summary>
    public void ShowChosen()
    {
        var random = Choices.ArenaNumber == MatchChoices.RandomArena;
        dice.Active = random;
        grid.Active = before.Active = after.Active = Choices.MayChooseArena;
        drawSwitch.Active =
            Choices.MayChooseArena && !random && Choices.ArenaNumber < Arenas.FirstOwn && Choices.MaySwitchDraw(Choices.ArenaNumber);
        nameLabel.Text = NameOf(Choices.ArenaNumber);
        if (!random)
            drawToggle.On = Choices.IsInDraw(Choices.ArenaNumber);
        drawLabel.Text =
            random ? Texts.Surprise
            : Choices.IsInDraw(Choices.ArenaNumber) ? Texts.InDraw
            : Texts.OutOfDraw;
        if (pictured == Choices.ArenaNumber)
            return;
        pictured = Choices.ArenaNumber;
        Show(random ? RandomArenas.Of(Choices)[0] : Arenas.Find(Choices.ArenaNumber)!);
    }

    protected override void OnEnable() => Object.SlideIn(0, 420);

    protected override void OnStart() => Repeat(Riffle, Glance, Glance);

    private void ShowAll()
    {
        if (Choices.MayChooseArena)
            Board.Show(Choices);
    }

    private void Step(int way) => Choose(RepeatingButton.Beside(NumbersOf(Choices), Choices.ArenaNumber, way));

    private void Choose(int arena)
    {
        Choices.ArenaNumber = arena;
        Choices.Save();
    }

    private void SetInDraw(bool on) => Choices.PutInDraw(Choices.ArenaNumber, on);

    /// <summary>The random choice shows one after the other what it draws from.</summary>
    private void Riffle()
    {
        // Calls go on while nobody sees the page.
        if (!Running || Choices.ArenaNumber != MatchChoices.RandomArena)
            return;
        var drawn = RandomArenas.Of(Choices);
        Show(drawn[++shown % drawn.Count]);
    }

    private void Show(ArenaPlan arena) => picture.Show(() => ArenaPicture.Of(arena));
}
