namespace Brivo.Runtime;

public sealed partial class Painter
{
    /// <summary>A plain area with round corners.</summary>
    public void Box(Area area, Color colour, float radius = 0) => Box(area, colour, colour, radius);

    /// <summary>An area whose colour runs from top to bottom.</summary>
    public void Box(Area area, Color top, Color bottom, float radius = 0)
    {
        if (area.Width <= 0 || area.Height <= 0)
            return;
        radius = Math.Min(radius, Math.Min(area.Width, area.Height) / 2);
        var round = radius * PixelsPerUnit >= 0.5f;
        var tile = round ? atlas.Shapes.Disc(radius * PixelsPerUnit) : atlas.Shapes.Square();
        var pixel = 1 / PixelsPerUnit;
        // The corners with their soft rims, then what lies between them, stretched from the tile's middle.
        var edge = round ? radius : Math.Min(pixel, Math.Min(area.Width, area.Height) / 2);
        var rim = round ? tile.Rim * 2 * radius : new Vector2(pixel);
        var inner = round ? 0.5f : tile.Rim.X;
        Span<float> x = [area.Left - rim.X, area.Left + edge, area.Right - edge, area.Right + rim.X];
        Span<float> y = [area.Top + rim.Y, area.Top - edge, area.Bottom + edge, area.Bottom - rim.Y];
        Span<float> share = [-tile.Rim.X, inner, 1 - inner, 1 + tile.Rim.X];
        for (var row = 0; row < 3; row++)
        {
            var (upper, lower) = (Ready(Blend(y[row])), Ready(Blend(y[row + 1])));
            for (var column = 0; column < 3; column++)
                if (x[column + 1] > x[column] && y[row] > y[row + 1])
                    Piece(
                        tile,
                        new Area(x[column], y[row + 1], x[column + 1] - x[column], y[row] - y[row + 1]),
                        tile.At(share[column], share[row]),
                        tile.At(share[column + 1], share[row + 1]),
                        upper,
                        lower
                    );
        }

        Color Blend(float height) => top == bottom ? top : Colours.Blend(top, bottom, Math.Clamp((area.Top - height) / area.Height, 0, 1));
    }

    public void Disc(Vector2 centre, float radius, Color colour)
    {
        var tile = atlas.Shapes.Disc(radius * PixelsPerUnit);
        Quad(tile, centre, new Vector2(radius, 0), new Vector2(0, radius), Ready(colour));
    }
}
