using Brivo.Kit;
using Brivo.Profile;
using Brivo.Services;
using static Brivo.Kit.Widgets;

namespace Brivo.Match;

/// <summary>Asks whoever knows the game well to rate it, once and for all.</summary>
internal static class Rating
{
    /// <summary>Matches after which somebody knows it well enough.</summary>
    private const int Regular = 10;

    public static bool IsDue =>
        LocalProfile.Instance.MatchesPlayed >= Regular
        && GameServices.Instance.OpenStorePage != null
        && World.Current.Preferences.GetInt(StoreKey.Rated) == 0;

    /// <summary>Both lead to the next round.</summary>
    public static IEnumerable<SceneObject> Ways(MatchButtons buttons) =>
        [
            Button(
                    Hue.Amber,
                    Texts.RateIt,
                    "icon-star",
                    () =>
                    {
                        GameServices.Instance.OpenStorePage!();
                        GoOn(buttons);
                    }
                )
                .Sized(370, 112),
            Button(Hue.Blue, Texts.NotNow, null, () => GoOn(buttons)).Sized(370, 112),
        ];

    private static void GoOn(MatchButtons buttons)
    {
        World.Current.Preferences.Set(StoreKey.Rated, 1);
        World.Current.Preferences.Flush();
        buttons.PlayAgain();
    }
}
