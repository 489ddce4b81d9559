using System.Globalization;
using Brivo.Arena;
using Brivo.Weapons;

namespace Brivo.Rehearse;

/// <summary>Lets somebody who only runs and strikes fight against a bot with each weapon, and tells how often that is enough.</summary>
/// <param name="against">What the bot holds, beside the same weapon.</param>
public sealed class RushTour(
    int matches,
    int level,
    IReadOnlyList<Weapon> against,
    IReadOnlyList<ArenaPlan> arenas,
    IReadOnlyList<Weapon> weapons
) : Tour
{
    /// <summary>After them a match is a draw, which is half a win.</summary>
    private const float MostSeconds = 90;

    /// <summary>In percent; above it a weapon needs no skill.</summary>
    private const float High = 75;

    private readonly int rivals = against.Count + 1;

    /// <summary>By weapon and rival.</summary>
    private readonly float[] won = new float[weapons.Count * (against.Count + 1)];

    protected override int Count => won.Length * matches;

    /// <summary>His victories in percent, by what the bot holds.</summary>
    public override IEnumerable<string> Table()
    {
        yield return Row("", ["itself", .. against.Select(weapon => weapon.Name), "all"]);
        for (var i = 0; i < weapons.Count; i++)
        {
            float[] shares = [.. won.Skip(i * rivals).Take(rivals).Select(share => 100 * share / matches)];
            yield return Row(weapons[i].Name, [.. shares.Append(shares.Average()).Select(Marked)]);
        }
    }

    protected override void Play(int match)
    {
        var (pair, round) = (match / matches, match % matches);
        var weapon = weapons[pair / rivals];
        var rival = pair % rivals is > 0 and var other ? against[other - 1] : weapon;
        using var play = new Rehearsal(
            new Script
            {
                Players = [0, level, -1, -1],
                Weapons = [weapon.Number, rival.Number, -1, -1],
                Arena = arenas[round % arenas.Count].Number,
                Seed = (ulong)round + 1,
            }
        );
        play.PlayOut(MostSeconds, new Rusher(play).Step);
        lock (won)
            won[pair] +=
                play.Decided == null || play.Match.WinningTeam < 0 ? 0.5f
                : play.Match.WinningTeam == 0 ? 1
                : 0;
    }

    private static string Marked(float share) => share.ToString("0", CultureInfo.InvariantCulture) + (share > High ? "!" : " ");

    private static string Row(string name, string[] cells) => name.PadRight(12) + string.Concat(cells.Select(cell => cell.PadLeft(9)));
}
