namespace Brivo.Runtime;

public sealed partial class Painter
{
    private readonly List<int> missing = [];

    /// <summary>A part of a drawing from a corner along two edges, in pixels. Pieces of a large one meet without a seam.</summary>
    private void Patch(in Drawn drawing, Vector2 from, Vector2 to, Vector2 corner, Vector2 across, Vector2 down, Color colour)
    {
        var cut = drawing.Cut;
        (from, to) = (cut + from * (Vector2.One - 2 * cut), cut + to * (Vector2.One - 2 * cut));
        var patch = new Patching(from, to, corner, across, down, colour);
        if (drawing.Mosaic.Whole is { } whole)
            Add(whole, patch, from, to);
        else
            Patch(drawing.Mosaic, patch);
    }

    private void Patch(Mosaic mosaic, in Patching patch)
    {
        // The view moves on, so what is near its edge is needed soon.
        var near = clip;
        near.Inflate(clip.Height / 16, clip.Height / 16);
        missing.Clear();
        for (var i = 0; i < mosaic.Pieces.Length; i++)
        {
            ref readonly var piece = ref mosaic.Pieces[i];
            if (piece.State is Mosaic.State.Clear or Mosaic.State.Awaited || !patch.Touches(piece, near))
                continue;
            // First of all, or it would make way for the missing ones.
            if (piece.State == Mosaic.State.There)
                atlas.Racks.Touch(piece);
            else
                missing.Add(i);
        }
        if (missing.Count > 0)
            atlas.Mosaics.Fetch(mosaic, missing);
        Mosaic? instead = null;
        foreach (ref readonly var piece in mosaic.Pieces)
        {
            if (piece.State == Mosaic.State.Clear || !patch.Touches(piece, clip))
                continue;
            if (piece.State == Mosaic.State.There)
                Add(piece.Tile, patch, piece.From, piece.To);
            else
                Replace(instead ??= atlas.Mosaics.Instead(mosaic), patch, piece.From, piece.To);
        }
    }

    /// <summary>Shows a part of a drawing as it is there at another density.</summary>
    private void Replace(Mosaic? other, in Patching patch, Vector2 from, Vector2 to)
    {
        atlas.LeftOut |= other == null;
        if (other == null)
            return;
        foreach (ref readonly var piece in other.Pieces)
            if (piece.State == Mosaic.State.There && Add(piece.Tile, patch, Vector2.Max(from, piece.From), Vector2.Min(to, piece.To)))
                atlas.Racks.Touch(piece);
    }

    /// <summary>Adds what lies both in the patch and between two points of the drawing.</summary>
    /// <returns>Whether there was anything.</returns>
    private bool Add(in SheetPicture tile, in Patching patch, Vector2 from, Vector2 to)
    {
        (from, to) = (Vector2.Max(from, patch.From), Vector2.Min(to, patch.To));
        if (to.X <= from.X || to.Y <= from.Y)
            return false;
        var (start, end) = (tile.At(from.X, from.Y), tile.At(to.X, to.Y));
        var corners = list.Add(tile.Surface, clip);
        corners[0] = new Corner(patch.At(from.X, from.Y), start, patch.Colour);
        corners[1] = new Corner(patch.At(to.X, from.Y), new Vector2(end.X, start.Y), patch.Colour);
        corners[2] = new Corner(patch.At(to.X, to.Y), end, patch.Colour);
        corners[3] = new Corner(patch.At(from.X, to.Y), new Vector2(start.X, end.Y), patch.Colour);
        return true;
    }

    /// <summary>Where a part of a drawing is to be seen.</summary>
    /// <param name="From">In shares of the drawing, like <paramref name="To"/>.</param>
    /// <param name="Corner">In pixels, like the two edges that leave it.</param>
    private readonly record struct Patching(Vector2 From, Vector2 To, Vector2 Corner, Vector2 Across, Vector2 Down, Color Colour)
    {
        /// <summary>From a point of the drawing to one of the picture.</summary>
        public Vector2 At(float x, float y) => Corner + Across * ((x - From.X) / (To.X - From.X)) + Down * ((y - From.Y) / (To.Y - From.Y));

        /// <summary>Whether any of a piece lies in an area of the picture, roughly.</summary>
        public bool Touches(in Mosaic.Piece piece, Rectangle area)
        {
            var (from, to) = (Vector2.Max(From, piece.From), Vector2.Min(To, piece.To));
            if (to.X <= from.X || to.Y <= from.Y)
                return false;
            var (one, other) = (At(from.X, from.Y), At(to.X, to.Y));
            var (third, fourth) = (At(to.X, from.Y), At(from.X, to.Y));
            var low = Vector2.Min(Vector2.Min(one, other), Vector2.Min(third, fourth));
            var high = Vector2.Max(Vector2.Max(one, other), Vector2.Max(third, fourth));
            return low.X < area.Right && high.X > area.Left && low.Y < area.Bottom && high.Y > area.Top;
        }
    }
}
