using System.Collections.Concurrent;

namespace Brivo.Runtime;

/// <summary>Rasterises pieces of drawings while the play goes on.</summary>
internal sealed class Rasteriser
{
    /// <summary>Pieces for which it is worth calling others.</summary>
    private const int Many = 8;

    private readonly Pool large = new(Cell.Size, places: 32);

    /// <summary>Pages full of small worlds need hundreds, and wait for frames rather than for work if few are ready at a time.</summary>
    private readonly Pool small = new(new(64), places: 128);

    private readonly ConcurrentQueue<(Mosaic Drawing, int Piece, Cell Cell)> finished = [];

    /// <summary>Begins pieces of a drawing aside. They come one by one.</summary>
    public void Take(Mosaic drawing, int[] pieces) =>
        Task.Run(async () =>
        {
            foreach (var piece in pieces)
            {
                await PoolFor(drawing, piece).Places.WaitAsync();
                finished.Enqueue((drawing, piece, Draw(drawing, piece)));
            }
        });

    public bool HasFinished => !finished.IsEmpty;

    /// <param name="next">The next piece that is ready; its cell is to be returned.</param>
    /// <returns>Whether there was any.</returns>
    public bool Finished(out (Mosaic Drawing, int Piece, Cell Cell) next) => finished.TryDequeue(out next);

    public void Return((Mosaic Drawing, int Piece, Cell Cell) used)
    {
        var pool = PoolFor(used.Drawing, used.Piece);
        pool.Free.Add(used.Cell);
        pool.Places.Release();
    }

    /// <summary>Draws pieces at once, and many of them with every hand at work. Each cell lasts until the next is asked for.</summary>
    public IEnumerable<(int Piece, Cell Cell)> Hurry(Mosaic drawing, int[] pieces)
    {
        foreach (var some in pieces.Chunk(2 * Environment.ProcessorCount))
        foreach (var (piece, cell) in some.Length < Many ? some.Select(Begin) : some.AsParallel().Select(Begin).ToArray())
        {
            yield return (piece, cell);
            PoolFor(drawing, piece).Free.Add(cell);
        }

        (int Piece, Cell Cell) Begin(int piece) => (piece, Draw(drawing, piece));
    }

    private Cell Draw(Mosaic drawing, int piece)
    {
        var pool = PoolFor(drawing, piece);
        var cell = pool.Free.TryTake(out var used) ? used : new Cell(pool.Size);
        cell.Draw(drawing.Key.Art, drawing.Size, drawing.Key.Wrap, drawing.Pieces[piece].Part);
        return cell;
    }

    private Pool PoolFor(Mosaic drawing, int piece)
    {
        var needed = drawing.Pieces[piece].Part.Size + new Point(2 * Cell.Rim);
        return needed.X <= small.Size.X && needed.Y <= small.Size.Y ? small : large;
    }

    /// <summary>Cells of one size.</summary>
    /// <param name="places">Pieces that may lie ready: whoever is faster than the frames waits.</param>
    private sealed class Pool(Point size, int places)
    {
        public Point Size { get; } = size;

        public ConcurrentBag<Cell> Free { get; } = [];

        public SemaphoreSlim Places { get; } = new(places);
    }
}
