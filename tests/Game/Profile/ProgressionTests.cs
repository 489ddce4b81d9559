using Brivo.Fighters;
using Brivo.Games;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Tests.Game.Menus;
using Brivo.Weapons;
using Xunit.Abstractions;

namespace Brivo.Tests.Game.Profile;

/// <summary>Somebody plays who wins a little more than he loses, watches no adverts, and buys whatever he can.</summary>
public sealed class ProgressionTests(ITestOutputHelper output)
{
    /// <summary>Seconds from one round to the next, as bots and newcomers take them.</summary>
    private const int Duel = 32,
        BossFight = 40,
        Run = 85,
        Shopping = 20;

    private readonly List<(int Second, string Text)> diary = [];
    private readonly List<(int Second, string Thing)> bought = [];
    private readonly Random random = new(4);
    private int second,
        earned;

    [Fact]
    public void The_first_hour_brings_something_new_every_few_minutes_and_ten_hours_leave_wishes()
    {
        using var player = new MenuUser();
        var own = player.Game;
        Tell($"claims the daily prize: {player.Menu.Prizes.Claim()!.Coins} coins");
        for (var round = 0; second < 36_000; round++)
        {
            var (level, before) = (own.Level, own.Coins);
            var what = Play(own, round);
            earned += own.Coins - before;
            if (second < 3600 && own.Level > level)
                Tell($"reaches level {own.Level}{Opened(own.Level)} after {what}, with {own.Coins} coins");
            GoShopping(player);
        }
        foreach (var (at, text) in diary.Where(static entry => entry.Second < 3600))
            output.WriteLine($"{at / 60:00}:{at % 60:00}  {text}");
        output.WriteLine(
            $"In ten hours: {earned} coins earned, {bought.Count} things bought, level {own.Level}, {Wishes(own).Count()} wishes left."
        );

        var hour = bought.Where(static one => one.Second < 3600).Select(static one => one.Second).Prepend(0).ToList();
        Assert.InRange(hour[1], 0, 300);
        Assert.InRange(hour.Count, 9, 20);
        Assert.All(hour.Zip(hour.Skip(1)), static pause => Assert.InRange(pause.Second - pause.First, 0, 720));
        Assert.InRange(Wishes(own).Count(), 10, 60);
    }

    /// <summary>Duels; once they are open, also bosses and survival in turn.</summary>
    private string Play(LocalProfile own, int round)
    {
        var game = (round % 6) switch
        {
            2 or 3 when own.Level >= GamePlan.The<Bosses>().Doors[0].Level => (GamePlan)GamePlan.The<Bosses>(),
            5 when own.Level >= GamePlan.The<DuskSurvival>().Doors[0].Level => GamePlan.The<DuskSurvival>(),
            _ => GamePlan.The<Duel>(),
        };
        game.Doors[0].LineUp(own.Choices);
        own.Choices.Mode = game.Doors[0].Mode;
        // After a few levels the easy bot bores him.
        own.Choices.Players[1].Kind =
            own.Choices.Mode == Modes.Survival ? -1
            : own.Level < 3 || own.Choices.Mode == Modes.Boss ? 1
            : 2;
        var match = game.Prepare(own.Choices);
        var won = random.Chance(0.6f);
        if (game is DuskSurvival)
        {
            second += Run;
            own.Earn(Survival.Worth(random.Range(8, 26), Payment.Of(match, -1, random)));
            return "a run in survival";
        }
        second += game is Bosses ? BossFight : Duel;
        var winner =
            won ? 0
            : game is Bosses ? Bosses.BossSlot
            : 1;
        game.Settle(new(match, winner, Payment.Of(match, winner, random)), own);
        return game is Bosses ? "a boss fight" : "a duel";
    }

    private void GoShopping(MenuUser player)
    {
        while (
            Wishes(player.Game).FirstOrDefault(wish => wish.Price.Coins <= player.Game.Coins && wish.Price.Level <= player.Game.Level)
                is { Name: not null } wish
        )
        {
            Assert.True(player.Menu.Acquire(wish.Owned, wish.Index, wish.Price));
            second += Shopping;
            bought.Add((second, wish.Name));
            Tell($"buys {wish.Name} for {wish.Price.Coins}");
        }
    }

    /// <summary>What he hasn't got yet, the cheapest first.</summary>
    private static IEnumerable<(string Name, Flags Owned, int Index, Price Price)> Wishes(LocalProfile own) =>
        Weapon
            .All.Select(weapon => ($"the weapon {weapon.Title}", own.Unlocks.Weapons, weapon.Number - 1, Price.OfWeapon(weapon.Number)))
            .Concat(Look.All.Select(look => ($"the look {look.Title}", own.Unlocks.Looks, look.Number - 1, Price.OfLook(look.Number))))
            .Where(static wish => !wish.Item2[wish.Item3])
            .OrderBy(static wish => wish.Item4.Coins);

    private static string Opened(int level) =>
        GamePlan.All.SelectMany(static game => game.Doors).FirstOrDefault(door => door.Level == level) is { } door
            ? $" ({door.Title} opens)"
            : "";

    private void Tell(string text) => diary.Add((second, text));
}
