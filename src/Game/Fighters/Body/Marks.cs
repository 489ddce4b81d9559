namespace Brivo.Fighters;

/// <summary>Marks every stickman.</summary>
public sealed class Human : Component;

/// <summary>Marks a part that takes its colour from the player's colour code.</summary>
public sealed class ColouredPart : Component
{
    /// <summary>Place of the part's character in the code.</summary>
    public required int Index { get; init; }
}

/// <summary>Marks a piece of the bright rim around a stickman.</summary>
public sealed class FighterRim : Component;
