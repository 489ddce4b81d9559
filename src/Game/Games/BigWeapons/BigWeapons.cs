using Brivo.Fighters;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>Weapons are half as large again, and hit accordingly.</summary>
public sealed class BigWeapons() : BattleMode(5)
{
    private const float More = 1.5f;

    public override string Title => Texts.In("GIANT WEAPONS", "VŨ KHÍ KHỔNG LỒ");

    public override string About => Texts.In("The weapons have grown.", "Vũ khí đã lớn thêm.");

    public override Referee AppointReferee(MatchRecord match) => new FlyingBlows { Record = match };

    public override void Arm(Fighter fighter)
    {
        fighter.Quicken(hands: More);
        foreach (var weapon in fighter.Weapons)
            ((Component)weapon).Object.LocalScale *= More;
    }

    protected override FightRules Bend(FightRules rules) => rules with { DamageFactor = More * rules.DamageFactor };
}
