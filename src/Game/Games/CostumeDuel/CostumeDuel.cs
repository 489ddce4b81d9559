using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Services;

namespace Brivo.Games;

/// <summary>One person against one bot until the first is knocked out, and again at once. One comes for the clothes: nothing is counted, paid or offered.</summary>
public sealed class CostumeDuel : GamePlan
{
    public override IReadOnlyList<Door> Doors { get; } =
    [
        new(7, Modes.Costume, Hue.Coral, static () => Texts.CostumeDuel, "icon-costume", AnalyticsGameMode.OnePlayer, static _ => { })
        {
            Choices = static () => LocalProfile.Instance.CostumeChoices,
        },
    ];

    public override bool ShowsWins => false;

    public override bool Pays => false;

    public override int MatchesPerAdvert => 0;

    public override bool MusicGoesOn => true;

    public override Referee AppointReferee(MatchRecord match) => new FirstKnockOutReferee { Record = match };

    public override Component Camera() => new MatchCamera { TreatsAlike = true, Sizes = (10, 30) };

    /// <summary>The same again, or first something else to wear.</summary>
    public override IEnumerable<SceneObject> WaysOn(MatchResult result, MatchButtons buttons)
    {
        yield return UsualWaysOn.Build(buttons);
        if (MatchButtons.HasMenu)
            yield return Widgets.Button(Hue.Pink, Texts.Clothes, "icon-clothes", () => buttons.Visit(Doors[0]));
    }
}
