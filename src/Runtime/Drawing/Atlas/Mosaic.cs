namespace Brivo.Runtime;

/// <summary>A drawing at one density: a single tile, or a grid of pieces of which only those are rasterised that somebody sees.</summary>
internal sealed class Mosaic
{
    private readonly Piece[] pieces;

    public Mosaic(MosaicKey key, Point size)
    {
        (Key, Size, Rim) = (key, size, Vector2.One / size.ToVector2());
        pieces = [.. Cell.Parts(size).Select(part => new Piece { Part = part })];
        foreach (ref var piece in pieces.AsSpan())
            (piece.From, piece.To) = Shares(piece.Part);
    }

    /// <param name="whole">Has all of it.</param>
    public Mosaic(MosaicKey key, SheetPicture whole)
    {
        (Key, Rim) = (key, whole.Rim);
        pieces =
        [
            new Piece
            {
                From = -Rim,
                To = Vector2.One + Rim,
                Tile = whole,
                State = State.There,
            },
        ];
    }

    public enum State
    {
        Missing,
        Awaited,
        Clear,
        There,
    }

    public MosaicKey Key { get; }

    /// <summary>In pixels.</summary>
    public Point Size { get; }

    /// <summary>Width of the clear rim around it as a share of its own width and height.</summary>
    public Vector2 Rim { get; }

    public Span<Piece> Pieces => pieces;

    /// <summary>The share of its pieces that can be shown.</summary>
    public float Ready
    {
        get
        {
            var ready = 0;
            foreach (ref readonly var piece in Pieces)
                ready += piece.State is State.Clear or State.There ? 1 : 0;
            return (float)ready / pieces.Length;
        }
    }

    /// <summary>All of it, if it lies on a common sheet.</summary>
    public SheetPicture? Whole => pieces is [{ State: State.There, Slot: null } only] ? only.Tile : null;

    /// <summary>Forgets what lay on sheets that are gone.</summary>
    /// <returns>Whether that was all.</returns>
    public bool Forget()
    {
        var left = false;
        foreach (ref var piece in Pieces)
        {
            if (piece.State == State.There && piece.Tile.IsGone)
                piece.State = State.Missing;
            left |= piece.State != State.Missing;
        }
        return !left;
    }

    /// <summary>The outer pieces have the drawing's rim, too.</summary>
    private (Vector2 From, Vector2 To) Shares(Rectangle part)
    {
        var whole = Size.ToVector2();
        return (
            new(part.Left == 0 ? -Rim.X : part.Left / whole.X, part.Top == 0 ? -Rim.Y : part.Top / whole.Y),
            new(part.Right == Size.X ? 1 + Rim.X : part.Right / whole.X, part.Bottom == Size.Y ? 1 + Rim.Y : part.Bottom / whole.Y)
        );
    }

    /// <summary>One field of the grid.</summary>
    public struct Piece
    {
        /// <summary>In pixels of the drawing.</summary>
        public Rectangle Part;

        /// <summary>Its corners, in shares from the drawing's upper left one.</summary>
        public Vector2 From,
            To;

        public State State;

        /// <summary>Measured for the whole drawing, as if all of it lay there.</summary>
        public SheetPicture Tile;

        /// <summary>Where it lies; none if the drawing is whole.</summary>
        public Slot? Slot;
    }
}

/// <param name="Level">Of density, in shares of a step to the double.</param>
internal readonly record struct MosaicKey(Art Art, int Level, bool Wrap)
{
    public const int Levels = 16;
}

/// <summary>A drawing as it is to be painted.</summary>
/// <param name="Stretched">Blown up so far that its rim would show as a wide blur: it is cut within its outermost pixels.</param>
internal readonly record struct Drawn(Mosaic Mosaic, bool Stretched = false)
{
    /// <summary>What lies around it, in shares of its size.</summary>
    public Vector2 Rim => Stretched ? Vector2.Zero : Mosaic.Rim;

    /// <summary>How much is cut off on each side.</summary>
    public Vector2 Cut => Stretched ? Mosaic.Rim / 2 : Vector2.Zero;
}
