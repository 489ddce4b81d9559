using System.Globalization;
using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Games;
using Brivo.Match;

namespace Brivo.Rehearse;

/// <summary>Looks at closing pictures: whether everybody who has won stands on something, until long after the last blow.</summary>
/// <param name="pictures">The folder that gets one of each; none: they aren't taken.</param>
public sealed class EndingTour(int matches, string? pictures) : Tour
{
    private const float MostSeconds = 150;

    private const float SecondsUntilPicture = 3.2f,
        SecondsAfterPicture = 7;

    /// <summary>Whoever hangs in the air for longer than this share of the time doesn't stand.</summary>
    private const float Hop = 0.15f;

    /// <summary>From the feet to what they stand on, of a fighter of normal size.</summary>
    private const float Near = 1.2f;

    private static readonly string[] Kinds = ["arenas", "giants", "bosses"];

    private readonly int[] ended = new int[Kinds.Length],
        standing = new int[Kinds.Length];
    private readonly List<string> complaints = [];

    protected override int Count => Arenas.All.Count + 2 * matches;

    /// <summary>Matches with a winner, those in which all who won stand, and what went wrong in the others.</summary>
    public override IEnumerable<string> Table()
    {
        yield return $"{"", -8}{"won", 6}{"stands", 8}";
        for (var kind = 0; kind < Kinds.Length; kind++)
            yield return $"{Kinds[kind], -8}{ended[kind], 6}{standing[kind], 8}";
        foreach (var complaint in complaints.Order(StringComparer.Ordinal))
            yield return complaint;
    }

    protected override void Play(int match)
    {
        var arenas = Arenas.All.Count;
        var (kind, number) = match < arenas ? (0, match) : (1 + (match - arenas) / matches, (match - arenas) % matches);
        var name = kind == 0 ? $"{Kinds[0]}-{Arenas.All[number].Name}" : $"{Kinds[kind]}-{number}";
        using var play = new Rehearsal(
            kind switch
            {
                0 => ScriptReader.Read([
                    $"match arena={Arenas.All[number].Number} players=cpu2,cpu2 weapons=sword,hammer seed={Arenas.All[number].Number + 7}",
                ]),
                1 => ScriptReader.Read([$"match game=giants players=cpu2,cpu2 seed={number + 1}"]),
                _ => new Script
                {
                    Game = GamePlan.The<Bosses>(),
                    Boss = number * BossFights.Count / matches,
                    Weapons = [0, 0, -1, -1],
                    Seed = (ulong)number + 1,
                },
            },
            choices => choices.Players[0].Kind = kind == 2 ? 3 : choices.Players[0].Kind
        );
        play.PlayOut(MostSeconds);
        if (play.Decided == null)
            return;
        play.Play(SecondsUntilPicture);
        if (pictures != null)
        {
            using var film = new Film(play.World, 640, 360);
            film.Save(Path.Combine(pictures, $"{name}.png"));
        }
        Fighter[] winners = [.. play.Match.Living];
        var (looks, hangs) = (0, new int[winners.Length]);
        play.Play(
            SecondsAfterPicture,
            () =>
            {
                looks++;
                for (var i = 0; i < winners.Length; i++)
                    hangs[i] += Stands(winners[i]) ? 0 : 1;
            }
        );
        if (winners.Length == 0)
            return;
        Interlocked.Increment(ref ended[kind]);
        if (hangs.Max() is var worst && worst <= Hop * looks)
            Interlocked.Increment(ref standing[kind]);
        else
            lock (complaints)
                complaints.Add(
                    string.Create(CultureInfo.InvariantCulture, $"{name} hangs for {100 * worst / looks} %, decided at {play.Decided:0.0}")
                );
    }

    private static bool Stands(Fighter fighter)
    {
        var size = fighter.Object.Scale.Y;
        return fighter.Feet.Any(foot =>
            fighter.World.Physics.Ray(foot.Position, -Vector2.UnitY, Near * size, Layer.Mask(Layer.Default, Layer.Ground, Layer.Loose))
            != null
        );
    }
}
