using Brivo.Fighters;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>Everybody is small, has quick hands, and jumps as high as ever.</summary>
public sealed class Dwarfs() : BattleMode(4)
{
    public override string Title => Texts.In("DWARFS", "NGƯỜI TÍ HON");

    public override string About => Texts.In("Small, and hard to hit.", "Nhỏ xíu và khó trúng.");

    public override void Arm(Fighter fighter) => fighter.Quicken(hands: 4 / 3f);

    protected override Entrant Bend(Entrant entrant) => entrant with { Size = 1 / 1.5f };

    protected override FightRules Bend(FightRules rules) => rules with { JumpTime = rules.JumpTime / 2 };
}
