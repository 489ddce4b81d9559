namespace Brivo.Weapons;

/// <summary>Holds the ladle, and draws which bomb comes next into it.</summary>
public sealed class HeldBombLadle : HeldWeapon
{
    /// <summary>One bomb in so many is a mega bomb; the first never is.</summary>
    private const int MegaBombChance = 6;

    /// <summary>What lies in the ladle, by ability.</summary>
    public required SceneObject[] Bombs { get; init; }

    protected override int NextAbility() => CooldownSteps > 0 && Luck.Range(0, MegaBombChance) == 0 ? 1 : 0;

    protected override void ShowReady() => Bombs[AbilityNumber].Active = true;

    /// <summary>The bomb lies in the ladle until it is hurled.</summary>
    protected override void ShowCooldown() { }

    public void Empty()
    {
        foreach (var bomb in Bombs)
            bomb.Active = false;
    }
}
