using System.Runtime.InteropServices;
using SkiaSharp;

namespace Brivo.Runtime;

/// <summary>Takes pictures of a running world without a window. They look as the window's do.</summary>
public sealed class Film : IDisposable
{
    /// <summary>Pictures in a strip that can still be looked at.</summary>
    private const int Most = 120;

    private readonly World world;
    private readonly Atlas atlas = new() { Patience = { Most = TimeSpan.MaxValue } };
    private readonly DrawList list = new();
    private readonly Painter painter;
    private readonly Dictionary<PixelSurface, SKSurface> surfaces = [];
    private readonly List<(SKImage Picture, string Caption)> strip = [];
    private readonly SKSurface screen;

    public Film(World world, int width = 1280, int height = 720)
    {
        this.world = world;
        painter = new Painter(atlas, list);
        atlas.Mosaics.Settled = (slot, cell) => cell.CopyTo(Own(slot.Rack).Canvas, slot.Area);
        screen = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
    }

    /// <summary>Another world, whose picture stands under each of this one.</summary>
    public Film? Below { get; init; }

    /// <summary>The world as it is now, row by row from the top.</summary>
    public Color[] Shoot()
    {
        using var picture = Take();
        var pixels = new Color[picture.Width * picture.Height];
        using var map = picture.PeekPixels();
        map.GetPixelSpan<Color>().CopyTo(pixels);
        return pixels;
    }

    /// <summary>Writes the world as it is now to a PNG file.</summary>
    public void Save(string path)
    {
        using var picture = Take();
        Write(picture, path);
    }

    /// <summary>How often every second picture was dropped, as the strip grew too long; who fills it should go on as much more seldom.</summary>
    public int Thinned { get; private set; }

    /// <summary>Adds the world as it is now to the strip.</summary>
    public void Keep(string caption = "")
    {
        strip.Add((Take(), caption));
        if (strip.Count < Most)
            return;
        for (var i = strip.Count - 1; i > 0; i -= 2)
        {
            strip[i].Picture.Dispose();
            strip.RemoveAt(i);
        }
        Thinned++;
    }

    /// <summary>Writes the kept pictures side by side to a PNG file and begins a new strip.</summary>
    public void SaveStrip(string path, int columns = 4)
    {
        if (strip.Count == 0)
            return;
        const int gap = 4;
        columns = Math.Min(columns, strip.Count);
        var (width, height) = (strip[0].Picture.Width + gap, strip[0].Picture.Height + gap);
        using var sheet = SKSurface.Create(new SKImageInfo(columns * width - gap, (strip.Count + columns - 1) / columns * height - gap));
        for (var i = 0; i < strip.Count; i++)
        {
            var (picture, caption) = strip[i];
            var (x, y) = (i % columns * width, i / columns * height);
            sheet.Canvas.DrawImage(picture, x, y, SKSamplingOptions.Default);
            Font.Of(Weight.Bold).Write(sheet.Canvas, caption, x + 8, y + 22, 18);
            picture.Dispose();
        }
        strip.Clear();
        using var all = sheet.Snapshot();
        Write(all, path);
    }

    public void Dispose()
    {
        foreach (var (picture, _) in strip)
            picture.Dispose();
        Below?.Dispose();
        foreach (var surface in surfaces.Values)
            surface.Dispose();
        screen.Dispose();
        atlas.Dispose();
    }

    internal static void Write(Color[] pixels, int width, int height, string path)
    {
        using var picture = SKImage.FromPixelCopy(
            new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque),
            MemoryMarshal.AsBytes<Color>(pixels)
        );
        Write(picture, path);
    }

    private static void Write(SKImage picture, string path)
    {
        if (Path.GetDirectoryName(Path.GetFullPath(path)) is { } folder)
            Directory.CreateDirectory(folder);
        using var file = File.Create(path);
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        data.SaveTo(file);
    }

    private SKImage Take()
    {
        var size = screen.Canvas.DeviceClipBounds;
        painter.Paint(world, size.Width, size.Height, share: 1);
        screen.Canvas.Clear(Straight(list.Background));
        foreach (var batch in list.Batches)
            Draw(screen.Canvas, batch);
        return Below == null ? screen.Snapshot() : Stack(screen.Snapshot(), Below.Take());
    }

    private static SKImage Stack(SKImage upper, SKImage lower)
    {
        using var both = SKSurface.Create(new SKImageInfo(upper.Width, upper.Height + lower.Height));
        both.Canvas.DrawImage(upper, 0, 0, SKSamplingOptions.Default);
        both.Canvas.DrawImage(lower, 0, upper.Height, SKSamplingOptions.Default);
        upper.Dispose();
        lower.Dispose();
        return both.Snapshot();
    }

    /// <summary>The film's own part of a surface that others fill.</summary>
    private SKSurface Own(PixelSurface of)
    {
        if (!surfaces.TryGetValue(of, out var surface))
            surfaces[of] = surface = SKSurface.Create(
                new SKImageInfo(PixelSurface.Side, PixelSurface.Side, SKColorType.Rgba8888, SKAlphaType.Premul)
            );
        return surface;
    }

    private void Draw(SKCanvas canvas, Batch batch)
    {
        using var image = batch.Surface is Sheet sheet ? sheet.Look() : Own(batch.Surface).Snapshot();
        using var shader = image.ToShader(SKShaderTileMode.Clamp, SKShaderTileMode.Clamp, new SKSamplingOptions(SKFilterMode.Linear));
        using var paint = new SKPaint { Shader = shader };
        canvas.Save();
        canvas.ClipRect(
            new SKRect(batch.Clip.Left, batch.Clip.Top, batch.Clip.Right, batch.Clip.Bottom),
            SKClipOperation.Intersect,
            antialias: false
        );
        const int most = ushort.MaxValue / 4;
        for (var first = 0; first < batch.Count; first += most)
            Draw(canvas, paint, list.Corners.Slice((batch.First + first) * 4, Math.Min(most, batch.Count - first) * 4));
        canvas.Restore();
    }

    private static void Draw(SKCanvas canvas, SKPaint paint, ReadOnlySpan<Corner> corners)
    {
        var places = new SKPoint[corners.Length];
        var textures = new SKPoint[corners.Length];
        var colours = new SKColor[corners.Length];
        var order = new ushort[corners.Length / 4 * 6];
        for (var i = 0; i < corners.Length; i++)
        {
            var corner = corners[i];
            places[i] = new SKPoint(corner.Position.X, corner.Position.Y);
            textures[i] = new SKPoint(corner.Texture.X * PixelSurface.Side, corner.Texture.Y * PixelSurface.Side);
            colours[i] = Straight(corner.Colour);
        }
        for (var i = 0; i < order.Length; i++)
            order[i] = (ushort)(i / 6 * 4 + DrawList.Triangles[i % 6]);
        canvas.DrawVertices(SKVertices.CreateCopy(SKVertexMode.Triangles, places, textures, colours, order), SKBlendMode.Modulate, paint);
    }

    /// <summary>Skia multiplies the alpha in itself.</summary>
    private static SKColor Straight(Color colour) =>
        colour.A == 0
            ? default
            : new SKColor(
                (byte)Math.Min(255, colour.R * 255 / colour.A),
                (byte)Math.Min(255, colour.G * 255 / colour.A),
                (byte)Math.Min(255, colour.B * 255 / colour.A),
                colour.A
            );
}
