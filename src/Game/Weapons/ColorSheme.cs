namespace Brivo.Weapons;

/// <summary>A list of colours, by team or by ability.</summary>
public sealed class ColorSheme(params Color[] colors)
{
    public static readonly ColorSheme Teams = new(new(0x1f, 0xd0, 0xff), new(0xff, 0xc2, 0x1a), new(0x58, 0xf0, 0x6a), new(0xff, 0x66, 0xff));

    public Color[] Colors { get; } = colors;
}
