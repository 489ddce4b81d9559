using System.Globalization;
using System.Text;

namespace Brivo.Games;

/// <summary>Rooms that hang together and fall as one block.</summary>
/// <param name="Colour">Of the walls.</param>
/// <param name="Roof">Of what feet stand on.</param>
/// <param name="Columns">From the left: the storey where each begins, and the one over its last.</param>
public sealed record Rooms(string Colour, string Roof, params (int From, int To)[] Columns)
{
    /// <summary>Every shape, as it is drawn first.</summary>
    public static IReadOnlyList<Rooms> All { get; } =
    [
        new("#ff6f61", "#ffb3a1", (0, 2), (0, 2)),
        new("#35b6e8", "#a5e8ff", (0, 1), (0, 1), (0, 1)),
        new("#ffb02e", "#ffe08a", (0, 2), (0, 1)),
        new("#8a6bff", "#cdbcff", (0, 1), (0, 2), (0, 1)),
        new("#2fc58c", "#a4f5cd", (0, 1), (0, 2), (1, 2)),
        new("#ff7fc0", "#ffc6e6", (0, 2), (0, 1), (0, 1)),
    ];

    public int Height => Columns.Max(static column => column.To);

    /// <summary>The same rooms after a quarter turn to the left: what were storeys are columns now, from the highest on.</summary>
    public Rooms Turned() =>
        new(
            Colour,
            Roof,
            [
                .. Enumerable
                    .Range(1, Height)
                    .Select(down => Height - down)
                    .Select(storey =>
                        (
                            Array.FindIndex(Columns, column => column.From <= storey && storey < column.To),
                            Array.FindLastIndex(Columns, column => column.From <= storey && storey < column.To) + 1
                        )
                    ),
            ]
        );

    /// <summary>One drawing of all of it: walls, windows with somebody at home behind most, and flat roofs.</summary>
    public string Draw()
    {
        const int Cell = 270,
            Line = 11;
        var (width, height) = (Columns.Length * Cell, Height * Cell);
        var (frames, walls, details) = (new StringBuilder(), new StringBuilder(), new StringBuilder());
        for (var i = 0; i < Columns.Length; i++)
        {
            var (from, to) = Columns[i];
            var (x, top, foot) = (i * Cell, height - to * Cell, height - from * Cell);
            Box(frames, x, top, Cell, foot - top, "#14122b");
            Box(walls, x + Line, top + Line, Cell - 2 * Line, foot - top - 2 * Line, Colour);
            if (i > 0 && (Math.Max(from, Columns[i - 1].From), Math.Min(to, Columns[i - 1].To)) is var (low, high))
                Box(walls, x - Line - 1, height - high * Cell + Line, 2 * Line + 2, (high - low) * Cell - 2 * Line, Colour);
            for (var storey = from; storey < to; storey++)
                Window(details, x + Cell / 2, height - storey * Cell - Cell / 2 + 8, i + 2 * storey + Columns.Length);
            Box(details, x + Line, top + Line, Cell - 2 * Line, 26, Roof);
        }
        return string.Create(
            CultureInfo.InvariantCulture,
            $"<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 {width} {height}'>{frames}{walls}{details}</svg>"
        );
    }

    private static void Window(StringBuilder into, int x, int y, int kind)
    {
        Box(into, x - 66, y - 58, 132, 124, "#14122b");
        Box(into, x - 54, y - 46, 108, 100, kind % 3 == 0 ? "#3b3f86" : "#ffe9a3");
        into.Append(
            CultureInfo.InvariantCulture,
            $"{(kind % 3) switch
        {
            // A cat, a plant, or nobody.
            1 => $"<path d='M{x - 30} {y + 54}V{y + 4}L{x - 26} {y - 18}L{x - 10} {y - 4}H{x + 10}L{x + 26} {y - 18}L{x + 30} {y + 4}V{y + 54}Z' fill='#14122b'/>",
            2 => $"<path d='M{x - 4} {y + 30}C{x - 44} {y + 12} {x - 34} {y - 18} {x - 30} {y - 24}C{x - 8} {y - 14} {x - 2} {y + 4} {x} {y + 14}C{x + 4} {y - 8} {x + 18} {y - 22} {x + 34} {y - 26}C{x + 38} {y + 2} {x + 28} {y + 20} {x + 6} {y + 30}Z' fill='#2a9d6f'/><path d='M{x - 24} {y + 26}H{x + 24}L{x + 16} {y + 54}H{x - 16}Z' fill='#c2553d'/>",
            _ => $"<path d='M{x - 54} {y + 54}L{x + 10} {y - 46}H{x + 44}L{x - 20} {y + 54}Z' fill='#6f74c8'/>",
        }}"
        );
        Box(into, x - 76, y + 60, 152, 18, "#14122b");
    }

    private static void Box(StringBuilder into, int x, int y, int width, int height, string colour) =>
        into.Append(CultureInfo.InvariantCulture, $"<rect x='{x}' y='{y}' width='{width}' height='{height}' fill='{colour}'/>");
}
