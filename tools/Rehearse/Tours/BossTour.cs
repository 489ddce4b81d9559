using System.Globalization;
using Brivo.Games;
using Brivo.Match;

namespace Brivo.Rehearse;

/// <summary>Fights the bosses of some series again and again with the usual line-up, and tells how many are beaten.</summary>
public sealed class BossTour(int matches, IReadOnlyList<BossSeries> series) : Tour
{
    private const float MostSeconds = 150;

    private static readonly string[] Players = ["idle", "newcomer", "cpu3"];

    private readonly int[,] won = new int[series.Count, 3];

    protected override int Count => series.Count * Players.Length * matches;

    /// <summary>In percent of all fights, by who is at the stick: nobody, somebody new, or the strongest bot.</summary>
    public override IEnumerable<string> Table()
    {
        yield return $"{"series", -8}{string.Concat(Players.Select(static player => player.PadLeft(10)))}";
        for (var place = 0; place < series.Count; place++)
            yield return $"{NumberOf(place) + 1, -8}{string.Concat(Enumerable.Range(0, 3).Select(player => (100 * won[place, player] / matches).ToString(CultureInfo.InvariantCulture).PadLeft(10)))}";
    }

    protected override void Play(int match)
    {
        var (place, player, round) = (match / matches / Players.Length, match / matches % Players.Length, match % matches);
        if (Fight(BossSeries.FightCount * NumberOf(place) + round % BossSeries.FightCount, Players[player], round))
            Interlocked.Increment(ref won[place, player]);
    }

    private int NumberOf(int place) => Array.IndexOf(BossFights.Series, series[place]);

    private static bool Fight(int boss, string player, int round)
    {
        using var play = new Rehearsal(
            new Script
            {
                Game = GamePlan.The<Bosses>(),
                Boss = boss,
                Weapons = [0, 0, -1, -1],
                Seed = (ulong)round + 1,
            },
            choices => choices.Players[0].Kind = player == "cpu3" ? 3 : 0
        );
        play.PlayOut(MostSeconds, player == "newcomer" ? new Newcomer(play, new((ulong)round + 1)).Step : null);
        return play.Decided != null && play.Match.WinningTeam == 0;
    }
}
