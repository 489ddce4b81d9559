using Brivo.Arena;
using Brivo.Kit;
using Brivo.Match;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>All arenas side by side, to choose one. A die on each tells whether it can come up at random, and switches that.</summary>
public sealed class ArenaBoard : Component
{
    private readonly Menu menu;
    private readonly Action<int> choose;
    private readonly PopUp board;
    private readonly SceneObject cards;

    public ArenaBoard(Menu menu, Action<int> choose)
    {
        (this.menu, this.choose) = (menu, choose);
        _ = new SceneObject("All arenas")
        {
            this,
            PopUp(Hue.Purple, Texts.Arenas, 1190, 590, Scroll(1140, 520, Cells(5, 214, 164, 11).As(out cards)).At(Anchor.Middle, 10, -20))
                .As(out board),
        };
    }

    /// <param name="chosen">Stands out.</param>
    public void Show(int chosen)
    {
        if (cards.Children.Count != Arenas.Numbers.Count + 1)
            cards.Refill(((int[])[ArenaChooser.RandomArena, .. Arenas.Numbers]).Select(Card));
        board.Show();
        var place = chosen == ArenaChooser.RandomArena ? 0 : Arenas.Numbers.ToList().IndexOf(chosen) + 1;
        for (var card = 0; card < cards.Children.Count; card++)
            cards.Children[card].Need<Slab>().Hue = card == place ? Hue.Green : Hue.Purple;
    }

    private SceneObject Card(int arena)
    {
        var card = ArenaCard.Build(Arenas.Find(arena), 214, 164, ArenaChooser.NameOf(arena), Hue.Purple, () => Choose(arena));
        if (arena >= 0 && arena < Arenas.FirstOwn)
            card.Add(RandomDrawButton.Build(menu.Unlocks.RandomArenas, arena).At(Anchor.TopRight, -8, -8));
        return card;
    }

    private void Choose(int arena)
    {
        choose(arena);
        board.Hide();
    }
}
