using Brivo.Kit;

namespace Brivo.Match;

/// <summary>The usual ways from a decided match to the next.</summary>
public static class UsualWaysOn
{
    /// <summary>The same again.</summary>
    public static SceneObject Build(MatchButtons buttons) => Widgets.Button(Hue.Green, Texts.Again, null, () => buttons.PlayAgain());

    /// <summary>The same arena again, or one of two others.</summary>
    public static IEnumerable<SceneObject> WithArenas(MatchRecord match, MatchButtons buttons)
    {
        if (match.Arena is not { } last)
            return [Build(buttons)];
        return RandomArenas
            .Next(match, last, World.Current.EffectRandom)
            .Prepend(last)
            .Select(arena =>
                ArenaCard.Build(
                    arena,
                    arena == last ? Texts.Again : arena.Title.ToUpperInvariant(),
                    arena == last ? Hue.Green : Hue.Purple,
                    () => buttons.PlayAgain(arena)
                )
            );
    }
}
