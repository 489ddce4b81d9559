using Brivo.Arena;
using Brivo.Kit;

namespace Brivo.Editor;

/// <summary>A button with the kind of piece on it that it places.</summary>
/// <param name="number">Of the kind.</param>
public sealed class TileFace(int number) : Face
{
    private const float CornerRadius = 13;

    /// <summary>Of the button's width, for one unit of the level.</summary>
    private const float Scale = 0.29f;

    /// <summary>Of what comes in any size.</summary>
    private static readonly Vector2 Sample = new(2.5f, 2);

    public string Hint { get; } = EditorTexts.Of(TileKind.All[number]);

    /// <summary>It is what a press on the board places.</summary>
    public bool Chosen { get; set; }

    protected override void Paint(Painter painter, Area area)
    {
        PaintMark(painter, area, CornerRadius);
        painter.Box(area, Chosen ? Hue.Green.Light : Hue.Ink.Fade(0.6f), CornerRadius);
        painter.Box(area.Grow(-3), Shade(Chosen ? Hue.Green : Hue.Night).Face, CornerRadius - 3);
        var (place, kind) = (Place.On(Object), TileKind.All[number]);
        var size = (1 + 0.08f * Glow - 0.1f * Down) * Scale * area.Width;
        var ground = new Placement(place.ToPage(area.Centre), place.Right * size, place.Up * size, Vector2.Zero);
        kind.Look.Paint(
            painter,
            ground,
            new(Vector2.Zero, 0, kind.IsScalable ? Sample : kind.Size * Math.Min(1, 2.6f / kind.Size.X), kind.IsRound),
            Vector2.One
        );
    }
}
