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
internal abstract class PixelSurface
{
    /// <summary>Width and height in pixels. One size for all, so that the memory of one serves the next.</summary>
    public const int Side = 1024;

    /// <summary>Nothing on it will be shown again.</summary>
    public bool IsGone { get; set; }
}

/// <summary>Quads that one call can draw.</summary>
internal readonly record struct Batch(PixelSurface Surface, Rectangle Clip, int First, int Count);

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

    /// <summary>What lies behind them all.</summary>
    public Color Background { get; private set; }

    public ReadOnlySpan<Corner> Corners => corners.AsSpan(0, Quads * 4);

    public Corner[] Buffer => corners;

    public void Clear(int width, int height, Color background)
    {
        (Width, Height, Background, Quads) = (width, height, background, 0);
        Batches.Clear();
    }

    /// <summary>Room for the four corners of a quad, in turn around it.</summary>
    public Span<Corner> Add(PixelSurface surface, Rectangle clip)
    {
        if (Quads * 4 == corners.Length)
            Array.Resize(ref corners, corners.Length * 2);
        if (Batches.Count > 0 && Batches[^1] is var last && last.Surface == surface && last.Clip == clip)
            Batches[^1] = last with { Count = last.Count + 1 };
        else
            Batches.Add(new Batch(surface, clip, Quads, 1));
        return corners.AsSpan(Quads++ * 4, 4);
    }
}
