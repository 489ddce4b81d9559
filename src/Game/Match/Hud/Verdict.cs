using Brivo.Fighters;
using Brivo.Kit;

namespace Brivo.Match;

/// <summary>The ribbon that says who has won. Where all people who play here are one team, it speaks to them.</summary>
public static class Verdict
{
    public static SceneObject Build(MatchResult result) =>
        (result.Winner, TeamsHere(result.Record)) switch
        {
            (< 0, _) => Widgets.Banner(Hue.Slate, Texts.Draw),
            (_, [_]) => result.Gains.HumanWon
                ? Widgets.Banner(Hue.Green, Texts.Victory)
                : Widgets.Banner(Hue.Red, FellOut(result.Record) ? Texts.FellOut : Texts.Defeat),
            // As the set-up called him, unless several have won together.
            var (team, _) => Widgets.Banner(
                Hue.Teams[team],
                Winners(result) is [var slot] ? Texts.Wins(Texts.Player(slot)) : Texts.Wins(team)
            ),
        };

    private static int[] TeamsHere(MatchRecord match) =>
        [.. Enumerable.Range(0, 4).Where(match.IsPersonHere).Select(slot => match.LineUp[slot]!.Team).Distinct()];

    /// <summary>No blow has killed anybody who plays here: they should know that it was the edge.</summary>
    private static bool FellOut(MatchRecord match) =>
        MatchOpening
            .Instance!.Players.Where((player, slot) => player.IsAlive() && match.IsPersonHere(slot))
            .All(static player => player!.Need<Fighter>().Health.FellOut);

    private static int[] Winners(MatchResult result) =>
        [.. Enumerable.Range(0, 4).Where(slot => result.Record.LineUp[slot]?.Team == result.Winner)];
}
