using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Services;
using Brivo.Weapons;

namespace Brivo.Games;

/// <summary>A game for two with an aim of its own. Weapons do no harm in it; it takes health itself, and who has none left has lost.</summary>
public abstract class MiniGame(int number) : SideGame(Door, number)
{
    private static readonly Door Door = new(
        6,
        Modes.MiniGame,
        Hue.Teal,
        static () => Texts.MiniGames,
        "icon-ball",
        AnalyticsGameMode.MiniGames,
        static choices =>
        {
            if (!Door.KeepsTwo(choices, Modes.MiniGame))
                choices.SlotKinds = [0, Door.Rival(choices), -1, -1];
            (choices.Players[0].Team, choices.Players[1].Team) = (0, 1);
        }
    )
    {
        Tune = Sound.Music.Games,
    };

    public override IEnumerable<MatchRule> OpenRules => [];

    public override int MatchesPerAdvert => 4;

    public override bool WinsStandAside => true;

    public override WeaponKind? Gives => WeaponKind.Random;

    public override MatchRecord Prepare(MatchChoices choices)
    {
        var match = base.Prepare(choices);
        return match with { Rules = match.Rules with { BlowsHurt = false } };
    }

    /// <summary>It is played for fun and coins.</summary>
    public override MatchGains Settle(MatchResult result, LocalProfile own) => own.Earn(result.Gains with { Experience = 0 });

    public override IEnumerable<SceneObject> WaysOn(MatchResult result, MatchButtons buttons) => NextGame.Ways(result.Record, buttons);
}
