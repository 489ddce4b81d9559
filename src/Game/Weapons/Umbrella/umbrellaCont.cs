namespace Brivo.Weapons;

/// <summary>Holds the umbrella. Neither the whirl nor the flight comes twice in a row; after them it is mostly the water's turn.</summary>
public sealed class umbrellaCont : WEAPON_CLASS
{
    protected override int NextAbility()
    {
        if (AbilityActive == 0)
            return Luck.Range(0, Powers);
        var next = Luck.Range(0, 3) == 0 ? 0 : Luck.Range(0, Powers);
        return next == AbilityActive ? 0 : next;
    }
}
