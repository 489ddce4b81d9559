using Brivo.Arena;
using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>All arenas side by side, to choose one. A die on each tells whether it can come up at random, and switches that.</summary>
public sealed class ArenaBoard : Component
{
    /// <summary>Seconds for which the arenas may live: some melt away or are knocked down for good. The next time, all begin anew.</summary>
    private const float Fresh = 20;

    private readonly Action<int> choose;
    private readonly PopUp board;
    private readonly SceneObject grid;
    private readonly ScrollView view;

    private IReadOnlyList<SceneObject> cards = [];

    private float age;

    /// <summary>The numbers of the arenas on it, and whose choice they are.</summary>
    private (MatchChoices Choices, int[] Numbers)? shown;

    public ArenaBoard(Action<int> choose)
    {
        this.choose = choose;
        _ = new SceneObject("All arenas")
        {
            this,
            PopUp(Hue.Purple, Texts.Arenas, 1190, 584, Scroll(Cells(5, 214, 164, 11).As(out grid)).Within(35, 15, 15, 55).As(out view))
                .InTall(744, 1109)
                .As(out board),
        };
    }

    /// <summary>Shows what may be chosen; what is chosen stands out.</summary>
    public void Show(MatchChoices choices)
    {
        var numbers = ArenaChooser.NumbersOf(choices);
        if (age > Fresh || shown?.Choices != choices || !shown.Value.Numbers.SequenceEqual(numbers))
        {
            cards = grid.Refill(numbers.Select(arena => Card(choices, arena)));
            age = 0;
        }
        shown = (choices, numbers);
        board.Show();
        var place = Array.IndexOf(numbers, choices.ArenaNumber);
        for (var card = 0; card < cards.Count; card++)
            cards[card].Need<Slab>().Hue = card == place ? Hue.Green : Hue.Purple;
        Fit();
        var chosen = cards[Math.Max(0, place)];
        view.Reveal(chosen);
        World.Pages.Lead(chosen.Get<Control>());
    }

    protected override void OnFrame()
    {
        Fit();
        if (board.Object.Active)
            age += World.Time.RealDelta;
    }

    private void Fit() => grid.Need<Grid>().Columns = World.Pages.Tall ? 3 : 5;

    private SceneObject Card(MatchChoices choices, int arena)
    {
        var card = ArenaCard.Build(Arenas.Find(arena), ArenaChooser.NameOf(arena), Hue.Purple, () => Choose(arena));
        if (arena >= 0 && arena < Arenas.FirstOwn)
            card.Add(
                new RandomDrawButton(() => choices.IsInDraw(arena), isIn => choices.PutInDraw(arena, isIn)).Object.At(
                    Anchor.TopRight,
                    -8,
                    -8
                )
            );
        return card;
    }

    private void Choose(int arena)
    {
        choose(arena);
        board.Hide();
    }
}
