using Brivo.Kit;

namespace Brivo.Editor;

/// <summary>A field with all colours: hues from left to right, light above and dark below. A finger takes the one under it.</summary>
public sealed class ColourPicker : Graphic, ITouchable
{
    private const int Columns = 36;

    private static readonly Color[] Hues = [.. Enumerable.Range(0, Columns + 1).Select(column => Pure(column / (float)Columns))];

    /// <summary>The colour that was taken.</summary>
    public Signal<Color> Taken { get; } = new();

    public void PointerDown(in Pointer pointer) => PointerDrag(pointer);

    public void PointerDrag(in Pointer pointer)
    {
        var place = Place.On(Object);
        var at = Vector2.Clamp(place.ToOwn(pointer.Position) / place.Size, Vector2.Zero, Vector2.One);
        var hue = Pure(at.X);
        Taken.Tell(at.Y > 0.5f ? Colours.Blend(hue, Color.White, 2 * at.Y - 1) : Colours.Blend(Color.Black, hue, 2 * at.Y));
    }

    protected override void Paint(Painter painter, Area area)
    {
        painter.Box(area.Grow(4), Hue.Ink, 10);
        var (width, half) = (area.Width / Columns, area.Height / 2);
        for (var column = 0; column < Columns; column++)
        {
            var left = area.Left + column * width;
            painter.Box(new(left, area.Bottom + half, width + 0.5f, half), Color.White, Hues[column]);
            painter.Box(new(left, area.Bottom, width + 0.5f, half), Hues[column], Color.Black);
        }
    }

    private static Color Pure(float hue) => new(Part(hue), Part(hue - 1 / 3f), Part(hue - 2 / 3f));

    /// <summary>Full around its own place on the circle of colours, and nothing across from it.</summary>
    private static float Part(float away) => Math.Clamp(2 - 6 * Math.Abs(MathF.IEEERemainder(away, 1)), 0, 1);
}
