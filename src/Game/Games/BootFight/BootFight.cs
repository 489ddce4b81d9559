using Brivo.Match;
using Brivo.Profile;
using Brivo.Weapons;

namespace Brivo.Games;

/// <summary>Everybody wears boots, beside whatever he has drawn.</summary>
public sealed class BootFight() : BattleMode(6)
{
    public override string Title => Texts.In("BOOTS FOR ALL", "AI CŨNG CÓ GIÀY");

    public override string About => Texts.In("A weapon in the hand, boots on the feet.", "Tay cầm vũ khí, chân đi giày chiến.");

    /// <summary>Nothing that needs the feet.</summary>
    public override IReadOnlyList<int> RandomWeapons(MatchChoices choices) =>
        [.. base.RandomWeapons(choices).Where(static weapon => (WeaponKind)weapon is not (WeaponKind.Boots or WeaponKind.Wheels))];

    protected override Entrant Bend(Entrant entrant) => entrant with { Weapons = [0, (int)WeaponKind.Boots] };
}
