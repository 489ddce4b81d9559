using System.Globalization;
using System.Text;

namespace Brivo.Arena;

/// <summary>Blocks of ice with snow on them, in any size.</summary>
internal static class Ice
{
    private const float Friction = 0.2f;
    private const float Line = 12;

    /// <summary>A block whose place is the middle of its foot, so that it melts down onto what bears it.</summary>
    /// <param name="left">Its height at its left end; with another on the right, its top is a slope.</param>
    public static SceneObject Block(float from, float to, float foot, float left, float right)
    {
        var half = (to - from) / 2;
        var drops = new Particles("water-drop")
        {
            Radius = half * 0.8f,
            Speed = (0.5f, 3),
            Gravity = 1,
            Life = (0.4f, 0.9f),
            Size = (0.2f, 0.5f),
            Order = 1,
        };
        var block = Build(new((from + to) / 2, foot), [new(-half, left), new(half, right), new(half, 0), new(-half, 0)]);
        block.Add(drops);
        block.Add(new DrippingIce { Drops = drops });
        return block;
    }

    /// <summary>A piece that swims, most of it under water.</summary>
    public static SceneObject Floe(float from, float to, float top)
    {
        var half = (to - from) / 2;
        return Build(
            new((from + to) / 2, top),
            [
                new(-half, 0),
                new(half, 0),
                new(half, -1.6f),
                new(half * 0.8f, -3.4f),
                new(half * 0.3f, -4.6f),
                new(-half * 0.4f, -4.1f),
                new(-half * 0.86f, -2.9f),
                new(-half, -1.3f),
            ]
        );
    }

    /// <param name="outline">Clockwise, beginning with the two ends of the top.</param>
    private static SceneObject Build(Vector2 at, Vector2[] outline)
    {
        var (low, high) = (outline[0], outline[0]);
        foreach (var point in outline)
            (low, high) = (Vector2.Min(low, point), Vector2.Max(high, point));
        Vector2[] drawn = [.. outline.Select(point => 100 * new Vector2(point.X - low.X, high.Y - point.Y))];
        return new("Ice", Layer.Ground, at, tag: Tags.Ground)
        {
            new Polygon(outline) { Friction = Friction },
            new Sprite(Draw(drawn, 100 * (high - low))) { At = (low + high) / 2 },
        };
    }

    private static string Draw(Vector2[] outline, Vector2 size)
    {
        var picture = new StringBuilder();
        var shape =
            $"<path d='M{string.Join('L', outline.Select(point => string.Create(CultureInfo.InvariantCulture, $"{point.X:0.#} {point.Y:0.#}")))}Z'";
        picture.Append(
            CultureInfo.InvariantCulture,
            $"<svg xmlns='http://www.w3.org/2000/svg' viewBox='{-Line / 2} {-Line / 2} {size.X + Line} {size.Y + Line}'>"
        );
        picture.Append(
            $"<defs><linearGradient id='b' x1='0' y1='0' x2='0' y2='1'><stop offset='0' stop-color='#9fe6ff'/><stop offset='1' stop-color='#3a92e0'/></linearGradient><clipPath id='c'>{shape}/></clipPath></defs>"
        );
        picture.Append($"{shape} fill='url(#b)'/><g clip-path='url(#c)'>");
        Facets(picture, size.X, size.Y);
        Snow(picture, outline[0], outline[1]);
        picture.Append($"</g>{shape} fill='none' stroke='#120e26' stroke-width='{Line}' stroke-linejoin='round'/></svg>");
        return picture.ToString();
    }

    /// <summary>Planes in the ice that catch the light or lie in the dark, from one side to the other.</summary>
    private static void Facets(StringBuilder picture, float w, float h)
    {
        var count = Math.Max(2, (int)(w / 130));
        var step = w / count;
        for (var i = 0; i < count; i++)
        {
            var (x, lean, deep) = (i * step, step * (0.3f + i * 0.618f % 0.6f), h * (0.45f + i * 0.382f % 0.5f));
            picture.Append(
                CultureInfo.InvariantCulture,
                $"<path d='M{x:0} 0 H{x + step * 0.7f:0} L{x + lean:0} {deep:0}Z' fill='#fff' opacity='{0.16f + i % 3 * 0.07f:0.##}'/>"
            );
            picture.Append(
                CultureInfo.InvariantCulture,
                $"<path d='M{x + lean:0} {deep:0} L{x + step * 1.1f:0} {h:0} H{x + step * 0.2f:0}Z' fill='#174fa8' opacity='{0.14f + i % 2 * 0.08f:0.##}'/>"
            );
            picture.Append(
                CultureInfo.InvariantCulture,
                $"<path d='M{x + step * 0.7f:0} 0 L{x + lean:0} {deep:0} l{step * 0.16f:0} {h * 0.2f:0}' fill='none' stroke='#fff' stroke-width='5' stroke-linejoin='round' opacity='0.6'/>"
            );
        }
    }

    private static void Snow(StringBuilder picture, Vector2 left, Vector2 right)
    {
        ReadOnlySpan<float> lengths = [34, 58, 26, 46, 70, 30];
        var tufts = Math.Max(2, (int)MathF.Round((right.X - left.X) / 70));
        var step = (left - right) / tufts;
        picture.Append(CultureInfo.InvariantCulture, $"<path d='M{left.X} {left.Y} L{right.X} {right.Y} v22");
        for (var i = 0; i < tufts; i++)
            picture.Append(CultureInfo.InvariantCulture, $" q{step.X / 2:0.#} {step.Y / 2 + lengths[i % 6]:0.#} {step.X:0.#} {step.Y:0.#}");
        picture.Append("Z' fill='#fff' stroke='#bfe4ff' stroke-width='7'/>");
    }
}
