using System.Collections.Concurrent;

namespace Brivo.Runtime;

/// <summary>Rasterises pieces of drawings while the play goes on.</summary>
internal sealed class Rasteriser
{
    /// <summary>Pieces for which it is worth calling others.</summary>
    private const int Many = 8;

    private readonly ConcurrentBag<Cell> free = [];
    private readonly ConcurrentQueue<(Mosaic Drawing, int Piece, Cell Cell)> finished = [];

    /// <summary>Pieces that may lie ready: whoever is faster than the frames waits. Pages full of small worlds need hundreds.</summary>
    private readonly SemaphoreSlim places = new(32);

    /// <summary>Begins pieces of a drawing aside. They come one by one.</summary>
    public void Take(Mosaic drawing, int[] pieces) =>
        Task.Run(async () =>
        {
            foreach (var piece in pieces)
            {
                await places.WaitAsync();
                finished.Enqueue((drawing, piece, Draw(drawing, piece)));
            }
        });

    public bool HasFinished => !finished.IsEmpty;

    /// <param name="next">The next piece that is ready; its cell is to be returned.</param>
    /// <returns>Whether there was any.</returns>
    public bool Finished(out (Mosaic Drawing, int Piece, Cell Cell) next) => finished.TryDequeue(out next);

    public void Return(Cell cell)
    {
        free.Add(cell);
        places.Release();
    }

    /// <summary>Draws pieces at once, and many of them with every hand at work. Each cell lasts until the next is asked for.</summary>
    public IEnumerable<(int Piece, Cell Cell)> Hurry(Mosaic drawing, int[] pieces)
    {
        foreach (var some in pieces.Chunk(2 * Environment.ProcessorCount))
        foreach (var (piece, cell) in some.Length < Many ? some.Select(Begin) : some.AsParallel().Select(Begin).ToArray())
        {
            yield return (piece, cell);
            free.Add(cell);
        }

        (int Piece, Cell Cell) Begin(int piece) => (piece, Draw(drawing, piece));
    }

    private Cell Draw(Mosaic drawing, int piece)
    {
        var cell = free.TryTake(out var used) ? used : new Cell();
        cell.Draw(drawing.Key.Art, drawing.Size, drawing.Key.Wrap, drawing.Pieces[piece].Part);
        return cell;
    }
}
