namespace Brivo.Weapons;

/// <summary>A list of colours, by team or by ability.</summary>
public sealed class ColorSheme(params Color[] colors)
{
    public Color[] Colors { get; } = colors;
}
