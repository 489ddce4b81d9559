namespace Brivo.Runtime;

/// <summary>Colours over 0 to 1.</summary>
public sealed class Gradient(params (float At, Color Colour)[] stops)
{
    public Color At(float t)
    {
        for (var i = 1; i < stops.Length; i++)
            if (t <= stops[i].At)
                return Colours.Blend(
                    stops[i - 1].Colour,
                    stops[i].Colour,
                    Math.Clamp((t - stops[i - 1].At) / Math.Max(stops[i].At - stops[i - 1].At, 1e-6f), 0, 1)
                );
        return stops[^1].Colour;
    }

    /// <summary>One colour all along, fading as this one does.</summary>
    public Gradient In(Color colour) => new([.. stops.Select(stop => (stop.At, new Color(colour.R, colour.G, colour.B, stop.Colour.A)))]);
}
