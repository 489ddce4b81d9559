using Brivo.Games;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Services;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Services;

public sealed class OutsideTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("brivo").FullName;

    [Theory]
    [InlineData(
        """{ "adverts.unasked": "yes", "adverts.seconds": 1.5, "twoHands": false, "address.store": "file:///etc", "address.version": "https://example.com/version" }""",
        false
    )]
    [InlineData(
        """{ "address.store": "https://example.com/\ud800", "twoHands": false, "address.version": "https://example.com/version" }""",
        false
    )]
    [InlineData("""{ "twoHands": """, true)]
    public void What_is_damaged_in_the_settings_is_as_usual(string text, bool twoHands)
    {
        File.WriteAllText(Path.Combine(folder, ServiceSettings.FileName), text);
        var settings = new ServiceSettings(folder, new());
        Assert.Equal(
            (true, false, 0, twoHands),
            (settings.Adverts, settings.UnaskedAdverts, settings.AdvertInterval, settings.OffersButtons)
        );
        Assert.Equal((null, twoHands), (settings.StoreAddress, settings.VersionAddress == null));
    }

    [Fact]
    public void Every_day_brings_a_prize_and_a_clock_put_back_none()
    {
        using var world = BrivoGame.Create(folder: folder);
        using var visit = world.Enter();
        LocalProfile.Instance.Unlocks.Weapons[(int)WeaponKind.Claws - 1] = true;
        var today = new DateTime(2030, 5, 1);
        var prizes = new DailyPrizes(LocalProfile.Instance) { Now = () => today };
        List<int> coins = [];
        for (var day = 0; day < 8; day++)
        {
            coins.Add(prizes.Claim()!.Coins);
            Assert.Null(prizes.Claim());
            today = today.AddDays(-1);
            Assert.Null(prizes.Claim());
            today = today.AddDays(3);
        }
        Assert.Equal([25, 40, 60], coins[..3]);
        Assert.Equal([120, 250, 25], [coins[4], .. coins[6..]]);
        Assert.Equal(coins.Sum(), LocalProfile.Instance.Coins);
    }

    [Fact]
    public void A_clock_put_far_ahead_and_back_brings_the_prize_of_each_day_once()
    {
        using var world = BrivoGame.Create();
        using var visit = world.Enter();
        var (today, claimed) = (new DateTime(2030, 5, 1), 0);
        var prizes = new DailyPrizes(LocalProfile.Instance) { Now = () => today };
        foreach (var ahead in (int[])[0, 8, 0, 8, 0, 9, 0, 8, 0, 9, 0])
        {
            today = new DateTime(2030, 5, 1).AddDays(ahead);
            claimed += prizes.Claim() == null ? 0 : 1;
        }
        Assert.Equal(3, claimed);
        today = new DateTime(2030, 5, 2);
        Assert.NotNull(prizes.Claim());
    }

    [Theory]
    [InlineData(null, false)]
    [InlineData(false, false)]
    [InlineData(true, true)]
    public void How_the_game_is_played_is_written_down_only_for_who_agrees(bool? agrees, bool written)
    {
        File.WriteAllText(Path.Combine(folder, ServiceSettings.FileName), """{ "figures": true }""");
        using (var world = BrivoGame.Create(folder: folder))
        {
            using var visit = world.Enter();
            GameServices.Instance.Agreed = agrees;
            var told = GameServices.Instance.Analytics;
            told.SetGameMode(AnalyticsGameMode.TwoPlayers);
            told.RoundStarted();
            told.RoundEnded(humanPresent: true, humanWon: false);
        }
        var file = Path.Combine(folder, "figures.jsonl");
        Assert.Equal(written, File.Exists(file));
        if (written)
            Assert.Equal(
                ["round", "session", "adverts", "match", "settings"],
                File.ReadLines(file)
                    .Select(static line => System.Text.Json.JsonDocument.Parse(line).RootElement.GetProperty("event").GetString())
            );
    }

    [Fact]
    public void Whoever_ends_the_program_in_a_match_leaves_the_figures_of_that_match()
    {
        File.WriteAllText(Path.Combine(folder, ServiceSettings.FileName), """{ "figures": true }""");
        using (var world = BrivoGame.Create(folder: folder))
        {
            using var visit = world.Enter();
            GameServices.Instance.Agreed = true;
            LocalProfile.Instance.Choices.Players[0].Weapon = (int)WeaponKind.Bow;
            MatchScene.Open(GamePlan.The<CostumeDuel>().Prepare(LocalProfile.Instance.CostumeChoices));
            world.Play(1);
        }
        Assert.Contains(
            File.ReadLines(Path.Combine(folder, "figures.jsonl")),
            static line => line.Contains("\"player1.weapon\":\"Sword\"")
        );
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);
}
