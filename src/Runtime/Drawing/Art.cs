using System.Collections.Concurrent;
using System.Reflection;
using System.Text;
using SkiaSharp;

namespace Brivo.Runtime;

/// <summary>One drawing, ready to be rasterised at any size. Never changes, so all worlds share it.</summary>
internal sealed class Art(string name, SKPicture picture)
{
    /// <summary>Drawing units in one unit of the world.</summary>
    public const float PerUnit = 100;

    private const float RimWidth = 11;

    private Art? rim;

    public string Name { get; } = name;

    public float Width { get; } = picture.CullRect.Width;

    public float Height { get; } = picture.CullRect.Height;

    /// <summary>In units of the world.</summary>
    public Vector2 Size { get; } = new Vector2(picture.CullRect.Width, picture.CullRect.Height) / PerUnit;

    /// <summary>Its shape in white, a little larger all around.</summary>
    public Art Rim => rim ??= new Art($"{Name} rim", Grow(picture)) { Slow = true };

    /// <summary>It takes so long to rasterise that a running play may do without it for a moment.</summary>
    public bool Slow { get; private init; }

    /// <summary>Draws it with the upper left corner of its box at the origin.</summary>
    public void Draw(SKCanvas canvas) => canvas.DrawPicture(picture);

    private static SKPicture Grow(SKPicture shape)
    {
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(new SKRect(0, 0, shape.CullRect.Width + 2 * RimWidth, shape.CullRect.Height + 2 * RimWidth));
        // What shines through is no part of the shape.
        using var white = SKColorFilter.CreateColorMatrix([0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 4, -2]);
        using var paint = new SKPaint { ColorFilter = white };
        const int sides = 16;
        for (var side = 0; side < sides; side++)
        {
            var (sin, cos) = MathF.SinCos(side * MathF.Tau / sides);
            canvas.DrawPicture(shape, RimWidth * (1 + cos), RimWidth * (1 + sin), paint);
        }
        return recorder.EndRecording();
    }
}

/// <summary>The drawings that programs brought along: .svg files embedded in their assemblies, known by name without ending.</summary>
public static class Drawings
{
    private static readonly ConcurrentDictionary<string, Lazy<Art>> Known = new();
    private static readonly ConcurrentDictionary<Assembly, bool> Assemblies = new();

    public static IEnumerable<string> Names => Known.Keys.Where(static name => !name.StartsWith('<')).Order(StringComparer.Ordinal);

    /// <summary>Makes an assembly's drawings known. Two of the same name are an error.</summary>
    public static void AddFrom(Assembly assembly)
    {
        if (!Assemblies.TryAdd(assembly, true))
            return;
        foreach (var file in assembly.GetManifestResourceNames())
            if (file.EndsWith(".svg", StringComparison.Ordinal))
            {
                var name = file[..^4];
                if (!Known.TryAdd(name, new Lazy<Art>(() => Read(name, assembly.GetManifestResourceStream(file)!))))
                    throw new InvalidOperationException($"There are two drawings '{name}'; the second is in {assembly.GetName().Name}.");
            }
    }

    public static bool Has(string name) => Known.ContainsKey(name);

    /// <summary>In the drawing's own units.</summary>
    public static Vector2 SizeOf(string name) => Need(name).Size;

    /// <summary>An error names the drawing if it is missing.</summary>
    internal static void MustHave(string name)
    {
        if (!Known.ContainsKey(name) && !name.StartsWith('<'))
            throw new InvalidOperationException(
                $"There is no drawing '{name}': no {name}.svg is embedded in {string.Join(" or ", Assemblies.Keys.Select(assembly => assembly.GetName().Name))}."
            );
    }

    /// <summary>A drawing by name, or from its own text.</summary>
    internal static Art Need(string name)
    {
        if (Known.TryGetValue(name, out var found))
            return found.Value;
        MustHave(name);
        return Known.GetOrAdd(name, static text => new Lazy<Art>(() => Read(text, new MemoryStream(Encoding.UTF8.GetBytes(text))))).Value;
    }

    private static Art Read(string name, Stream file)
    {
        try
        {
            using (file)
                return new Art(name, SvgReader.Read(file));
        }
        catch (Exception problem)
        {
            throw new InvalidOperationException($"The drawing '{name}' can't be read: {problem.Message}.", problem);
        }
    }
}
