using Brivo.Fighters;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>Hands and legs are fast, jumps charge in no time, and every blow hurts twice as much.</summary>
public sealed class Speed() : BattleMode(3)
{
    public override string Title => Texts.In("FULL SPEED", "SIÊU TỐC");

    public override string About => Texts.In("Twice as fast, twice the pain.", "Nhanh gấp đôi, đau gấp đôi.");

    public override Referee AppointReferee(MatchRecord match) => new FlyingBlows { Record = match };

    public override void Arm(Fighter fighter) => fighter.Quicken(hands: 2, legs: 4);

    protected override FightRules Bend(FightRules rules) =>
        rules with
        {
            DamageFactor = 2 * rules.DamageFactor,
            JumpTime = rules.JumpTime / 2,
        };
}
