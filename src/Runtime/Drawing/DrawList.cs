using System.Runtime.InteropServices;

namespace Brivo.Runtime;

/// <summary>A corner of a quad: pixels from the upper left of what it is drawn on, a place on its surface from 0 to 1, and a colour with the alpha multiplied in.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 4)]
internal struct Corner(Vector2 position, Vector2 texture, Color colour)
{
    public Vector2 Position = position;
    public Vector2 Texture = texture;
    public Color Colour = colour;
}

/// <summary>What quads take their pixels from.</summary>
internal class PixelSurface(int width, int height)
{
    public int Width { get; } = width;

    public int Height { get; } = height;
}

/// <summary>A surface that a camera fills.</summary>
internal sealed class Mirror : PixelSurface
{
    public Mirror(int width, int height)
        : base(width, height) => Mosaic = new(default, new SheetPicture(this, Vector2.Zero, Vector2.One, Vector2.Zero));

    /// <summary>The whole of it as a drawing.</summary>
    public Mosaic Mosaic { get; }
}

/// <summary>Quads that one call can draw.</summary>
internal readonly record struct Batch(PixelSurface Surface, Rectangle Clip, int First, int Count);

/// <summary>Batches for one target; none is the screen.</summary>
internal readonly record struct PaintPass(Mirror? Target, Color Background, int First, int Count);

/// <summary>One frame, ready for any canvas: nothing but quads in the order in which they lie over one another.</summary>
internal sealed class DrawList
{
    /// <summary>The corners of a quad that make its two triangles.</summary>
    public static ReadOnlySpan<byte> Triangles => [0, 1, 2, 0, 2, 3];

    private Corner[] corners = new Corner[4 * 1024];

    public int Width { get; private set; }

    public int Height { get; private set; }

    public int Quads { get; private set; }

    public List<Batch> Batches { get; } = [];

    public List<PaintPass> Passes { get; } = [];

    public ReadOnlySpan<Corner> Corners => corners.AsSpan(0, Quads * 4);

    public Corner[] Buffer => corners;

    public void Clear(int width, int height)
    {
        (Width, Height, Quads) = (width, height, 0);
        Batches.Clear();
        Passes.Clear();
    }

    public void BeginPass(Mirror? target, Color background) => Passes.Add(new PaintPass(target, background, Batches.Count, 0));

    /// <summary>Room for the four corners of a quad, in turn around it.</summary>
    public Span<Corner> Add(PixelSurface surface, Rectangle clip)
    {
        if (Quads * 4 == corners.Length)
            Array.Resize(ref corners, corners.Length * 2);
        var pass = Passes[^1];
        if (pass.Count > 0 && Batches[^1] is var last && last.Surface == surface && last.Clip == clip)
            Batches[^1] = last with { Count = last.Count + 1 };
        else
        {
            Batches.Add(new Batch(surface, clip, Quads, 1));
            Passes[^1] = pass with { Count = pass.Count + 1 };
        }
        return corners.AsSpan(Quads++ * 4, 4);
    }
}
