namespace Brivo.Profile;

/// <summary>The rules that players can set.</summary>
[Flags]
public enum MatchRules
{
    None = 0,
    HealthBars = 1,
    Falls = 2,
    Gravity = 4,
    EnergyShield = 8,
    Shots = 16,
    SameWeapon = 32,
    Damage = 64,
    JumpTime = 128,
    JumpForce = 256,
    All = ~None,
}

/// <summary>The least and the most that a stored rule can be.</summary>
internal static class RuleRange
{
    public static readonly (float Least, float Most) Damage = (0, 10),
        JumpTime = (1, 55),
        JumpForce = (0, 300);
}
