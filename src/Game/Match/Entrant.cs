using Brivo.Fighters;

namespace Brivo.Match;

/// <summary>One who fights in a match.</summary>
public sealed record Entrant
{
    /// <summary>0 a person, 1 to 3 a bot of growing strength.</summary>
    public int Kind { get; init; }

    /// <summary>A person who steers with a stick and buttons.</summary>
    public bool HasButtons { get; init; }

    /// <summary>A person for whom the controls are laid out the other way round.</summary>
    public bool LeftHanded { get; init; }

    public int Team { get; init; }

    public Outfit Outfit { get; init; } = new(Fighters.Outfit.Ink);

    /// <summary>By number: for the first hand, for the second, and for a foot. 0 is drawn, −1 is none.</summary>
    public IReadOnlyList<int> Weapons { get; init; } = [];

    public float Size { get; init; } = 1;

    /// <summary>The share of every damage that he takes.</summary>
    public float DamageTaken { get; init; } = 1;

    /// <summary>The start of the arena that he takes; none: that of his slot.</summary>
    public int? Start { get; init; }
}
