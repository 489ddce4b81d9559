namespace Brivo.Runtime;

/// <summary>Colours are written straight: the alpha says how much covers, red, green and blue stay as they are.</summary>
public static class Colours
{
    /// <summary>A colour as drawings write it: 0x1fd0ff.</summary>
    public static Color Hex(uint rgb, float alpha = 1) =>
        new((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb, (byte)(Math.Clamp(alpha, 0, 1) * 255 + 0.5f));

    /// <summary>The same colour with its alpha multiplied. (The operator * would darken it.)</summary>
    public static Color Fade(this Color colour, float alpha) =>
        new(colour.R, colour.G, colour.B, (byte)(Math.Clamp(alpha, 0, 1) * colour.A + 0.5f));

    /// <summary>Each part of one colour by the same part of the other.</summary>
    public static Color Times(this Color one, Color other) =>
        new((byte)(one.R * other.R / 255), (byte)(one.G * other.G / 255), (byte)(one.B * other.B / 255), (byte)(one.A * other.A / 255));

    /// <summary>Between two colours; what is transparent lends no hue.</summary>
    public static Color Blend(Color from, Color to, float t)
    {
        var (one, other) = (from.A * (1 - t), to.A * t);
        var alpha = one + other;
        if (alpha <= 0)
            return new Color(to.R, to.G, to.B, (byte)0);
        return new Color(
            (byte)((from.R * one + to.R * other) / alpha + 0.5f),
            (byte)((from.G * one + to.G * other) / alpha + 0.5f),
            (byte)((from.B * one + to.B * other) / alpha + 0.5f),
            (byte)(alpha + 0.5f)
        );
    }
}
