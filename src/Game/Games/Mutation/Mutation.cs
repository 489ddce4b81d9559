using Brivo.Fighters;

namespace Brivo.Games;

/// <summary>Every limb has a size of its own.</summary>
public sealed class Mutation() : BattleMode(2)
{
    public override string Title => Texts.In("MUTATION", "ĐỘT BIẾN");

    public override string About => Texts.In("No limb fits the other.", "Tay chân cái to cái nhỏ.");

    public override void Arm(Fighter fighter) => fighter.Health.Mutate();
}
