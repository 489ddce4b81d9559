using Brivo.Fighters;

namespace Brivo.Profile;

/// <summary>A rule that players can set for their matches. Each says here how it is stored, and where fighters find it.</summary>
public abstract record MatchRule
{
    private static readonly List<MatchRule> all = [];

    // Switches are stored by their places here: new ones go behind the last.
    public static readonly RuleSwitch Gravity = new(static r => r.HasGravity, static (r, on) => r with { HasGravity = on });
    public static readonly RuleSwitch EnergyShield = new(static r => r.HasEnergyShield, static (r, on) => r with { HasEnergyShield = on });
    public static readonly RuleSwitch FallsKill = new(
        static r => !r.FallsOnlyHurt,
        static (r, on) => r with { FallsOnlyHurt = !on },
        IsStoredWhenOff: true
    );
    public static readonly RuleSwitch Shots = new(static r => r.ShotsMeetWalls, static (r, on) => r with { ShotsMeetWalls = on });
    public static readonly RuleSwitch HealthBars = new(
        static r => r.BlowsHurt,
        static (r, on) => r with { BlowsHurt = on, ShowsHealth = on },
        IsStoredWhenOff: true
    );
    public static readonly RuleSwitch SameWeapon = new(static r => r.SameWeapon, static (r, on) => r with { SameWeapon = on });

    public static readonly RuleNumber Damage = new(
        "rules.damage",
        (0, 10),
        static r => r.DamageFactor,
        static (r, x) => r with { DamageFactor = x }
    );
    public static readonly RuleNumber JumpTime = new(
        "rules.jumpTime",
        (1, 55),
        static r => r.JumpTime,
        static (r, x) => r with { JumpTime = x }
    );
    public static readonly RuleNumber JumpForce = new(
        "rules.jumpForce",
        (0, 300),
        static r => r.JumpForce,
        static (r, x) => r with { JumpForce = x }
    );

    private protected MatchRule() => all.Add(this);

    public static IReadOnlyList<MatchRule> All => all;

    internal abstract void Store(Preferences store, FightRules rules);

    /// <returns>The rules with this one as it is stored, or else as it was.</returns>
    internal abstract FightRules Load(Preferences store, FightRules rules);
}

/// <param name="IsStoredWhenOff">For a rule that usually holds: so it does where an older game has stored only the others.</param>
public sealed record RuleSwitch(Func<FightRules, bool> IsOn, Func<FightRules, bool, FightRules> Put, bool IsStoredWhenOff = false)
    : MatchRule
{
    private const string Key = "rules.switches";

    /// <summary>Its own in the one number that is stored of all switches.</summary>
    private readonly int bit = 1 << All.OfType<RuleSwitch>().Count();

    internal override void Store(Preferences store, FightRules rules) =>
        store.Set(Key, (Math.Max(0, store.GetInt(Key)) & ~bit) | Stored(rules));

    internal override FightRules Load(Preferences store, FightRules rules) =>
        Put(rules, (store.GetInt(Key, Stored(rules)) & bit) != 0 != IsStoredWhenOff);

    private int Stored(FightRules rules) => IsOn(rules) != IsStoredWhenOff ? bit : 0;
}

/// <param name="Range">What a stored one can be: players choose from less.</param>
public sealed record RuleNumber(
    string Key,
    (float Least, float Most) Range,
    Func<FightRules, float> Of,
    Func<FightRules, float, FightRules> Put
) : MatchRule
{
    internal override void Store(Preferences store, FightRules rules) => store.Set(Key, Of(rules));

    internal override FightRules Load(Preferences store, FightRules rules) =>
        Put(rules, Math.Clamp(store.GetFloat(Key, Of(rules)), Range.Least, Range.Most));
}
