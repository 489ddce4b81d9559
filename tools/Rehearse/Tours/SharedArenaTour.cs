using System.Globalization;
using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Net;

namespace Brivo.Rehearse;

/// <summary>Lets bots fight on two devices in every arena that is made for it, and tells whether it is the same on both, and how it treats them.</summary>
public sealed class SharedArenaTour(int matches, int level, Connection connection, IReadOnlyList<ArenaPlan> arenas) : Tour
{
    private const float MostSeconds = 100,
        SecondsAfterEnd = 1;

    /// <summary>One more match in each arena has no end, and is for the pieces.</summary>
    private const float SecondsForPieces = 60;

    private readonly List<Visit>[] visits = [.. arenas.Select(static _ => new List<Visit>())];
    private readonly Watch[] watches = new Watch[arenas.Count];

    protected override int Count => arenas.Count * (matches + 1);

    /// <summary>
    /// How far pieces are apart, in units: for half of the time, for 95 % of it, and at most; the same for what the host leads.
    /// Then the seconds for which a danger was on one screen only, at most; and of all matches, how many ended, how many not the same on both,
    /// and in percent, how many the host has won and how many losers the arena has felled.
    /// </summary>
    public override IEnumerable<string> Table()
    {
        yield return $"{"", -18}{"pieces apart", 21}{"led apart", 21}{"one danger", 11}{"ended", 7}{"another end", 12}{"host wins", 10}{"felled by it", 13}{"seconds", 8}";
        for (var i = 0; i < arenas.Count; i++)
            yield return $"{arenas[i].Name, -18}{watches[i]}" + Row(visits[i]);
        yield return $"{"all", -71}" + Row([.. visits.SelectMany(static some => some)]);
        foreach (var watch in watches)
        foreach (var complaint in watch.Complaints.Distinct())
            yield return complaint;
    }

    protected override void Play(int match)
    {
        var (arena, round) = (match / (matches + 1), match % (matches + 1));
        if (round == matches)
        {
            watches[arena] = new Watch(Pair(arena, round), SecondsForPieces);
            return;
        }
        var visit = new Visit(Pair(arena, round));
        lock (visits)
            visits[arena].Add(visit);
    }

    private static string Row(List<Visit> some)
    {
        var ended = some.FindAll(static visit => visit.Winner >= 0);
        var host = 100f * ended.Count(static visit => visit.Winner == 0) / Math.Max(1, ended.Count);
        var felled = 100f * ended.Count(static visit => visit.ByArena) / Math.Max(1, ended.Count);
        return string.Create(
            CultureInfo.InvariantCulture,
            $"{ended.Count, 7}{some.Count(static visit => visit.EndsOtherwise), 12}{host, 10:0}{felled, 13:0}{some.Select(static visit => visit.Seconds).DefaultIfEmpty().Average(), 8:0.0}"
        );
    }

    private DevicePair Pair(int arena, int round)
    {
        var chance = new System.Random(round);
        var weapons = FighterChoice.Weapons;
        int[] given = [weapons[chance.Next(weapons.Count)].Number, weapons[chance.Next(weapons.Count)].Number, -1, -1];
        return new(
            here => new Script
            {
                Players = [level, level, -1, -1],
                Weapons = given,
                Seed = (ulong)round + 1,
                Arena = arenas[arena].Number,
                Networked = true,
                Here = here,
            },
            connection
        );
    }

    /// <summary>One fight, played to its end.</summary>
    private sealed class Visit
    {
        public Visit(DevicePair pair)
        {
            using var both = pair;
            var host = pair.Plays[0];
            Brawl(host).Fell.Add(loser => ByArena |= loser.Killer == null);
            for (double end = MostSeconds; pair.Time < end; )
            {
                pair.Step();
                if (pair.Plays.All(static play => play.Match.Result != null))
                    end = Math.Min(end, pair.Time + SecondsAfterEnd);
            }
            (Seconds, Winner) = (host.Decided ?? MostSeconds, host.Match.Result?.Winner ?? -1);
            EndsOtherwise = pair.EndsOtherwise;
        }

        public int Winner { get; }

        public float Seconds { get; }

        public bool EndsOtherwise { get; }

        /// <summary>No blow has killed the loser.</summary>
        public bool ByArena { get; private set; }
    }

    /// <summary>A fight without an end, in which all pieces are compared.</summary>
    private sealed class Watch
    {
        /// <summary>Seconds for which a danger may be on one screen only.</summary>
        private const float Moment = 0.1f;

        /// <summary>Units by which a piece may be off for 95 % of the time.</summary>
        private const float Near = 0.3f;

        private readonly List<float> apart = [],
            led = [];
        private readonly double longest;

        public Watch(DevicePair pair, float seconds)
        {
            using var both = pair;
            (Collider One, Collider Other, double Since)[] pieces = [];
            List<float>[] each = [];
            while (pair.Time < seconds)
            {
                pair.Step();
                if (pair.Plays[0].Phase != "fight")
                    continue;
                if (pair.Rests)
                {
                    for (var i = 0; i < pieces.Length; i++)
                        pieces[i].Since = pair.Time;
                    continue;
                }
                if (pieces.Length == 0)
                {
                    pieces = [.. pair.Pieces.Select(piece => (piece.One, piece.Other, pair.Time))];
                    each = [.. pieces.Select(static _ => new List<float>())];
                    for (var slot = 0; slot < 2; slot++)
                        pair.Plays[0].Fighter(slot)!.Health.Immortal = true;
                }
                var (most, mostLed) = (0f, 0f);
                for (var i = 0; i < pieces.Length; i++)
                {
                    var (one, other, since) = pieces[i];
                    if (one.Running == other.Running)
                        pieces[i].Since = pair.Time;
                    else if (one.Object.Layer == Layer.Lava && pair.Time - since > Math.Max(longest, Moment))
                    {
                        longest = pair.Time - since;
                        Complaints.Add(
                            string.Create(
                                CultureInfo.InvariantCulture,
                                $"{one.Object} of {one.Object.Parent} is on one screen only at {pair.Time:0}."
                            )
                        );
                    }
                    if (!one.Running || !other.Running)
                        continue;
                    var distance = Vector2.Distance(one.Bounds.Low, other.Bounds.Low);
                    each[i].Add(distance);
                    if (other.Object.Elsewhere)
                        mostLed = Math.Max(mostLed, distance);
                    else
                        most = Math.Max(most, distance);
                }
                apart.Add(most);
                led.Add(mostLed);
            }
            for (var i = 0; i < pieces.Length; i++)
                if (each[i].OrderDescending().ElementAtOrDefault(apart.Count / 20) is > Near and var off)
                    Complaints.Add(
                        string.Create(
                            CultureInfo.InvariantCulture,
                            $"{pieces[i].One.Object} of {pieces[i].One.Object.Parent} is {off:0.0} units off."
                        )
                    );
        }

        public List<string> Complaints { get; } = [];

        public override string ToString() =>
            Spread(apart) + Spread(led) + string.Create(CultureInfo.InvariantCulture, $"{longest, 11:0.00}");

        private static string Spread(List<float> figures)
        {
            var sorted = figures.Order().ToArray();
            return string.Create(
                CultureInfo.InvariantCulture,
                $"{sorted[sorted.Length / 2], 7:0.00}{sorted[(int)(0.95f * sorted.Length)], 7:0.00}{sorted[^1], 7:0.00}"
            );
        }
    }

    private static Brawl Brawl(Rehearsal play) => play.World.Find<Brawl>()!;
}
