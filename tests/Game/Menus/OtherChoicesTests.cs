using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Match;
using Brivo.Menus;
using Brivo.Profile;
using Brivo.Services;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Menus;

/// <summary>The pages that set a match up also serve choices that aren't the player's.</summary>
public class OtherChoicesTests
{
    [Fact]
    public void The_set_up_page_shows_and_changes_them_and_his_stay_as_they_were()
    {
        using var visitor = new MenuUser();
        var (his, before) = (visitor.Game.Choices, Told(visitor.Game.Choices));
        var shared = Open(visitor, mine: 0);

        // Nobody is asked who plays, in which team or by which rules, and nothing has a price.
        Assert.Empty(visitor.Reachable.OfType<Dropdown>());
        Assert.DoesNotContain("icon-rules", visitor.Buttons);
        visitor.Click("Weapon");
        Assert.DoesNotContain(
            "Coins",
            visitor.World.Roots().SelectMany(static root => root.GetAllBelow<Label>()).Select(static one => one.Object.Name)
        );
        Assert.DoesNotContain(Weapon.Find((int)WeaponKind.Harp)!.Title, visitor.Buttons);
        visitor.Click(Weapon.Find((int)WeaponKind.Hammer)!.Title);
        visitor.Click(Texts.Colours);
        visitor.Click("Colour 3");
        visitor.Click("icon-close");
        visitor.Click("icon-next");
        visitor.Click("Switch");

        Assert.Equal((int)WeaponKind.Hammer, shared.Players[0].Weapon);
        Assert.Equal(new string(ColourCode.All[3], Outfit.Ink.Length), shared.Players[0].Outfit.Colours);
        Assert.NotEqual(his.ArenaNumber, shared.ArenaNumber);
        Assert.False(shared.IsInDraw(shared.ArenaNumber));
        Assert.True(his.IsInDraw(shared.ArenaNumber));

        visitor.Click("Go");
        Assert.Equal([(int)WeaponKind.Hammer], Referee.Instance!.Record.LineUp[0]!.Weapons);
        Assert.Equal(before, Told(his));
    }

    [Fact]
    public void What_somebody_else_chooses_is_seen_at_once_and_only_he_can_change_it()
    {
        using var visitor = new MenuUser();
        var shared = Open(visitor, mine: 1);
        var arena = Arenas.All[3];

        shared.Players[0].Weapon = (int)WeaponKind.Sword;
        shared.ArenaNumber = arena.Number;

        Assert.Contains(Weapon.Find((int)WeaponKind.Sword)!.Title, visitor.Words);
        Assert.Contains(ArenaChooser.NameOf(arena.Number), visitor.Words);
        Assert.Single(visitor.Buttons, "Weapon");
        Assert.Single(visitor.Buttons, "icon-brush");
        Assert.DoesNotContain("icon-next", visitor.Buttons);
        visitor.Click("Picture");
        Assert.Contains("Go", visitor.Buttons);
    }

    private static Shared Open(MenuUser visitor, int mine)
    {
        var shared = new Shared(mine) { SlotKinds = [0, 0, -1, -1] };
        visitor.Menu.SetUp.Open(
            new Door(-1, 2, Kit.Hue.Blue, static () => "TOGETHER", "icon-two", AnalyticsGameMode.TwoPlayers, static _ => { })
            {
                Choices = () => shared,
            }
        );
        visitor.World.Play(1);
        return shared;
    }

    private static string Told(MatchChoices choices) =>
        string.Join(
            ' ',
            choices
                .Players.Select(static player => $"{player.Kind} {player.Team} {player.Weapon} {player.Outfit}")
                .Append($"{choices.Mode} {choices.GameNumber} {choices.ArenaNumber} {choices.Rules}")
        );

    /// <summary>Two people, each of whom chooses for himself; the first also chooses the arena.</summary>
    private sealed class Shared(int mine) : MatchChoices
    {
        public override IEnumerable<Weapon> Weapons => base.Weapons.Take(12);

        public override IEnumerable<MatchRule> OpenRules => [];

        public override bool MayChooseArena => mine == 0;

        public override bool MayChange(int slot) => slot == mine;

        public override IReadOnlyList<int> KindsFor(int slot) => [0];
    }
}
