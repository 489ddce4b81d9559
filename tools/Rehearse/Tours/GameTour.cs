using System.Globalization;
using Brivo.Games;
using Brivo.Match;

namespace Brivo.Rehearse;

/// <summary>Plays games many times: bots among themselves, and where somebody new can play, him against each level of bots.</summary>
public sealed class GameTour(int matches, int players, IReadOnlyList<GamePlan> games) : Tour
{
    /// <summary>Seconds after which a match counts as endless.</summary>
    private const float MostSeconds = 240;

    /// <summary>Whoever gets no farther than this stands still.</summary>
    private const float Room = 1.5f;

    private readonly List<(bool Ended, float Seconds, float Still)>[] among =
    [
        .. games.Select(static _ => new List<(bool, float, float)>()),
    ];
    private readonly int[,] lost = new int[games.Count, 4];

    /// <summary>A game in which somebody new knows what to do.</summary>
    public static bool Teaches(GamePlan game) => game is MiniGame and not DoubleTroubleGame;

    protected override int Count => games.Count * matches;

    /// <summary>Of matches among bots how many ended, their seconds, and the longest time in which nobody went anywhere; and how often somebody new loses to each level, in percent.</summary>
    public override IEnumerable<string> Table()
    {
        yield return $"{"", -20}{"ended", 8}{"seconds", 9}{"longest", 9}{"still", 7}{"lost to 1", 12}{"2", 6}{"3", 6}";
        for (var game = 0; game < games.Count; game++)
        {
            var seen = among[game];
            yield return string.Create(
                CultureInfo.InvariantCulture,
                $"{games[game].Name, -20}{seen.Count(static one => one.Ended), 8}{seen.Average(static one => one.Seconds), 9:0.0}{seen.Max(static one => one.Seconds), 9:0.0}{seen.Max(static one => one.Still), 7:0.0}"
            )
                + (
                    Teaches(games[game])
                        ? string.Create(
                            CultureInfo.InvariantCulture,
                            $"{Percent(game, 1), 12:0}{Percent(game, 2), 6:0}{Percent(game, 3), 6:0}"
                        )
                        : ""
                );
        }
    }

    /// <summary>How often somebody new has lost to a level, in percent.</summary>
    private float Percent(int game, int level) => 100f * lost[game, level] / matches;

    protected override void Play(int match)
    {
        var (game, seed) = (match / matches, (ulong)(match % matches) + 1);
        // Some games are for two, however many are asked for.
        var most = games[game] is MiniGame ? 2 : players;
        var (winner, seconds, still) = Play(
            games[game],
            [.. Enumerable.Range(0, 4).Select(slot => slot < most ? 1 + (int)(seed + (ulong)slot) % 3 : -1)],
            seed
        );
        lock (among)
            among[game].Add((winner != null, seconds, still));
        for (var level = 1; level <= 3 && Teaches(games[game]); level++)
            if (IsLost(games[game], level, seed))
                Interlocked.Increment(ref lost[game, level]);
    }

    /// <summary>Somebody new loses a match to a bot.</summary>
    public static bool IsLost(GamePlan game, int level, ulong seed) => Play(game, [0, level, -1, -1], seed).Winner == 1;

    private static (int? Winner, float Seconds, float Still) Play(GamePlan game, int[] players, ulong seed)
    {
        using var play = new Rehearsal(
            new Script
            {
                Game = game,
                Players = players,
                Teams = [0, 1, 2, 3],
                Seed = seed,
            }
        );
        var (places, since, still) = (new Vector2[players.Length], 0f, 0f);
        play.PlayOut(MostSeconds, players[0] == 0 ? Beginner.Of(play, seed) : null, Look);
        return (play.Decided == null ? null : play.Match.WinningTeam, play.Time, still);

        void Look()
        {
            for (var slot = 0; slot < players.Length; slot++)
                if (play.Fighter(slot) is { } fighter && Vector2.Distance(fighter.Chest.Position, places[slot]) > Room)
                    (places[slot], since) = (fighter.Chest.Position, play.Time);
            still = Math.Max(still, play.Time - since);
        }
    }
}
