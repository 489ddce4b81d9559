using Brivo.Fighters;
using Brivo.Match;
using Brivo.Profile;

namespace Brivo.Games;

/// <summary>Down is where the world wants it, for a few seconds.</summary>
public sealed class WildGravity() : BattleMode(7)
{
    public override string Title => Texts.In("WILD GRAVITY", "TRỌNG LỰC ĐIÊN");

    public override string About => Texts.In("Watch the arrow: that is down.", "Nhìn mũi tên: đó là phía dưới.");

    public override IEnumerable<MatchRule> OpenRules => base.OpenRules.Except([MatchRule.Gravity]);

    public override Referee AppointReferee(MatchRecord match) => new GravityReferee { Record = match };

    protected override FightRules Bend(FightRules rules) => rules with { HasGravity = true };
}
