using System.Globalization;
using Brivo.Arena;
using Brivo.Weapons;

namespace Brivo.Rehearse;

/// <summary>Lets bots fight with equal weapons, each on a device of its own, and tells how far the two screens are apart.</summary>
/// <param name="rival">What the other one fights with, the host and the client in turn; none: the same.</param>
public sealed class DeviceTour(
    int matches,
    int level,
    Connection connection,
    IReadOnlyList<Weapon> weapons,
    Weapon? rival,
    IReadOnlyList<ArenaPlan> arenas
) : Tour
{
    private const float MostSeconds = 60,
        SecondsAfterEnd = 1;

    private static readonly (string Head, Func<List<Bout>, string> Tell)[] Columns =
    [
        ("late, ms", static some => Spread(some.SelectMany(static bout => bout.Late), "0")),
        ("off, units", static some => Spread(some.SelectMany(static bout => bout.Off), "0.00")),
        (
            "far hits, %",
            static some =>
                Share(
                    some.Sum(static bout => bout.Suffered.Sum(static one => one.Hits.Far)),
                    some.Sum(static bout => bout.Suffered.Sum(static one => one.Hits.All))
                )
        ),
        (
            "empty, %",
            static some =>
                Share(
                    some.Sum(static bout => bout.Suffered.Sum(static one => one.Seen.Empty)),
                    some.Sum(static bout => bout.Suffered.Sum(static one => one.Seen.All))
                )
        ),
        ("thrown at", static some => Spread(some.SelectMany(static bout => bout.Suffered).SelectMany(static one => one.Throws), "0.0")),
        ("on one device", static some => Spread(some.SelectMany(static bout => bout.Alone).SelectMany(static one => one.Throws), "0.0")),
        ("fastest", static some => Fastest(some.SelectMany(static bout => bout.Suffered), 0)),
        ("on one device", static some => Fastest(some.SelectMany(static bout => bout.Alone), 0)),
        ("after the end", static some => Fastest(some.SelectMany(static bout => bout.Suffered), 1)),
        ("on one device", static some => Fastest(some.SelectMany(static bout => bout.Alone), 1)),
        ("shots seen, %", static some => Share(some.Sum(static bout => bout.Shots.Copied), some.Sum(static bout => bout.Shots.Own))),
        ("blows dropped", static some => $"{some.Sum(static bout => bout.Blows.Dropped)} of {some.Sum(static bout => bout.Blows.Struck)}"),
        ("kB a second", static some => Figure(some.Average(static bout => bout.Bytes) / 1000, "0.0")),
        ("host wins, %", static some => Share(some.Count(static bout => bout.Winner == 0), some.Count(static bout => bout.Winner >= 0))),
        (
            "on one device",
            static some => Share(some.Count(static bout => bout.WinnerAlone == 0), some.Count(static bout => bout.WinnerAlone >= 0))
        ),
        ("won, %", static some => Figure(100 * some.Average(static bout => bout.Won(bout.Winner)), "0")),
        ("on one device", static some => Figure(100 * some.Average(static bout => bout.Won(bout.WinnerAlone)), "0")),
        ("another end", static some => $"{some.Count(static bout => bout.EndsOtherwise)} of {some.Count}"),
    ];

    private readonly List<Bout>[] bouts = [.. weapons.Select(static _ => new List<Bout>())];

    protected override int Count => weapons.Count * matches;

    /// <summary>
    /// Two figures are the median and what 95 % stay below. A hit is far if its weapon was never near whoever was hit, on his own screen;
    /// a touch is empty if he saw it and it was no hit. Shots are seen for as long as they fly if that is 100 %.
    /// </summary>
    public override IEnumerable<string> Table()
    {
        yield return string.Concat(Columns.Select(static column => $"{column.Head, 14}").Prepend($"{"", -11}"));
        var all = bouts.SelectMany(static some => some).ToList();
        foreach (var (name, some) in weapons.Select(static weapon => weapon.Name).Zip(bouts).Append(("all", all)))
            yield return string.Concat(Columns.Select(column => $"{column.Tell(some), 14}").Prepend($"{name, -11}"));
        foreach (var fault in all.SelectMany(static bout => bout.Faults).Distinct())
            yield return fault;
    }

    protected override void Play(int match)
    {
        var (weapon, round) = (match / matches, match % matches);
        var (own, other) = (weapons[weapon].Number, (rival ?? weapons[weapon]).Number);
        var slot = round % 2;
        // Both of a pair of duels are alike but for who hosts.
        var duel = rival == null ? round : round / 2;
        var bout = new Bout(
            here => new Script
            {
                Players = [level, level, -1, -1],
                Weapons = slot == 0 ? [own, other, -1, -1] : [other, own, -1, -1],
                Seed = (ulong)duel + 1,
                Arena = arenas[duel % arenas.Count].Number,
                Here = here,
                Networked = true,
            },
            connection,
            slot
        );
        lock (bouts)
            bouts[weapon].Add(bout);
    }

    private static string Spread(IEnumerable<float> figures, string format)
    {
        var sorted = figures.Order().ToArray();
        return sorted.Length == 0
            ? ""
            : $"{Figure(sorted[sorted.Length / 2], format)}  {Figure(sorted[(int)(0.95f * sorted.Length)], format)}";
    }

    private static string Share(int part, int all) => Figure(all > 0 ? 100f * part / all : 0, "0.0");

    private static string Fastest(IEnumerable<Suffering> all, int when) => Figure(all.Max(one => one.Fastest[when]), "0");

    private static string Figure(float figure, string format) => figure.ToString(format, CultureInfo.InvariantCulture);

    /// <summary>One fight, on one device and on two.</summary>
    private sealed class Bout
    {
        private readonly int tried;

        /// <param name="tried">The slot of whoever has the weapon that is tried.</param>
        public Bout(Func<int?, Script> script, Connection connection, int tried)
        {
            this.tried = tried;
            using (var play = new Rehearsal(script(null)))
            {
                Gauge[] alone = [new(play, 0), new(play, 1)];
                play.PlayOut(MostSeconds, look: () => Array.ForEach(alone, static gauge => gauge.Look()));
                play.Play(SecondsAfterEnd, () => Array.ForEach(alone, static gauge => gauge.Look()));
                Alone = [.. alone.Select(static gauge => gauge.Sum())];
                WinnerAlone = play.Match.Result?.Winner ?? -1;
            }
            using var pair = new DevicePair(slot => script(slot), connection);
            var (one, other) = (pair.Plays[0], pair.Plays[1]);
            Gauge[] gauges = [new(one, 0), new(other, 1)];
            var blows = new BlowCount(pair);
            for (double end = MostSeconds; pair.Time < end; )
            {
                pair.Step();
                Array.ForEach(gauges, static gauge => gauge.Look());
                for (var slot = 0; slot < 2; slot++)
                    if (
                        pair.Plays[slot].Fighter(slot) is { Weapons: [HeldWeapon weapon] } own
                        && pair.Plays[1 - slot].Fighter(slot) is { Weapons: [HeldWeapon same] } copy
                    )
                    {
                        foreach (var (thing, shown) in weapon.Things.Zip(same.Things))
                            Shots = (Shots.Own + (thing.ActiveInTree ? 1 : 0), Shots.Copied + (shown.ActiveInTree ? 1 : 0));
                        if (pair.Plays.Any(static play => play.Phase != "fight"))
                            continue;
                        Late.Add((float)(1000 * (pair.Clock(1 - slot) - pair.Clock(slot) + Real(slot) - pair.Links[1 - slot].Seen)));
                        Off.Add(Vector2.Distance(own.Chest.Position, copy.Chest.Position));
                    }
                if (pair.Plays.All(static play => play.Match.Result != null))
                    end = Math.Min(end, pair.Time + SecondsAfterEnd);
            }
            (Suffered, Blows) = ([.. gauges.Select(static gauge => gauge.Sum())], blows.Sum());
            double Real(int slot) => pair.Plays[slot].World.Time.Real;

            EndsOtherwise = pair.EndsOtherwise;
            Winner = one.Match.Result?.Winner ?? -1;
            Bytes = (float)(pair.Sent.Bytes / 2 / pair.Time);
            Faults =
            [
                .. pair
                    .Plays.SelectMany(static play => play.World.Log.Lines)
                    .Where(static line => line.Level > LogLevel.Info)
                    .Select(static line => line.ToString()),
            ];
        }

        /// <summary>1 if that is the slot of whoever has the weapon that is tried; a half for a draw.</summary>
        public float Won(int winner) =>
            winner < 0 ? 0.5f
            : winner == tried ? 1
            : 0;

        /// <summary>What both suffer, on one device and on two.</summary>
        public Suffering[] Alone { get; }

        public Suffering[] Suffered { get; }

        /// <summary>How many milliseconds ago a fighter was as the other one sees him.</summary>
        public List<float> Late { get; } = [];

        /// <summary>How far his chest is by now from where it is seen.</summary>
        public List<float> Off { get; } = [];

        public bool EndsOtherwise { get; }

        /// <summary>The slot of whoever has won by the host's word.</summary>
        public int Winner { get; }

        /// <summary>And where both play on one device.</summary>
        public int WinnerAlone { get; }

        /// <summary>That each side sends in a second.</summary>
        public float Bytes { get; }

        /// <summary>What the logs of both complain of.</summary>
        public string[] Faults { get; }

        /// <summary>How often the client's fighter has hurt the host's on his own screen, and how often the host hasn't counted that.</summary>
        public (int Struck, int Dropped) Blows { get; private set; }

        /// <summary>For how many steps all that the weapons send out was there, and for how many its copies.</summary>
        public (int Own, int Copied) Shots { get; private set; }
    }
}
