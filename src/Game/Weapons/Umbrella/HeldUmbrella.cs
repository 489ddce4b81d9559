namespace Brivo.Weapons;

/// <summary>Holds the umbrella. Neither the whirl nor the flight comes twice in a row; after them it is mostly the water's turn.</summary>
public sealed class HeldUmbrella : HeldWeapon
{
    protected override int NextAbility()
    {
        if (AbilityNumber == 0)
            return Luck.Range(0, PowerCount);
        var next = Luck.Range(0, 3) == 0 ? 0 : Luck.Range(0, PowerCount);
        return next == AbilityNumber ? 0 : next;
    }
}
