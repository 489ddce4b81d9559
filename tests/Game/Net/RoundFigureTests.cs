using System.Text.Json;
using Brivo.Match;
using Brivo.Net;
using Brivo.Profile;
using Brivo.Services;
using Brivo.Tests.Game.Menus;
using Brivo.Weapons;

namespace Brivo.Tests.Game.Net;

public sealed class RoundFigureTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("brivo").FullName;

    public RoundFigureTests() => File.WriteAllText(Path.Combine(folder, ServiceSettings.FileName), """{ "adverts.unasked": true }""");

    [Fact]
    public void Five_rounds_with_adverts_that_hold_up_nothing_but_the_next_and_figures_of_each_player()
    {
        using var both = new TwoPlayers(folder);
        SlowAdverts[] adverts = [Watch(both.Host, "host"), Watch(both.Guest, "guest")];
        both.Meet();
        TwoPlayers.In(both.Host, static () => Rounds.Instance.Choices.Players[0].Weapon = (int)WeaponKind.Bow);
        both.Go();
        List<int> seen = [];
        for (var round = 1; round <= 5; round++)
        {
            both.Play(3);
            both.Fell(1);
            both.Play(5);
            if (round == 5)
                break;
            both.Click(both.Guest, NetTexts.NextRound);
            if (adverts[1].End is { } end)
            {
                seen.Add(round);
                // Longer than a lost device is waited for.
                both.Play(6);
                Assert.Equal(1, both.Host.World.Time.Scale);
                Assert.False(both.Reads(both.Host, NetTexts.OtherIsReady));
                adverts[1].Finish(both.Guest);
            }
            both.Play(0.2f);
            Assert.True(both.Reads(both.Host, NetTexts.OtherIsReady));
            both.Click(both.Host, NetTexts.NextRound);
            adverts[0].Finish(both.Host);
            both.Play(4);
        }
        both.Click(both.Guest, NetTexts.Enough);
        both.Play(2);
        Assert.Equal([2, 4], seen);
        Assert.NotNull(adverts[1].End);
        both.Click(both.Host, NetTexts.Home);
        both.Play(2);

        foreach (var (name, won) in (ReadOnlySpan<(string, string)>)[("host", "True"), ("guest", "False")])
        {
            var events = File.ReadLines(Path.Combine(folder, name)).Select(static line => JsonDocument.Parse(line).RootElement).ToList();
            Assert.Equal(Enumerable.Repeat(won, 5), Named(events, "round").Select(static round => Text(round, "won")));
            var match = Assert.Single(Named(events, "match"));
            Assert.Equal(
                ("Multiplayer", "Bow", "Player", "None"),
                (Text(match, "mode"), Text(match, "player1.weapon"), Text(match, "player2.kind"), Text(match, "player3.kind"))
            );
        }
    }

    [Fact]
    public void Whoever_is_left_during_the_advert_before_the_first_round_is_at_home_and_reads_why()
    {
        using var both = new TwoPlayers(folder);
        var advert = Watch(both.Host, "host");
        both.Host.World.Preferences.Set(StoreKey.NetworkMatches, 3);
        both.Meet();
        both.Click(both.Guest, "Go");
        both.Click(both.Host, "Go");
        both.Click(both.Guest, "icon-back");
        both.Play(1);
        Assert.NotNull(advert.End);
        advert.Finish(both.Host);
        both.Play(3);
        Assert.Equal("menu", TwoPlayers.SceneOf(both.Host));
        both.Click(both.Host, NetTexts.Home);
        Assert.True(both.CanPress(both.Host, Texts.TwoPlayers));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    private static IEnumerable<JsonElement> Named(IEnumerable<JsonElement> events, string name) =>
        events.Where(line => Text(line, "event") == name);

    private static string Text(JsonElement line, string name) => line.GetProperty(name).GetString()!;

    private SlowAdverts Watch(MenuUser player, string name) =>
        TwoPlayers.In(
            player,
            () =>
            {
                var (services, adverts) = (GameServices.Instance, new SlowAdverts());
                services.Adverts.Provider = adverts;
                services.TellFigures(new GameAnalytics(new(Path.Combine(folder, name), player.World.Log, static () => true)));
                return adverts;
            }
        );

    /// <summary>They last until they are ended by hand.</summary>
    private sealed class SlowAdverts : IAdvertProvider
    {
        public bool TellsOthers => false;

        public Action<AdvertEnd>? End { get; private set; }

        public void Load(Action<bool> done) => done(true);

        public void Show(int weapon, Action<AdvertEnd> done) => End = done;

        public void Finish(MenuUser player)
        {
            var end = End;
            End = null;
            TwoPlayers.In(player, () => end?.Invoke(AdvertEnd.Watched));
        }
    }
}
