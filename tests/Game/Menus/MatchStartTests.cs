using System.Runtime.CompilerServices;
using Brivo.Arena;
using Brivo.Match;
using Brivo.Menus;
using Brivo.Profile;

namespace Brivo.Tests.Game.Menus;

public class MatchStartTests
{
    [Theory]
    [InlineData(1, new[] { 0, 1, -1, -1 }, new[] { 0, 1, 0, 0 }, true)]
    [InlineData(2, new[] { 0, 0, -1, -1 }, new[] { 1, 1, 2, 3 }, false)]
    [InlineData(4, new[] { 1, 1, 1, 1 }, new[] { 3, 3, 3, 2 }, true)]
    [InlineData(2, new[] { 0, -1, -1, -1 }, new[] { 0, 1, 2, 3 }, false)]
    [InlineData(2, new[] { -1, -1, -1, -1 }, new[] { 0, 1, 2, 3 }, false)]
    [InlineData(Modes.Boss, new[] { 0, 3, -1, -1 }, new[] { 0, 0, 2, 3 }, true)]
    [InlineData(Modes.Boss, new[] { -1, -1, -1, -1 }, new[] { 0, 0, 2, 3 }, false)]
    public void Only_a_line_up_that_can_fight_gets_a_match(int mode, int[] kinds, int[] teams, bool starts)
    {
        using var visitor = new MenuUser();
        visitor.Click("1 PLAYER");
        (visitor.Game.Choices.Mode, visitor.Game.Choices.SlotKinds, visitor.Game.Choices.SlotTeams) = (mode, kinds, teams);
        visitor.Click("Go");
        Assert.Equal(starts ? MatchScene.Number : MenuScene.Number, visitor.World.Scenes.Current.Number);
    }

    [Fact]
    public void Pressed_twice_it_starts_once_with_what_was_chosen()
    {
        using var visitor = new MenuUser();
        visitor.Click("2 PLAYERS");
        visitor.Choose(1, 4);
        visitor.Click("icon-next");
        var (arena, loads) = (visitor.Game.Choices.ArenaNumber, 0);
        visitor.Menu.SetUp.Start.Go();
        visitor.Menu.SetUp.Start.Go();
        visitor.World.Input.Set(Key.Escape, true);
        for (var i = 0; i < 100; i++)
        {
            var before = visitor.World.Scenes.Current;
            visitor.World.Frame(0.02f);
            loads += before == visitor.World.Scenes.Current ? 0 : 1;
        }
        Assert.Equal((1, 2, arena), (loads, visitor.Game.Choices.Mode, visitor.Game.Choices.ArenaNumber));
        Assert.Equal([0, 3, -1, -1], visitor.Game.Choices.SlotKinds);
        Assert.NotEqual(Arenas.Safe, arena);
    }

    /// <summary>All arenas may be alive in it.</summary>
    [Fact]
    public void Nothing_holds_on_to_the_menu_during_a_match()
    {
        using var visitor = new MenuUser();
        var menu = Leave(visitor);
        GC.Collect();
        Assert.False(menu.IsAlive);

        [MethodImpl(MethodImplOptions.NoInlining)]
        static WeakReference Leave(MenuUser visitor)
        {
            var menu = new WeakReference(visitor.Menu);
            visitor.Click("1 PLAYER");
            visitor.Press(Key.Left);
            visitor.Click("Go");
            Assert.Equal(MatchScene.Number, visitor.World.Scenes.Current.Number);
            // Until then, what it wanted to do later is still noted.
            visitor.World.Play(5);
            return menu;
        }
    }

    [Fact]
    public void A_start_that_becomes_impossible_gives_the_page_back()
    {
        using var visitor = new MenuUser();
        visitor.Click("2 PLAYERS");
        visitor.Menu.SetUp.Start.Go();
        visitor.Game.Choices.Players[1].Kind = -1;
        visitor.World.Play(1.5f);
        Assert.Equal(MenuScene.Number, visitor.World.Scenes.Current.Number);
        visitor.Choose(1, 2);
        visitor.Click("Go");
        Assert.Equal(MatchScene.Number, visitor.World.Scenes.Current.Number);
    }

    /// <summary>Games are numbered behind each door anew, and some doors have more of them than others.</summary>
    [Theory, InlineData("SURVIVAL"), InlineData("MINI-GAMES")]
    public void What_was_chosen_behind_one_door_closes_no_other(string door)
    {
        using var visitor = new MenuUser(before: static game =>
            (game.Experience, game.Choices.Mode, game.Choices.GameNumber) = (1000, Modes.Battle, 7)
        );
        visitor.Click(door);
        visitor.Click("Go");
        Assert.Equal(MatchScene.Number, visitor.World.Scenes.Current.Number);
    }

    [Fact]
    public void A_random_arena_needs_one_to_draw()
    {
        using var visitor = new MenuUser();
        visitor.Click("1 PLAYER");
        foreach (var arena in Arenas.All.Select(static arena => arena.Number))
            visitor.Menu.Unlocks.RandomArenas[arena] = false;
        visitor.Menu.Unlocks.RandomArenas.Save();
        visitor.Game.Choices.ArenaNumber = MatchChoices.RandomArena;
        visitor.Click("Go");
        Assert.Equal(MenuScene.Number, visitor.World.Scenes.Current.Number);
        Assert.Contains(Texts.EmptyDraw, visitor.Words);
        visitor.Game.Choices.ArenaNumber = Arenas.Safe;
        visitor.Click("Go");
        Assert.Equal(MatchScene.Number, visitor.World.Scenes.Current.Number);
    }
}
