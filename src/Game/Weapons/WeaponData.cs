using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>The numbers that tune a weapon's abilities, each by the number of the ability; the last of a row holds for all that follow.</summary>
public sealed class WeaponData
{
    /// <summary>How long an ability runs, in physics steps.</summary>
    public required int[] RunSteps { get; init; }

    /// <summary>How long it rests after it fired, in physics steps.</summary>
    public required int[] CooldownSteps { get; init; }

    /// <summary>What a weapon shows while the ability is ready; the team's colour where there is none.</summary>
    public Color[] ReadyColours { get; init; } = [];

    /// <summary>What it shows while it rests.</summary>
    public Color RestColour { get; init; } = new(0.5f, 0.5f, 0.56f);

    /// <summary>When a bot fires it.</summary>
    public FiringHint[] FiringHints { get; init; } = [FiringHint.Hit];

    internal static T Of<T>(T[] row, int ability) => row[Math.Min(ability, row.Length - 1)];
}
