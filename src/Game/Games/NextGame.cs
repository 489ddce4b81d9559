using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;

namespace Brivo.Games;

/// <summary>The ways on from a short game: the same again, or the next one behind the same door. Nobody needs to go home for that, and the rounds that were won go along.</summary>
internal static class NextGame
{
    public static IEnumerable<SceneObject> Ways(MatchRecord last, MatchButtons buttons)
    {
        var same = last.Game.Again(last, LocalProfile.Instance);
        if (last.Choices is not { } choices)
        {
            yield return Way(same, Texts.Again, Hue.Green);
            yield break;
        }
        yield return Way(same with { Arena = last.Game.Prepare(choices).Arena }, Texts.Again, Hue.Green);
        var door = last.Game.Doors[0];
        GamePlan[] open = [.. GamePlan.All.Where(game => game.Doors.Contains(door) && (game == last.Game || choices.HasGame(game.Number)))];
        var next = open[(Array.IndexOf(open, last.Game) + 1) % open.Length];
        if (next != last.Game)
            yield return Way(next.Prepare(choices) with { Wins = last.Wins }, next.Title, door.Hue);

        SceneObject Way(MatchRecord match, string text, Hue hue)
        {
            // Drawn now: it is played where the card shows it.
            var arena = match.Arena ?? World.Current.EffectRandom.Pick(match.RandomArenas);
            return ArenaCard.Build(
                match.Game,
                arena,
                text,
                hue,
                () =>
                {
                    match.Choices?.GameNumber = match.Game.Number;
                    buttons.PlayAgain(match with { Arena = arena });
                }
            );
        }
    }
}
