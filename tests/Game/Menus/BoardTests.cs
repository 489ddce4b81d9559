using Brivo.Fighters;
using Brivo.Kit;
using Brivo.Match;
using Brivo.Menus;
using Brivo.Profile;
using Brivo.Services;
using Brivo.Sound;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Menus;

public class BoardTests
{
    [Fact]
    public void A_look_is_bought_once_worn_at_once_and_kept()
    {
        var folder = Directory.CreateTempSubdirectory("brivo").FullName;
        var look = Look.All.First(static one => one.Number > Unlockables.FirstLooks);
        var price = Price.OfLook(look.Number).Coins;
        using (var visitor = new MenuUser(folder, static own => own.Gain(1000)))
        {
            visitor.Click("2 PLAYERS");
            visitor.Click("icon-brush");
            Choose(visitor, look.Title);
            Assert.Equal((look.Number, 1000 - price), (visitor.Game.Choices.Players[0].Outfit.LookNumber, visitor.Game.Coins));
            visitor.World.Play(0.1f);
            Choose(visitor, look.Title);
            Assert.Equal(1000 - price, visitor.Game.Coins);
        }
        using (var visitor = new MenuUser(folder))
            Assert.Equal(
                (look.Number, 1000 - price, true),
                (visitor.Game.Choices.Players[0].Outfit.LookNumber, visitor.Game.Coins, visitor.Menu.Unlocks.Looks[look.Number - 1])
            );
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData(0, 10_000, false)]
    [InlineData(100, 0, false)]
    [InlineData(100, 10_000, true)]
    public void A_weapon_asks_for_a_level_and_for_coins(int level, int coins, bool bought)
    {
        var weapon = Weapon
            .All.Where(static one => !Price.OfWeapon(one.Number).ForAdvert)
            .MaxBy(static one => Price.OfWeapon(one.Number).Coins)!;
        using var visitor = new MenuUser(before: own => (own.Experience, own.Coins) = (PlayerLevel.StartOf(level), coins));
        visitor.Click("2 PLAYERS");
        visitor.Click("Weapon");
        Choose(visitor, weapon.Title);
        Assert.Equal(
            (bought, bought ? weapon.Number : 0),
            (visitor.Menu.Unlocks.Weapons[weapon.Number - 1], visitor.Game.Choices.Players[0].Weapon)
        );
        visitor.World.Play(0.02f);
        Assert.Equal(!bought, visitor.World.Sounds.Record.Any(static sound => sound.Clip == CommonSounds.Wrong));
    }

    [Theory, InlineData("1 PLAYER", true), InlineData("2 PLAYERS", false)]
    public void The_board_names_every_weapon_and_what_letting_go_or_its_button_does_with_it(string door, bool byButton)
    {
        using var visitor = new MenuUser(before: static own => own.WantsButtons.Value = true);
        visitor.Game.Choices.Players[0].Weapon = (int)WeaponKind.Sword;
        visitor.Click(door);
        visitor.Click("Weapon");
        Assert.All(Weapon.All, weapon => Assert.Contains(weapon.Title, visitor.Words));
        Assert.All(Weapon.All, static weapon => Assert.NotEmpty(weapon.Trick));
        Assert.Contains(Texts.LetGo(Weapon.Find((int)WeaponKind.Sword)!.Trick, byButton), visitor.Words);
        visitor.Game.Experience = PlayerLevel.StartOf(20);
        var offered = Weapon.All.First(static weapon => Offer.CanBeWatchedFor(Price.OfWeapon(weapon.Number)));
        visitor.World.FindAll<Button>().First(button => button.Object.Name == offered.Title).Click();
        visitor.World.Play(0.1f);
        Assert.Contains(Texts.LetGo(offered.Trick, byButton), visitor.Words);
    }

    [Fact]
    public void A_finger_that_rests_on_a_weapon_reads_what_it_does_and_buys_nothing()
    {
        var weapon = Weapon.Find((int)WeaponKind.Hammer)!;
        using var visitor = new MenuUser(before: own =>
        {
            (own.Experience, own.Coins) = (PlayerLevel.StartOf(40), 10_000);
            foreach (var other in Weapon.All)
                own.Unlocks.Weapons[other.Number - 1] = other.Number == (int)WeaponKind.Sword;
        });
        visitor.Click("2 PLAYERS");
        visitor.Click("Weapon");
        visitor.World.Input.PutDown(1, visitor.Find(weapon.Title));
        visitor.World.Play(0.6f);
        Assert.Contains(Texts.LetGo(weapon.Trick), visitor.Words);
        visitor.World.Input.Lift(1);
        visitor.World.Play(0.1f);
        Assert.Equal((false, 0), (visitor.Menu.Unlocks.Weapons[weapon.Number - 1], visitor.Game.Choices.Players[0].Weapon));
        visitor.Click(weapon.Title);
        Assert.Equal((true, weapon.Number), (visitor.Menu.Unlocks.Weapons[weapon.Number - 1], visitor.Game.Choices.Players[0].Weapon));
    }

    /// <summary>Also where that is none, or drawn.</summary>
    [Fact]
    public void What_is_chosen_is_marked()
    {
        using var visitor = new MenuUser();
        visitor.Click("2 PLAYERS");
        visitor.Click("Weapon");
        Assert.All([Texts.RandomWeapon, Weapon.Find((int)WeaponKind.Sword)!.Title, Texts.RandomWeapon], IsMarkedOnceChosen);
        visitor.Click("LOOK");
        Assert.All([Texts.NoLook, Look.All[0].Title, Texts.NoLook], IsMarkedOnceChosen);

        void IsMarkedOnceChosen(string title)
        {
            Choose(visitor, title);
            visitor.World.Play(0.1f);
            var cards = visitor.Menu.EquipmentBoard.Object.GetAllBelow<Grid>().Single().Object.Children;
            Assert.Equal(title, cards.Single(static card => card is { Active: true } && card.Need<Slab>().Hue == Hue.Green).Name);
        }
    }

    [Theory, InlineData(0), InlineData(1)]
    public void What_the_other_one_holds_behind_the_board_doesnt_hang_out_below(int dressed)
    {
        using var visitor = new MenuUser();
        visitor.Game.Choices.Players[1 - dressed].Weapon = (int)WeaponKind.Scythe;
        visitor.Click("2 PLAYERS");
        visitor.Click("icon-brush", dressed);
        var (board, camera) = (Place.On(visitor.Menu.EquipmentBoard.Object.Find("Panel")!), visitor.World.Stage.Camera!);
        var scythe = visitor.World.FindAll<HeldWeapon>().Single(weapon => weapon.Owner.Team == 1 - dressed);
        var lowest = scythe.Object.GetAllBelow<Collider>().Min(static shape => shape.Bounds.Low.Y);
        Assert.True(camera.ToScreen(new(0, lowest)).Y > board.Bounds.Low.Y * visitor.World.Pages.Scale);
    }

    [Fact]
    public void The_board_has_its_size_again_after_the_window_was_turned()
    {
        using var visitor = new MenuUser();
        visitor.Click("2 PLAYERS");
        visitor.Click("Weapon");
        var panel = visitor.Menu.EquipmentBoard.Object.Find("Panel")!;
        var (wide, before) = (visitor.World.Input.Screen, Place.On(panel));
        visitor.World.Input.Screen = new(wide.Y, wide.X);
        visitor.World.Play(0.1f);
        Assert.True(Place.On(panel).Right.X > 1.2f);
        visitor.World.Input.Screen = wide;
        visitor.World.Play(0.1f);
        Assert.Equal(before, Place.On(panel));
    }

    [Fact]
    public void A_colour_goes_on_the_chosen_limb_or_on_all()
    {
        using var visitor = new MenuUser();
        visitor.Click("2 PLAYERS");
        visitor.Click("icon-brush");
        visitor.Click("COLOURS");
        visitor.Click("Colour 2");
        Assert.Equal("22222222222", visitor.Game.Choices.Players[0].Outfit.Colours);
        Assert.Equal(["Colour 2"], Marked());
        visitor.Click("Part 1");
        visitor.Click("Colour 5");
        Assert.Equal("25222222222", visitor.Game.Choices.Players[0].Outfit.Colours);
        Assert.Equal(["Part 1", "Colour 5"], Marked());
        visitor.Click("Part 1");
        Assert.Empty(Marked());

        string[] Marked() =>
            [.. visitor.World.FindAll<PartFace>().Where(static face => face.Chosen).Select(static face => face.Object.Name)];
    }

    [Fact]
    public void A_rim_that_is_chosen_stays_on_the_fighter_after_his_hop()
    {
        using var visitor = new MenuUser();
        visitor.Click("2 PLAYERS");
        visitor.Click("icon-brush");
        visitor.Click("COLOURS");
        foreach (var (rim, colour) in new[] { (Texts.WhiteRim, Color.White), (Texts.TeamRim, TeamColour.Bright[0]) })
        {
            visitor.Click(rim);
            var fighter = visitor.World.FindAll<Fighter>().Single(static one => one.Team == 0);
            Assert.All(fighter.Object.GetAllBelow<FighterRim>(), edge => Assert.Equal(colour, edge.Object.Need<Sprite>().Tint));
        }
    }

    [Fact]
    public void A_random_weapon_shows_only_what_can_come()
    {
        int[] drawn = [(int)WeaponKind.Sword, (int)WeaponKind.Bow];
        using var visitor = new MenuUser(before: own =>
        {
            foreach (var weapon in Weapon.All)
                own.Unlocks.Weapons[weapon.Number - 1] = drawn.Contains(weapon.Number);
        });
        visitor.Click("2 PLAYERS");
        for (var round = 0; round < 3; round++)
        {
            Assert.Equal(drawn.Order(), Enumerable.Range(0, 2).Select(visitor.Menu.Scenery.DrawnFor).Order());
            visitor.World.Play(4);
        }
    }

    [Fact]
    public void A_list_opens_with_what_is_chosen_in_sight_whatever_was_seen_before()
    {
        using var visitor = new MenuUser();
        var look = Look.All.Last();
        visitor.Game.Choices.Players[0].Outfit = visitor.Game.Choices.Players[0].Outfit with { LookNumber = look.Number };
        visitor.Click("2 PLAYERS");
        visitor.Click("icon-brush");
        Assert.Contains(look.Title, visitor.Buttons);
        visitor.Click("icon-close");
        visitor.Click("icon-brush", 1);
        Assert.Contains(Texts.NoLook, visitor.Buttons);
    }

    [Theory]
    [InlineData("WATCH", true, 300)]
    [InlineData("WATCH", true, 0)]
    [InlineData("Price", true, 300)]
    [InlineData("icon-close", false, 300)]
    [InlineData("", true, 300)]
    public void Some_looks_can_be_had_for_an_advert_and_for_coins_where_there_are_none(string way, bool his, int coins)
    {
        var look = Look.All.First(static one => Price.OfLook(one.Number).ForAdvert);
        var folder = Directory.CreateTempSubdirectory("brivo").FullName;
        File.WriteAllText(Path.Combine(folder, ServiceSettings.FileName), $$"""{ "adverts": {{(way == "" ? "false" : "true")}} }""");
        using (var visitor = new MenuUser(folder, own => own.Gain(coins)))
        {
            visitor.Click("2 PLAYERS");
            visitor.Click("icon-brush");
            Choose(visitor, look.Title);
            visitor.World.Play(1);
            if (way != "")
            {
                // What he can't pay looks like it.
                var price = visitor.Menu.EquipmentBoard.Object.GetAllBelow<Button>().Single(static button => button.Object.Name == "Price");
                Assert.Equal(coins == 0, price.State == ControlState.Closed);
                visitor.Click(way);
            }
            visitor.World.Play(11);
            var paid = way is "Price" or "" ? Price.OfLook(look.Number).Coins : 0;
            Assert.Equal((his, coins - paid), (visitor.Menu.Unlocks.Looks[look.Number - 1], visitor.Game.Coins));
            Assert.Equal(his ? look.Number : Look.None, visitor.Game.Choices.Players[0].Outfit.LookNumber);
        }
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void An_advert_brings_coins_without_leaving_the_board()
    {
        using var visitor = new MenuUser();
        visitor.Click("1 PLAYER");
        visitor.Click("Weapon");
        for (var adverts = 0; adverts < 5; adverts++)
        {
            visitor.Click($"+{TimedReward.RepeatedCoins}");
            visitor.World.Play(10);
        }
        Assert.Equal(5 * TimedReward.RepeatedCoins, visitor.Game.Coins);
        Assert.Contains(Texts.RandomWeapon, visitor.Buttons);
        Assert.DoesNotContain($"+{TimedReward.RepeatedCoins}", visitor.Buttons);
    }

    /// <summary>Also what the board would first have to be scrolled to.</summary>
    private static void Choose(MenuUser visitor, string title) =>
        visitor.Menu.EquipmentBoard.Object.GetAllBelow<Button>().First(button => button.Object.Name == title).Clicked.Tell();
}
