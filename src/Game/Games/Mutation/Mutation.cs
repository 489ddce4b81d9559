using Brivo.Fighters;

namespace Brivo.Games;

/// <summary>Every limb has a size of its own.</summary>
public sealed class Mutation() : BattleMode(2)
{
    public override string Title => Texts.In("MUTATION", "ĐỘT BIẾN");

    public override string About => Texts.In("No limb fits the other.", "Tay chân cái to cái nhỏ.");

    public override void Arm(Fighter fighter)
    {
        fighter.Health.Mutate();
        // On longer legs he stands higher: they would reach through a thin floor, and be caught in it.
        var longest = fighter.Legs.Zip(fighter.Feet).Max(static pair => (pair.First.Object.Scale.Y + pair.Second.Object.Scale.Y) / 2);
        fighter.Object.Carry(new(0, FighterTemplate.HipHeight * Math.Max(0, longest - 1)));
    }
}
