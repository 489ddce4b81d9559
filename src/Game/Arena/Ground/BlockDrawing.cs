using System.Globalization;
using System.Text;

namespace Brivo.Arena;

/// <summary>Writes the drawing of a block, in any size: a dark outline, a cover that hangs over its edge, and stones in its body.</summary>
internal static class BlockDrawing
{
    private const float Line = 12;
    private const float Round = 29;

    public static string Block(GroundMaterial stuff, float width, float height) =>
        Picture(
            stuff,
            width * 100,
            height * 100,
            string.Create(CultureInfo.InvariantCulture, $"<rect width='{width * 100}' height='{height * 100}' rx='{Round}'")
        );

    /// <param name="below">The underside from the right end to the left, from the middle of the block and up, in units of the world.</param>
    public static string Island(GroundMaterial stuff, float width, float height, IEnumerable<Vector2> below)
    {
        var (w, h) = (width * 100, height * 100);
        var path = new StringBuilder();
        path.Append(CultureInfo.InvariantCulture, $"<path d='M0 {Round} Q0 0 {Round} 0 H{w - Round} Q{w} 0 {w} {Round}");
        foreach (var point in below)
            path.Append(CultureInfo.InvariantCulture, $" L{w / 2 + point.X * 100:0.#} {h / 2 - point.Y * 100:0.#}");
        return Picture(stuff, w, h, path.Append("Z'").ToString());
    }

    /// <param name="outline">The start of a shape, to which paint can be added.</param>
    private static string Picture(GroundMaterial stuff, float w, float h, string outline)
    {
        var picture = new StringBuilder();
        picture.Append(
            CultureInfo.InvariantCulture,
            $"<svg xmlns='http://www.w3.org/2000/svg' viewBox='{-Line / 2} {-Line / 2} {w + Line} {h + Line}'>"
        );
        picture.Append(
            CultureInfo.InvariantCulture,
            $"<defs><linearGradient id='b' x1='0' y1='0' x2='0' y2='1'><stop offset='0' stop-color='{stuff.Top}'/><stop offset='1' stop-color='{stuff.Bottom}'/></linearGradient><clipPath id='c'>{outline}/></clipPath></defs>"
        );
        picture.Append(CultureInfo.InvariantCulture, $"{outline} fill='url(#b)'/><g clip-path='url(#c)'>");
        Stones(picture, w, h);
        Cover(picture, stuff, w, Math.Min(30, h / 3));
        picture.Append(
            CultureInfo.InvariantCulture,
            $"</g><rect x='{Line / 2}' y='{Line / 4}' width='{w - Line}' height='20' rx='10' fill='{stuff.Edge}'/>"
        );
        picture.Append(
            CultureInfo.InvariantCulture,
            $"{outline} fill='none' stroke='#120e26' stroke-width='{Line}' stroke-linejoin='round'/></svg>"
        );
        return picture.ToString();
    }

    private static void Cover(StringBuilder picture, GroundMaterial stuff, float w, float depth)
    {
        picture.Append(CultureInfo.InvariantCulture, $"<path d='M0 0 H{w} V{depth}");
        if (stuff.CoverHangs)
        {
            ReadOnlySpan<float> lengths = [22, 37, 15, 30];
            var tufts = Math.Max(1, (int)MathF.Round(w / 94));
            for (var i = 0; i < tufts; i++)
                picture.Append(CultureInfo.InvariantCulture, $" q{-w / tufts / 2:0.#} {lengths[i % 4]} {-w / tufts:0.#} 0");
        }
        picture.Append(CultureInfo.InvariantCulture, $" H0Z' fill='{stuff.Cover}'/>");
    }

    private static void Stones(StringBuilder picture, float w, float h)
    {
        // A spread that looks like chance and is the same for every block of a size.
        for (var i = 1; i <= w * h / 24000; i++)
        {
            var (x, y) = (i * 0.618f % 1 * (w - 90), 78 + i * 0.755f % 1 * (h - 110));
            if (y < h - 30)
                picture.Append(
                    CultureInfo.InvariantCulture,
                    $"<rect x='{x + 20:0}' y='{y:0}' width='{24 + i % 5 * 9}' height='{15 + i % 3 * 5}' rx='9' fill='#fff' opacity='{0.03f + i % 3 * 0.015f:0.###}'/>"
                );
        }
    }
}
