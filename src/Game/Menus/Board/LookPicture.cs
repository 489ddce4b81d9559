using Brivo.Fighters;

namespace Brivo.Menus;

/// <summary>A look on its card. Where one sees the head through it, that has its own colour.</summary>
/// <param name="head">The colour of whoever would wear it.</param>
public sealed class LookPicture(Look look, Color head) : Graphic
{
    protected override void Paint(Painter painter, Area area)
    {
        var size = Drawings.SizeOf(look.Name);
        area = Area.Around(area.Centre, size * Math.Min(area.Width / size.X, area.Height / size.Y));
        // What has that colour is as large as the whole look.
        foreach (var piece in look.Pieces)
            if (piece.HasHeadColour || piece.IsAccent)
                painter.Drawing(piece.Drawing, area, piece.IsAccent ? SkinTint.Accent(head) : head);
        painter.Drawing(look.Name, area, Color.White);
    }
}
