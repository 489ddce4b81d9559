namespace Brivo.Weapons;

/// <summary>The numbers that tune a weapon's abilities, each by the number of the ability.</summary>
public sealed class WeaponData
{
    /// <summary>How long an ability runs, in physics steps.</summary>
    public required int[] ActiveDuration { get; init; }

    /// <summary>How long it rests after it fired, in physics steps.</summary>
    public required int[] Cooldown { get; init; }

    /// <summary>What a weapon shows while the ability is ready.</summary>
    public Color[] col { get; init; } = [];
}
