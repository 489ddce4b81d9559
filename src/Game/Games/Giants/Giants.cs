using Brivo.Fighters;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>Everybody is half as large again, jumps higher and swings faster.</summary>
public sealed class Giants() : BattleMode(1)
{
    public override string Title => Texts.In("GIANTS", "NGƯỜI KHỔNG LỒ");

    public override string About => Texts.In("Everybody is huge.", "Ai cũng to lớn.");

    public override void Arm(Fighter fighter) => fighter.Quicken(hands: 2.25f);

    protected override Entrant Bend(Entrant entrant) => entrant with { Size = 1.5f };

    protected override FightRules Bend(FightRules rules) => rules with { JumpForce = 1.5f * rules.JumpForce };
}
