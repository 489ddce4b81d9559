namespace Brivo.Fighters;

/// <summary>What a fighter wears, a person or a bot, and in which colours.</summary>
/// <param name="Colours">A character for each part of the body; see <see cref="ColourCode"/>.</param>
/// <param name="Outline">0 none, 1 in the team's colour, 2 white.</param>
/// <param name="LookNumber">1 is none.</param>
public sealed record Outfit(string Colours, int Outline = 1, int LookNumber = 1)
{
    /// <summary>Everybody begins in ink.</summary>
    public const string Ink = "FFFFFFFFFFF";

    /// <summary>Worn in place of the look.</summary>
    public Clothes Clothes { get; init; }
}
