namespace Brivo.Weapons;

/// <summary>Holds the guitar. After a chord anything may follow, but neither the tone nor the held note comes twice in a row.</summary>
public sealed class GuitareCont : WEAPON_CLASS
{
    protected override int NextAbility() => AbilityActive switch
    {
        GuitareAbilities.Stay => Luck.Range(0, GuitareAbilities.Stay),
        GuitareAbilities.Rise => Luck.Range(0, Powers) is not GuitareAbilities.Rise and var next ? next : GuitareAbilities.Attack,
        _ => Luck.Range(0, Powers),
    };
}
