namespace Brivo.Weapons;

/// <summary>Holds the battle axe. The gale never comes twice in a row.</summary>
public sealed class BattleAxedCont : WEAPON_CLASS
{
    private const int Throw = 1, Wind = 2;

    public override Color CoolingTint => new(0.35f, 0.35f, 0.5f);

    protected override int NextAbility()
    {
        // After a throw there is a second draw, which makes the gale rarer.
        var last = AbilityActive == Throw ? Luck.Range(0, Powers) : AbilityActive;
        return Luck.Range(0, last == Wind ? Wind : Powers);
    }
}
