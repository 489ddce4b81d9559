using Brivo.Fighters;
using Brivo.Profile;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Menus;

/// <summary>Somebody who has only arrows and enter, or a pad.</summary>
public class KeyWalkTests
{
    private static readonly Vector2 Wide = new(1280, 720),
        Upright = new(700, 900);

    [Theory]
    [InlineData("1 PLAYER/Weapon", true)]
    [InlineData("1 PLAYER/icon-brush", true)]
    [InlineData("1 PLAYER/Picture", true)]
    [InlineData("1 PLAYER/Picture", false)]
    [InlineData("COSTUME DUEL", true)]
    [InlineData("COSTUME DUEL", false)]
    [InlineData("COSTUME DUEL/COLOURS", true)]
    [InlineData("COSTUME DUEL/WEAPON", true)]
    public void Each_arrow_leads_to_the_next_card_that_way(string way, bool isWide)
    {
        using var player = Open(way, isWide);
        var grid = player
            .World.Roots()
            .SelectMany(static root => root.GetAllBelow<Grid>())
            .MaxBy(static grid => grid.Object.Children.Count)!;
        Control[] cards = [.. grid.Object.Children.Where(static card => card.Active).Select(static card => card.Need<Control>())];
        var columns = grid.Columns;
        for (var card = 0; card < cards.Length; card++)
        {
            var column = card % columns;
            if (column > 0)
                Assert.Same(cards[card - 1], After(Key.Left, card));
            if (column < columns - 1 && card < cards.Length - 1)
                Assert.Same(cards[card + 1], After(Key.Right, card));
            if (card >= columns)
                Assert.Same(cards[card - columns], After(Key.Up, card));
            // The last row may be short.
            if (card / columns < (cards.Length - 1) / columns)
                Assert.Same(cards[Math.Min(card + columns, cards.Length - 1)], After(Key.Down, card));
        }

        Control? After(Key arrow, int card)
        {
            player.World.Pages.Select(cards[card]);
            player.Press(arrow);
            return player.World.Pages.Selected;
        }
    }

    [Theory]
    [InlineData("", true)]
    [InlineData("", false)]
    [InlineData("icon-menu", true)]
    [InlineData("icon-sound", true)]
    [InlineData("1 PLAYER", true)]
    [InlineData("3-4 FIGHTERS", true)]
    [InlineData("3-4 FIGHTERS", false)]
    [InlineData("BOSS FIGHT", true)]
    [InlineData("COSTUME DUEL", true)]
    [InlineData("COSTUME DUEL", false)]
    [InlineData("1 PLAYER/icon-rules", true)]
    [InlineData("1 PLAYER/icon-brush/COLOURS", true)]
    [InlineData("icon-shop", true)]
    [InlineData("icon-shop", false)]
    [InlineData("icon-shop/REWARDS", true)]
    [InlineData("icon-shop/BACKGROUNDS", true)]
    public void Arrows_reach_whatever_a_finger_does_and_nothing_that_is_covered(string way, bool isWide)
    {
        using var player = Open(way, isWide);
        var pages = player.World.Pages;
        player.Press(Key.Down);
        HashSet<Control> reached = [pages.Selected!];
        var next = new Queue<Control>(reached);
        while (next.TryDequeue(out var from))
            foreach (var arrow in new[] { Key.Left, Key.Right, Key.Up, Key.Down })
            {
                pages.Select(from);
                player.Press(arrow);
                if (reached.Add(pages.Selected!))
                    next.Enqueue(pages.Selected!);
            }
        Assert.Empty(player.Reachable.Except(reached).Select(static control => control.Object.Name));
        reached.RemoveWhere(static control => control.Object.GetAbove<ScrollView>() != null);
        Assert.Empty(reached.Except(player.Reachable).Select(static control => control.Object.Name));
    }

    [Theory]
    [InlineData(800, 600)]
    [InlineData(800, 790)]
    public void Down_from_who_plays_lies_what_he_fights_with(int width, int height)
    {
        using var player = Open("1 PLAYER", isWide: true);
        player.World.Input.Screen = new(width, height);
        player.World.Play(0.5f);
        for (var side = 0; side < 2; side++)
        {
            player.World.Pages.Select(player.Reachable.OfType<Dropdown>().ElementAt(side));
            player.Press(Key.Down);
            Assert.Same(
                player.Reachable.Where(static control => control.Object.Name == "Weapon").ElementAt(side),
                player.World.Pages.Selected
            );
        }
    }

    [Theory]
    [InlineData("1 PLAYER/Weapon")]
    [InlineData("1 PLAYER/icon-brush")]
    public void A_list_stays_where_it_is_when_something_is_chosen(string way)
    {
        using var player = Open(way, isWide: true);
        player.Press(Key.Down);
        for (var step = 0; step < 8; step++)
        {
            player.Press(Key.Down);
            var (card, place) = (player.World.Pages.Selected!.Object.Name, Place.On(player.World.Pages.Selected.Object).Centre);
            player.Press(Key.Enter);
            var chosen = player.World.Pages.Selected!.Object;
            Assert.Equal((card, place), (chosen.Name, Place.On(chosen).Centre));
        }
    }

    [Fact]
    public void From_deep_in_the_weapons_the_side_leads_to_the_tabs()
    {
        using var player = Open("1 PLAYER/Weapon", isWide: true);
        var last = player.Menu.EquipmentBoard.Object.GetAllBelow<Grid>().Single().Object.Children[^1];
        player.World.Pages.Select(last.Get<Control>());
        for (var step = 0; step < 4 && player.World.Pages.Selected!.Object.Parent == last.Parent; step++)
            player.Press(Key.Left);
        player.Press(Key.Right);
        Assert.Equal(Texts.Look, player.World.Pages.Selected!.Object.Name);
    }

    [Fact]
    public void A_switch_on_a_card_is_a_tab_away_from_it()
    {
        using var player = Open("1 PLAYER/Weapon", isWide: true);
        var card = player.Menu.EquipmentBoard.Object.GetAllBelow<Grid>().Single().Object.Children[1];
        player.World.Pages.Select(card.Get<Control>());
        // It names the key of the hands that are used, whatever is plugged in.
        var pad = player.World.Input.Pads[0];
        pad.Set(Vector2.Zero, Vector2.Zero, PadButton.LeftStick);
        player.World.Play(0.04f);
        Assert.Contains("RB", player.Words);
        pad.Set(Vector2.Zero, Vector2.Zero, default);
        player.World.Play(0.04f);
        player.Press(Key.LeftShift);
        Assert.Contains("TAB", player.Words);
        player.Press(Key.Tab);
        Assert.Equal(card, player.World.Pages.Selected!.Object.Parent);
        var before = player.Game.Choices.RandomWeapons().Count;
        player.Press(Key.Enter);
        Assert.Equal(before - 1, player.Game.Choices.RandomWeapons().Count);
    }

    private static MenuUser Open(string way, bool isWide)
    {
        var player = new MenuUser(before: own =>
        {
            World.Current.Input.Screen = isWide ? Wide : Upright;
            own.Experience = PlayerLevel.StartOf(40);
            foreach (var weapon in Weapon.All)
                own.Unlocks.Weapons[weapon.Number - 1] = true;
            foreach (var look in Look.All)
                own.Unlocks.Looks[look.Number - 1] = true;
        });
        foreach (var button in way.Split('/', StringSplitOptions.RemoveEmptyEntries))
            player.Click(button);
        return player;
    }
}
