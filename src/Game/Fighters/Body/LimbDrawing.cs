namespace Brivo.Fighters;

/// <summary>Writes the drawings of limbs: a shape with round ends that runs from one width to another. Sizes are in the world's units.</summary>
internal static class LimbDrawing
{
    /// <summary>The plain shape, white, to be tinted; with a rim it is that much larger all around.</summary>
    public static string Shape(float length, float top, float bottom, float rim = 0) =>
        Picture(length, Math.Max(top, bottom) + 2 * rim, Outline(length, top + 2 * rim, bottom + 2 * rim, "fill='#fff'"));

    /// <summary>What lies over the tinted shape: a sheen that turns black into ink, and one light edge.</summary>
    public static string Light(float length, float top, float bottom)
    {
        var width = Math.Max(top, bottom);
        var edge =
            length > 0
                ? FormattableString.Invariant(
                    $"<path d='M{-22 * top:0.#} {-34 * length:0.#} L{-22 * bottom:0.#} {30 * length:0.#}' stroke='#6a76cc' stroke-width='{20 * width:0.#}' stroke-linecap='round' opacity='0.6'/>"
                )
                : FormattableString.Invariant(
                    $"<circle cx='{-14 * width:0.#}' cy='{-17 * width:0.#}' r='{13 * width:0.#}' fill='#6a76cc' opacity='0.65'/>"
                );
        return Picture(length, width, Outline(length, top, bottom, "fill='#8791e6' opacity='0.2'") + edge);
    }

    private static string Picture(float length, float width, string content)
    {
        var (across, along) = (100 * width + 4, 100 * (length + width) + 4);
        return FormattableString.Invariant(
            $"<svg xmlns='http://www.w3.org/2000/svg' viewBox='{-across / 2:0.#} {-along / 2:0.#} {across:0.#} {along:0.#}'>{content}</svg>"
        );
    }

    private static string Outline(float length, float top, float bottom, string paint)
    {
        var (half, one, other) = (50 * length, 50 * top, 50 * bottom);
        return FormattableString.Invariant(
            $"<path d='M{-one:0.#} {-half:0.#} A{one:0.#} {one:0.#} 0 0 1 {one:0.#} {-half:0.#} L{other:0.#} {half:0.#} A{other:0.#} {other:0.#} 0 0 1 {-other:0.#} {half:0.#} Z' {paint}/>"
        );
    }
}
