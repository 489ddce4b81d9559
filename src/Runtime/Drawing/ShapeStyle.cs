using System.Globalization;
using System.Xml.Linq;
using SkiaSharp;

namespace Brivo.Runtime;

/// <summary>How a shape of a drawing is painted. All but its opacity goes on from a group to what is in it.</summary>
internal readonly record struct ShapeStyle()
{
    public string Fill { get; init; } = "#000";

    public string Stroke { get; init; } = "none";

    public string Dashes { get; init; } = "none";

    public float Width { get; init; } = 1;

    public SKStrokeCap Cap { get; init; }

    public SKStrokeJoin Join { get; init; }

    public float FillOpacity { get; init; } = 1;

    public float Opacity { get; init; } = 1;

    public ShapeStyle With(XElement element)
    {
        var look = this with { Opacity = 1 };
        foreach (var attribute in element.Attributes())
            look = attribute.Name.LocalName switch
            {
                "fill" => look with { Fill = attribute.Value },
                "stroke" => look with { Stroke = attribute.Value },
                "stroke-dasharray" => look with { Dashes = attribute.Value },
                "stroke-width" => look with { Width = Number(attribute) },
                "stroke-linecap" => look with { Cap = Enum.Parse<SKStrokeCap>(attribute.Value, ignoreCase: true) },
                "stroke-linejoin" => look with { Join = Enum.Parse<SKStrokeJoin>(attribute.Value, ignoreCase: true) },
                "fill-opacity" => look with { FillOpacity = Number(attribute) },
                "opacity" => look with { Opacity = Number(attribute) },
                "xmlns"
                or "viewBox"
                or "id"
                or "transform"
                or "clip-path"
                or "d"
                or "x"
                or "y"
                or "width"
                or "height"
                or "cx"
                or "cy"
                or "r"
                or "rx"
                or "ry" => look,
                var other => throw new FormatException($"no drawing knows of '{other}'"),
            };
        return look;
    }

    private static float Number(XAttribute attribute) => float.Parse(attribute.Value, CultureInfo.InvariantCulture);
}
