using System.Collections.Concurrent;
using System.Text;

namespace Brivo.Arena;

/// <summary>A small picture of every arena, drawn from the arena itself: its sky and what can be touched in it.</summary>
public static class ArenaPicture
{
    private const float Width = 42, Height = 24, Middle = 5.5f;

    private static readonly ConcurrentDictionary<int, string> Known = new();

    /// <summary>The drawing of an arena, as text; it is 16 wide to 9 high.</summary>
    public static string Of(int arena) => Known.GetOrAdd(arena, Draw);

    private static string Draw(int arena)
    {
        var look = Look.Of(arena) ?? Look.Of(21)!;
        var text = new StringBuilder();
        text.Append(FormattableString.Invariant($"<svg xmlns='http://www.w3.org/2000/svg' viewBox='{-Width / 2} {-Middle - Height / 2} {Width} {Height}'>"));
        text.Append($"<linearGradient id='sky' x1='0' y1='0' x2='0' y2='1'><stop stop-color='{Hex(look.Top)}'/><stop offset='1' stop-color='{Hex(look.Bottom)}'/></linearGradient>");
        text.Append(FormattableString.Invariant($"<rect x='{-Width / 2}' y='{-Middle - Height / 2}' width='{Width}' height='{Height}' fill='url(#sky)'/>"));
        foreach (var collider in Arenas.Find(arena)?.Build().GetAllBelow<Collider>() ?? [])
            if (Paint(collider) is { } paint)
                Shape(text, collider, paint);
        return text.Append("</svg>").ToString();
    }

    private static string? Paint(Collider collider) => (collider.Object.Layer, collider.IsTrigger) switch
    {
        (Layer.Lava, _) => "#ff7a2a",
        (_, true) => null,
        (Layer.Ground, _) => collider.Object.Tag == Tags.SpringGround ? "#ff5a6a" : "#2a2350",
        _ => "#5a4f8a",
    };

    private static void Shape(StringBuilder text, Collider collider, string paint)
    {
        Vector2[] corners = collider switch
        {
            Polygon polygon => polygon.Points,
            Box { Size: var size } => Rectangle(size),
            Capsule { Size: var size } => Rectangle(size),
            Circle { Radius: var radius } => [.. Enumerable.Range(0, 12).Select(turn => radius * new Vector2(MathF.Cos(turn * MathF.Tau / 12), MathF.Sin(turn * MathF.Tau / 12)))],
            _ => [],
        };
        text.Append($"<path fill='{paint}' stroke='#8ef0b0' stroke-width='0.35' stroke-linejoin='round' d='");
        for (var i = 0; i < corners.Length; i++)
        {
            var at = collider.Object.ToWorld(collider.At + corners[i]);
            text.Append(FormattableString.Invariant($"{(i == 0 ? 'M' : 'L')}{at.X:0.##} {-at.Y:0.##}"));
        }
        text.Append("Z'/>");
    }

    private static Vector2[] Rectangle(Vector2 size) =>
        [new(-size.X / 2, size.Y / 2), new(size.X / 2, size.Y / 2), new(size.X / 2, -size.Y / 2), new(-size.X / 2, -size.Y / 2)];

    private static string Hex(Color colour) => $"#{colour.R:x2}{colour.G:x2}{colour.B:x2}";
}
