using System.Globalization;
using Brivo.Weapons;

namespace Brivo.Rehearse;

/// <summary>Lets bots of one level fight with every weapon against every other, many times, and counts who wins.</summary>
public sealed class Tournament(IReadOnlyList<Weapon> weapons, int matches, int level)
{
    /// <summary>Seconds after which a match is a draw, which is half a win for both.</summary>
    private const float Longest = 60;

    /// <summary>What is fair: nobody beats another more often than that, in percent.</summary>
    private const float Low = 100 / 3f, High = 200 / 3f;

    private readonly float[,] wins = new float[weapons.Count, weapons.Count];
    private readonly float[] seconds = new float[weapons.Count];

    /// <summary>Rounds that each weapon won, and those of them in which the other fell.</summary>
    private readonly int[] felled = new int[weapons.Count], dropped = new int[weapons.Count];

    /// <summary>The one weapon that fights against all others; none: each does.</summary>
    public Weapon? Only { get; init; }

    /// <summary>What the weapons did when they hit.</summary>
    public HitBook Hits { get; } = new();

    public void Play()
    {
        var pairs = (from one in Enumerable.Range(0, weapons.Count) from other in Enumerable.Range(0, one) where Fights(one) || Fights(other) select (one, other)).ToArray();
        var spare = new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) };
        Parallel.For(0, pairs.Length * matches, spare, match => Play(pairs[match / matches], match % matches));
    }

    /// <summary>In percent, how often the weapon at the left beats the one above, and how many of its victories are falls.</summary>
    public IEnumerable<string> Table()
    {
        var width = Math.Max(9, weapons.Max(weapon => weapon.Name.Length) + 2);
        yield return Row("", [.. weapons.Select(weapon => weapon.Name), "all", "falls", "seconds"]);
        for (var one = 0; one < weapons.Count; one++)
        {
            if (!Fights(one))
                continue;
            var shares = Enumerable.Range(0, weapons.Count).Select(other => 100 * wins[one, other] / matches).ToArray();
            var rivals = Math.Max(1, weapons.Count - 1);
            yield return Row(weapons[one].Name, [.. shares.Select((share, other) => other == one ? "-" : Marked(share)),
                Marked(shares.Sum() / rivals), Text("0", 100f * dropped[one] / Math.Max(1, felled[one])), Text("0.0", seconds[one] / (rivals * matches))]);
        }

        string Row(string name, string[] cells) => name.PadRight(width) + string.Concat(cells.Select(cell => cell.PadLeft(width)));
    }

    private bool Fights(int weapon) => Only == null || weapons[weapon] == Only;

    private static string Marked(float share) => Text("0", share) + (share is < Low or > High ? "!" : " ");

    private static string Text(string format, float number) => number.ToString(format, CultureInfo.InvariantCulture);

    private void Play((int One, int Other) pair, int round)
    {
        // Each weapon begins on either side equally often.
        var (left, right) = round % 2 == 0 ? pair : (pair.Other, pair.One);
        using var play = new Rehearsal(new Script
        {
            Players = [level, level, -1, -1], Weapons = [weapons[left].Number, weapons[right].Number, -1, -1], Seed = (ulong)round / 2 + 1,
        });
        var fates = new[] { new Fate(play.Fighter(0)!.Health), new Fate(play.Fighter(1)!.Health) };
        var witness = new Witness(play, [weapons[left].Name, weapons[right].Name]);
        while (play.Decided == null && play.Time < Longest)
        {
            play.Step();
            witness.Look();
            foreach (var fate in fates)
                fate.Look(play.Time);
        }
        Hits.Add(witness.Seen);
        var share = play.Decided == null || play.Match.WinningTeam < 0 ? 0.5f : play.Match.WinningTeam == 0 ? 1 : 0;
        lock (wins)
        {
            wins[left, right] += share;
            wins[right, left] += 1 - share;
            if (share != 0.5f)
            {
                var (winner, loser) = share == 1 ? (left, 1) : (right, 0);
                felled[winner]++;
                dropped[winner] += fates[loser].Fell ? 1 : 0;
            }
            seconds[left] += play.Time;
            seconds[right] += play.Time;
        }
    }
}
