using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Profile;

namespace Brivo.Match;

/// <summary>All that a match is made from. The same record, with the same sticks pushed, gives the same match.</summary>
public sealed record MatchRecord
{
    public required GamePlan Game { get; init; }

    /// <summary>The door by which the players came in; see <see cref="Profile.Modes"/>.</summary>
    public int Mode { get; init; }

    /// <summary>What it was prepared from. Whatever players choose on the way to the next round is kept there, too; the match itself reads nothing of it.</summary>
    public MatchChoices? Choices { get; init; }

    /// <summary>Who fights, by slot; none where a slot is empty.</summary>
    public IReadOnlyList<Entrant?> LineUp { get; init; } = new Entrant?[4];

    public FightRules Rules { get; init; } = new();

    /// <summary>None: one is drawn.</summary>
    public ArenaPlan? Arena { get; init; }

    /// <summary>What random choices draw from.</summary>
    public IReadOnlyList<ArenaPlan> RandomArenas { get; init; } = [];

    public IReadOnlyList<int> RandomWeapons { get; init; } = [];

    /// <summary>Everybody gets the weapon that is drawn for the first.</summary>
    public bool SameWeapon { get; init; }

    /// <summary>Which of the game's own fights or courses it is, where it has several.</summary>
    public int Stage { get; init; }

    /// <summary>What has been scored before, where a run goes on after a death.</summary>
    public int Score { get; init; }

    /// <summary>The rounds that each slot has won so far.</summary>
    public IReadOnlyList<int> Wins { get; init; } = new int[4];

    /// <summary>Who has won the last round of this game, and how many without a break.</summary>
    public (int Team, int Rounds) WinStreak { get; init; }

    public ulong Seed { get; init; }

    /// <summary>The only slot whose fighter lives on this device; none: all do. That of the first slot runs the match.</summary>
    public int? Here { get; init; }

    /// <summary>Those who play on this device.</summary>
    public int People => Enumerable.Range(0, LineUp.Count).Count(IsPersonHere);

    public bool IsPersonHere(int slot) => LineUp[slot]?.Kind == 0 && !IsElsewhere(slot);

    public bool IsElsewhere(int slot) => Here is { } own && own != slot;

    /// <summary>This match with a seed of its own, unless two devices have agreed on one.</summary>
    public MatchRecord Sown(Random chance) => Here == null ? this with { Seed = chance.Seed() } : this;

    /// <summary>Rounds that a team has won so far.</summary>
    public int TeamWins(int team) => LineUp.Select((entrant, slot) => entrant?.Team == team ? Wins[slot] : 0).Max();

    /// <summary>The line-up with another weapon for the first person, and for everybody who has the same by rule.</summary>
    public IReadOnlyList<Entrant?> WithWeapon(int number)
    {
        var first = LineUp.First(static entrant => entrant?.Kind == 0)!;
        return
        [
            .. LineUp.Select(entrant =>
                entrant == first || SameWeapon && entrant?.Weapons.SequenceEqual(first.Weapons) == true
                    ? entrant! with
                    {
                        Weapons = [number],
                    }
                    : entrant
            ),
        ];
    }

    /// <summary>This match with something different about everybody who fights.</summary>
    public MatchRecord ForAll(Func<Entrant, Entrant> change) =>
        this with
        {
            LineUp = [.. LineUp.Select(entrant => entrant == null ? null : change(entrant))],
        };

    /// <summary>This match with one more round for a team.</summary>
    public MatchRecord WonBy(int team) =>
        this with
        {
            Wins = [.. Wins.Select((wins, slot) => LineUp[slot]?.Team == team ? wins + 1 : wins)],
            WinStreak = team < 0 ? default : (team, team == WinStreak.Team ? WinStreak.Rounds + 1 : 1),
        };
}
