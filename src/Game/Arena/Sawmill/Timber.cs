/*
 * Build makes a solid box and a sprite of the same size, whose picture Draw writes as SVG text at
 * 100 units to one unit of the world. The picture uses no chance, so equal sizes give equal text.
 * Later shapes cover earlier ones, which fixes the order: body, rows of boards, light top board,
 * outline.
 */
using System.Globalization;
using System.Text;

namespace Brivo.Arena;

/// <summary>Ground of sawn boards, in any size.</summary>
internal static class Timber
{
    private const float Line = 12;

    /// <param name="x">Its middle.</param>
    public static SceneObject Build(float x, float top, float width, float height) =>
        new("Timber", Layer.Ground, new(x, top - height / 2), tag: Tags.Ground)
        {
            new Box(width, height),
            new Sprite(Draw(width * 100, height * 100)),
        };

    private static string Draw(float w, float h)
    {
        var picture = new StringBuilder();
        // Half the outline's width falls outside the body, so the view is 6 larger on every side
        // to keep it whole. The invariant culture keeps a decimal comma out of the numbers, which
        // would break the SVG.
        picture.Append(
            CultureInfo.InvariantCulture,
            $"<svg xmlns='http://www.w3.org/2000/svg' viewBox='{-Line / 2} {-Line / 2} {w + Line} {h + Line}'>"
        );
        picture.Append(
            "<defs><linearGradient id='b' x1='0' y1='0' x2='0' y2='1'><stop offset='0' stop-color='#b4713c'/><stop offset='1' stop-color='#5e3428'/></linearGradient></defs>"
        );
        picture.Append(CultureInfo.InvariantCulture, $"<rect width='{w}' height='{h}' rx='10' fill='url(#b)'/>");
        // A height of 130 gives rows at 34, 76 and 118. Stopping 10 short of the bottom avoids a
        // sliver of a board.
        for (var (y, row) = (34f, 0); y < h - 10; y += 42, row++)
        {
            picture.Append(CultureInfo.InvariantCulture, $"<path d='M0 {y} H{w}' stroke='#3c2020' stroke-width='7'/>");
            // The remainder shifts the joints from row to row, so they start at 90, 227 and 154
            // and do not line up.
            for (var x = 90f + row * 137 % 210; x < w - 30; x += 270)
                picture.Append(
                    CultureInfo.InvariantCulture,
                    $"<path d='M{x:0} {y} v{Math.Min(42, h - y):0}' stroke='#3c2020' stroke-width='7'/><path d='M{x + 40:0} {y + 22} h{60 + x % 70:0}' stroke='#e0a060' stroke-width='4' stroke-linecap='round' opacity='0.35'/><circle cx='{x + 14:0}' cy='{y + 20}' r='4' fill='#2a1616'/>"
                );
        }
        picture.Append(
            CultureInfo.InvariantCulture,
            $"<rect width='{w}' height='32' rx='10' fill='#d89250'/><rect x='8' y='3' width='{w - 16}' height='13' rx='6' fill='#ffd08a'/>"
        );
        for (var x = 150f; x < w - 60; x += 190)
            picture.Append(CultureInfo.InvariantCulture, $"<path d='M{x:0} 2 V32' stroke='#7a4526' stroke-width='6'/>");
        picture.Append(
            CultureInfo.InvariantCulture,
            $"<rect width='{w}' height='{h}' rx='10' fill='none' stroke='#120e26' stroke-width='{Line}'/></svg>"
        );
        return picture.ToString();
    }
}
