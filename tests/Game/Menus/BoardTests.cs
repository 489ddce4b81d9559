using Brivo.Fighter;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Menus;

public class BoardTests
{
    [Fact]
    public void A_look_is_bought_once_worn_at_once_and_kept()
    {
        var folder = Directory.CreateTempSubdirectory("brivo").FullName;
        var look = Look.All.First(static one => one.Number > Price.FirstLooks);
        var price = Price.OfLook(look.Number).Coins;
        using (var visitor = new Visitor(folder, static own => own.Gain(1000)))
        {
            visitor.Click("2 PLAYERS");
            visitor.Click("icon-brush");
            visitor.Menu.Board.Object.GetAllBelow<Button>().First(button => button.Object.Name == look.Title).Clicked.Tell();
            Assert.Equal((look.Number, 1000 - price), (visitor.Game.Accessories[0], visitor.Game.coins));
            visitor.World.Play(0.1f);
            visitor.Menu.Board.Object.GetAllBelow<Button>().First(button => button.Object.Name == look.Title).Clicked.Tell();
            Assert.Equal(1000 - price, visitor.Game.coins);
        }
        using (var visitor = new Visitor(folder))
            Assert.Equal((look.Number, 1000 - price, true), (visitor.Game.Accessories[0], visitor.Game.coins, visitor.Menu.unlocks.skin[look.Number - 1]));
        Directory.Delete(folder, recursive: true);
    }

    [Theory]
    [InlineData(0, 10_000, false)]
    [InlineData(100, 0, false)]
    [InlineData(100, 10_000, true)]
    public void A_weapon_asks_for_a_level_and_for_coins(int level, int coins, bool bought)
    {
        var weapon = Weapon.All.MaxBy(static one => Price.OfWeapon(one.Number).Coins)!;
        using var visitor = new Visitor(before: own => (own.exp, own.coins) = (PlayerLevel.StartOf(level), coins));
        visitor.Click("2 PLAYERS");
        visitor.Click("Weapon");
        visitor.Menu.Board.Object.GetAllBelow<Button>().First(button => button.Object.Name == weapon.Title).Clicked.Tell();
        Assert.Equal((bought, bought ? weapon.Number : 0), (visitor.Menu.unlocks.weapon[weapon.Number - 1], visitor.Game.Weapons[0]));
    }

    [Fact]
    public void A_colour_goes_on_the_chosen_limb_or_on_all()
    {
        using var visitor = new Visitor();
        visitor.Click("2 PLAYERS");
        visitor.Click("icon-brush");
        visitor.Click("COLOURS");
        visitor.Click("Colour 2");
        Assert.Equal("22222222222", visitor.Game.Colours[0]);
        visitor.Click("Part 1");
        visitor.Click("Colour 5");
        Assert.Equal("25222222222", visitor.Game.Colours[0]);
    }

    /// <summary>Somebody who wins every second round against a medium bot, and buys what he can.</summary>
    [Fact]
    public void There_is_something_new_in_the_first_minutes_and_something_to_wish_for_after_ten_hours()
    {
        var (coins, experience, random) = (0, 0, new Random(1));
        var wishes = Weapon.All.Select(static weapon => Price.OfWeapon(weapon.Number)).Concat(Look.All.Select(static look => Price.OfLook(look.Number)))
            .Where(static price => price.Coins > 0).OrderBy(static price => price.Coins).ToList();
        List<int> bought = [];
        var match = new MatchRecord { Game = GamePlan.All[0], Mode = 1, LineUp = [new() { Kind = 0 }, new() { Kind = 2, Team = 1 }, null, null] };
        for (var round = 1; round <= 800; round++)
        {
            var gains = Payment.Of(match, round % 2, random);
            (coins, experience) = (coins + gains.Coins, experience + gains.Experience);
            while (wishes.FirstOrDefault(price => price.Coins <= coins && price.Level <= PlayerLevel.Of(experience)) is { } price)
            {
                coins -= price.Coins;
                wishes.Remove(price);
                bought.Add(round);
            }
        }
        Assert.InRange(bought[0], 3, 12);
        Assert.InRange(bought.Count(static round => round <= 80), 4, 20);
        Assert.NotEmpty(wishes);
    }
}
