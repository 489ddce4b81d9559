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
        static own =>
        {
            if (own.Mode != Modes.MiniGame)
                own.SlotKinds = [0, Door.Rival(own), -1, -1];
            (own.SlotTeams[0], own.SlotTeams[1]) = (0, 1);
        }
    );

    public override bool TakesRules => false;

    public override WeaponKind? Gives => WeaponKind.Random;

    public override MatchRecord Prepare(LocalProfile own)
    {
        var match = base.Prepare(own);
        return match with { Rules = match.Rules with { BlowsHurt = false } };
    }

    /// <summary>It is played for fun and coins.</summary>
    public override MatchGains Settle(MatchResult result, LocalProfile own) => own.Earn(result.Gains with { Experience = 0 });

    public override IEnumerable<SceneObject> WaysOn(MatchResult result, MatchButtons buttons) => NextGame.Ways(result.Record, buttons);
}
