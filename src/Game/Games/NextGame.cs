using Brivo.Kit;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>The ways on from a short game: the same again, or the next one behind the same door. Nobody needs to go home for that, and the rounds that were won go along.</summary>
internal static class NextGame
{
    public static IEnumerable<SceneObject> Ways(MatchRecord last, MatchButtons buttons)
    {
        yield return ArenaCard.Build(last.Game, Texts.Again, Hue.Green, () => buttons.PlayAgain());
        if (last.Choices is not { } choices)
            yield break;
        var door = last.Game.Doors[0];
        GamePlan[] open = [.. GamePlan.All.Where(game => game.Doors.Contains(door) && (game == last.Game || choices.HasGame(game.Number)))];
        var next = open[(Array.IndexOf(open, last.Game) + 1) % open.Length];
        if (next != last.Game)
            yield return ArenaCard.Build(
                next,
                next.Title,
                door.Hue,
                () =>
                {
                    choices.GameNumber = next.Number;
                    buttons.PlayAgain(next.Prepare(choices) with { Wins = last.Wins });
                }
            );
    }
}
