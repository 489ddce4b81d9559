namespace Brivo.Weapons;

/// <summary>A list of colours, by team or by ability.</summary>
public sealed class ColorSheme(params Color[] colors)
{
    public static readonly ColorSheme Teams = new(Duel.TeamColour.Bright);

    public Color[] Colors { get; } = colors;
}
