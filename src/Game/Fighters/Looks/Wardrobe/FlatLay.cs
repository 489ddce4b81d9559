using System.Globalization;
using System.Xml.Linq;

namespace Brivo.Fighters;

/// <summary>Draws clothes without a body: laid out flat, with arms and legs a little apart.</summary>
internal static class FlatLay
{
    /// <summary>In degrees.</summary>
    private const float ArmSpread = 28,
        LegSpread = 14;

    private const int Margin = 4;

    /// <summary>At most so many times as high as wide: trousers stand on their card, and don't lie across it.</summary>
    private const float Long = 1.4f;

    /// <returns>The text of a drawing.</returns>
    public static string Draw(IReadOnlyList<LookPiece> pieces)
    {
        var corners = new List<Vector2>();
        var drawing = new XElement("svg");
        foreach (var (piece, place) in pieces.SelectMany(Places).OrderBy(static one => one.Place.Layer))
            drawing.Add(Lay(piece, place, corners));
        if (corners.Count == 0)
            return "";
        var (low, high) = (corners.Aggregate(Vector2.Min) - new Vector2(Margin), corners.Aggregate(Vector2.Max) + new Vector2(Margin));
        var narrow = Math.Max(0, (high.Y - low.Y) / Long - (high.X - low.X)) / 2;
        (low.X, high.X) = (low.X - narrow, high.X + narrow);
        drawing.Add(new XAttribute("viewBox", Invariant($"{low.X:0} {low.Y:0} {high.X - low.X:0} {high.Y - low.Y:0}")));
        return drawing.ToString(SaveOptions.DisableFormatting);
    }

    /// <summary>Where the parts of the body lie that wear it: the joint from which each hangs, in drawing units from the hip, its turn, and how far below the joint its middle is.</summary>
    private static IEnumerable<(LookPiece Piece, Spot Place)> Places(LookPiece piece)
    {
        Spot[] spots = piece.On switch
        {
            BodyPart.Head => [new(6, 0, -175, 0, 0)],
            BodyPart.Chest => [new(5, 0, -118, 0, 0)],
            BodyPart.Belly => [new(4, 0, -46, 0, 0)],
            BodyPart.Arms => [new(3, -16, -154, ArmSpread, 48), new(3, 16, -154, -ArmSpread, 48)],
            BodyPart.Hands => [new(3, -16, -154, ArmSpread, 142), new(3, 16, -154, -ArmSpread, 142)],
            BodyPart.Legs => [new(1, -8, 0, LegSpread, 54), new(1, 8, 0, -LegSpread, 54)],
            BodyPart.Feet => [new(2, -8, 0, LegSpread, 154), new(2, 8, 0, -LegSpread, 154)],
            BodyPart.FrontFoot => [new(2, 8, 0, -LegSpread, 154)],
            _ => [new(2, -8, 0, LegSpread, 154)],
        };
        return spots.Select(spot => (piece, piece.Behind ? spot with { Layer = 0 } : spot));
    }

    private static XElement Lay(LookPiece piece, Spot spot, List<Vector2> corners)
    {
        using var file = typeof(FlatLay).Assembly.GetManifestResourceStream($"{piece.Drawing}.svg")!;
        var drawing = XElement.Load(file);
        var size = 100 * Drawings.SizeOf(piece.Drawing);
        var box = drawing
            .Attribute("viewBox")!
            .Value.Split(' ')
            .Select(static text => float.Parse(text, CultureInfo.InvariantCulture))
            .ToArray();
        var middle = new Vector2(100 * piece.X, spot.Down - 100 * piece.Y);
        var (sin, cos) = MathF.SinCos(spot.Turn * MathF.PI / 180);
        foreach (var (x, y) in ((float, float)[])[(-1, -1), (-1, 1), (1, -1), (1, 1)])
        {
            var corner = middle + size * new Vector2(x, y) / 2;
            corners.Add(new(spot.X + cos * corner.X - sin * corner.Y, spot.Y + sin * corner.X + cos * corner.Y));
        }
        var start = middle - size / 2 - new Vector2(box[0], box[1]);
        var group = new XElement(
            "g",
            drawing.Attributes().Where(static attribute => !attribute.IsNamespaceDeclaration && attribute.Name != "viewBox"),
            new XAttribute(
                "transform",
                Invariant($"translate({spot.X} {spot.Y}) rotate({spot.Turn}) translate({start.X:0.#} {start.Y:0.#})")
            ),
            drawing.Elements()
        );
        foreach (var colour in group.DescendantsAndSelf().Attributes().Where(static attribute => attribute.Value.StartsWith('#')))
            colour.Value = Dyed(colour.Value, piece.Dye);
        return group;
    }

    private static string Dyed(string colour, Color dye)
    {
        var digits = colour.Length == 4 ? string.Concat(colour[1..].Select(static digit => $"{digit}{digit}")) : colour[1..];
        var cloth = Colours.Hex(uint.Parse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture));
        return $"#{cloth.R * dye.R / 255:x2}{cloth.G * dye.G / 255:x2}{cloth.B * dye.B / 255:x2}";
    }

    private static string Invariant(FormattableString text) => FormattableString.Invariant(text);

    /// <param name="Layer">From back to front.</param>
    private readonly record struct Spot(int Layer, float X, float Y, float Turn, float Down);
}
