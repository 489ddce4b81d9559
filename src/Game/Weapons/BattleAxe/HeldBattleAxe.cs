namespace Brivo.Weapons;

/// <summary>Holds the battle axe. The gale never comes twice in a row.</summary>
public sealed class HeldBattleAxe : HeldWeapon
{
    private const int Throw = 1,
        Wind = 2;

    protected override int NextAbility()
    {
        // After a throw there is a second draw, which makes the gale rarer.
        var last = AbilityNumber == Throw ? Luck.Range(0, PowerCount) : AbilityNumber;
        return Luck.Range(0, last == Wind ? Wind : PowerCount);
    }
}
