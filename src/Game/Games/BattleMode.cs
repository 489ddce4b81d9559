using Brivo.Arena;
using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using Brivo.Services;
using Brivo.Weapons;

namespace Brivo.Games;

/// <summary>A duel with one rule bent, in a drawn arena and with drawn weapons.</summary>
public abstract class BattleMode(int number) : SideGame(Door, number)
{
    private static readonly Door Door = new(
        5,
        Modes.Battle,
        Hue.Pink,
        static () => Texts.BattleModes,
        "icon-bolt",
        AnalyticsGameMode.MiniGames,
        static choices =>
        {
            if (!Door.KeepsTwo(choices, Modes.Battle))
                choices.SlotKinds = [0, Door.Rival(choices), -1, -1];
            (choices.Players[0].Team, choices.Players[1].Team) = (0, 1);
        }
    )
    {
        BeginsWithFirst = true,
    };

    public override WeaponKind? Gives => WeaponKind.Random;

    public override MatchRecord Prepare(MatchChoices choices)
    {
        var match = base.Prepare(choices).ForAll(Bend);
        return match with { Arena = null, RandomArenas = Arenas.BuiltIn, Rules = Bend(match.Rules) };
    }

    public override IEnumerable<SceneObject> WaysOn(MatchResult result, MatchButtons buttons) => NextGame.Ways(result.Record, buttons);

    /// <summary>What is different about everybody.</summary>
    protected virtual Entrant Bend(Entrant entrant) => entrant;

    protected virtual Fighters.FightRules Bend(Fighters.FightRules rules) => rules;
}
