using Brivo.Duel;
using Brivo.Menus;

namespace Brivo.Tests.Game.Menus;

public class MenuTests
{
    [Theory, InlineData(null), InlineData("1 PLAYER"), InlineData("3-4 PLAYERS"), InlineData("BOSS FIGHT")]
    public void Arrow_keys_reach_every_button_of_a_page(string? button)
    {
        using var visitor = new Visitor(before: game => game.exp = 1000);
        if (button != null)
            visitor.Click(button);
        visitor.Press(Key.Tab);
        var reached = new HashSet<Control>();
        var ahead = new Stack<Control>([visitor.World.Pages.Selected!]);
        while (ahead.TryPop(out var control))
            if (reached.Add(control))
                foreach (var way in (Key[])[Key.Left, Key.Right, Key.Up, Key.Down])
                {
                    visitor.World.Pages.Select(control);
                    visitor.Press(way);
                    ahead.Push(visitor.World.Pages.Selected!);
                }
        Assert.Empty(visitor.Controls.Except(reached));
    }

    [Fact]
    public void A_page_at_rest_makes_no_garbage()
    {
        using var world = BrivoGame.Create();
        world.Spawn(new MenuManager().Build());
        world.Play(4);
        var before = GC.GetAllocatedBytesForCurrentThread();
        world.Play(2);
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 1000);
    }

    [Fact]
    public void A_match_starts_once_with_what_was_chosen()
    {
        using var visitor = new Visitor();
        visitor.Click("2 PLAYERS");
        visitor.Choose("Choice", 4, which: 1);
        visitor.Click("icon-next");
        var arena = visitor.Game.map;
        visitor.World.Play(0.5f);
        visitor.Menu.SetUp.Start.Go();
        visitor.Menu.SetUp.Start.Go();
        visitor.World.Play(1);
        Assert.Equal(MatchScene.Number, visitor.World.Scenes.Current.Number);
        Assert.Equal([0, 3, -1, -1], visitor.Game.TypePl);
        Assert.Equal((2, arena), (visitor.Game.Mode, visitor.Game.map));
        Assert.NotEqual(21, arena);
    }
}
