namespace Brivo.Fighters;

/// <summary>The rules that fighters live by, wherever they stand.</summary>
public sealed record FightRules
{
    public const float UsualJumpTime = 30;

    public float DamageFactor { get; init; } = 1;

    /// <summary>Blows cost health. Where they don't, only a fall decides for the first minute, or the game itself takes health.</summary>
    public bool BlowsHurt { get; init; } = true;

    /// <summary>A fall out of the arena costs a tenth of the health, and not all of it.</summary>
    public bool FallsOnlyHurt { get; init; }

    public bool HasGravity { get; init; } = true;

    /// <summary>The stick held down raises a shield; without that rule it lets the fighter dive.</summary>
    public bool HasEnergyShield { get; init; } = true;

    /// <summary>Shots stop at walls.</summary>
    public bool ShotsMeetWalls { get; init; }

    /// <summary>
    /// Some weapons have other tricks, as in every duel on two devices, and arenas too: whoever gets under something heavy dies at once,
    /// and ground that goes does so faster, until all of it is gone. A raised shield goes with its owner.
    /// </summary>
    public bool HasOtherTricks { get; init; }

    /// <summary>Everybody fights with the first player's weapon.</summary>
    public bool SameWeapon { get; init; }

    /// <summary>Steps for which the stick must be held up for a jump.</summary>
    public float JumpTime { get; init; } = UsualJumpTime;

    /// <summary>The jump's impulse.</summary>
    public float JumpForce { get; init; } = 175;

    /// <summary>A bar shows the health that is left.</summary>
    public bool ShowsHealth { get; init; } = true;
}
