namespace Brivo.Runtime;

public sealed partial class Painter
{
    /// <summary>Words in one or more lines; the place is their middle, or the middle of their left or right edge.</summary>
    public void Text(ReadOnlySpan<char> text, Vector2 at, in Lettering lettering, float angle = 0)
    {
        if (lettering.Outline > 0)
            Letters(text, at, lettering, angle, lettering.OutlineColour, lettering.Outline);
        Letters(text, at, lettering, angle, lettering.Colour, 0);
    }

    private void Letters(ReadOnlySpan<char> text, Vector2 at, in Lettering lettering, float angle, Color colour, float outline)
    {
        var font = Font.Of(lettering.Weight);
        var ready = Ready(colour);
        var size = lettering.Size;
        var (right, up) = (SceneObject.Turn(Vector2.UnitX, angle) * size, SceneObject.Turn(Vector2.UnitY, angle) * size);
        (right, up) = (axisX * right.X + axisY * right.Y, axisX * up.X + axisY * up.Y);
        var pixels = up.Length();
        if (pixels < 1)
            return;
        var upright = Math.Abs(right.Y) < 0.01f && Math.Abs(up.X) < 0.01f;
        // Letters at rest on a page have the page's own measures.
        var zooms = Math.Abs(PixelsPerUnit / atlas.Mosaics.Anchor - 1) > 1e-3f;
        var start = ToPixels(at);
        var height = (text.Count('\n') * Font.LineHeight - Font.CapitalHeight) / 2;
        foreach (var line in text.EnumerateLines())
        {
            var along = lettering.Align == Align.Left ? 0 : font.Measure(line) * (lettering.Align == Align.Right ? -1 : -0.5f);
            foreach (var letter in line.EnumerateRunes())
            {
                var (glyph, advance) = font.Find(letter);
                var tile = atlas.Letters.Find(font, glyph, pixels, outline * pixels, zooms);
                if (tile.Tile.Surface != null)
                {
                    var pen = start + right * along + up * height;
                    if (upright)
                        pen = new Vector2(MathF.Round(pen.X), MathF.Round(pen.Y));
                    var (across, rise) = (right * (tile.Width / 2), up * (tile.Height / 2));
                    QuadOfPixels(tile.Tile, pen + right * tile.Left + up * tile.Top + across - rise, across, rise, ready);
                }
                along += advance;
            }
            height -= Font.LineHeight;
        }
    }
}
