using System.Globalization;
using System.Xml.Linq;
using SkiaSharp;

namespace Brivo.Runtime;

/// <summary>Reads a drawing: shapes and groups of them, with gradients and clips. What it doesn't know is an error and never left out.</summary>
internal sealed class SvgReader
{
    private readonly SKCanvas canvas;
    private readonly Dictionary<string, XElement> named = [];

    private SvgReader(XElement drawing, SKCanvas canvas)
    {
        this.canvas = canvas;
        foreach (var element in drawing.Descendants())
            if (element.Attribute("id") is { } id)
                named[id.Value] = element;
    }

    public static SKPicture Read(Stream file)
    {
        var drawing = XElement.Load(file);
        if (Numbers(Text(drawing, "viewBox")) is not [var x, var y, > 0 and var width, > 0 and var height])
            throw new FormatException("its viewBox makes no sense");
        using var recorder = new SKPictureRecorder();
        var canvas = recorder.BeginRecording(new SKRect(0, 0, width, height));
        canvas.Translate(-x, -y);
        new SvgReader(drawing, canvas).DrawAll(drawing, new ShapeStyle().With(drawing));
        return recorder.EndRecording();
    }

    private void DrawAll(XElement group, ShapeStyle look)
    {
        foreach (var element in group.Elements())
            if (element.Name.LocalName is not ("defs" or "linearGradient" or "radialGradient" or "clipPath"))
                Draw(element, look.With(element));
    }

    private void Draw(XElement element, ShapeStyle look)
    {
        var before = canvas.Save();
        if (element.Attribute("transform") is { } transform)
            Move(transform.Value);
        if (element.Attribute("clip-path") is { } clip)
            using (var outline = Outline(Named(clip.Value).Elements().Single()))
                canvas.ClipPath(outline, antialias: true);
        // What overlaps within it must not shine through.
        var layered = look.Opacity < 1 && (element.Name.LocalName == "g" || look is { Fill: not "none", Stroke: not "none" });
        if (layered)
        {
            using var layer = new SKPaint { Color = SKColors.White.WithAlpha(Byte(look.Opacity)) };
            canvas.SaveLayer(layer);
            look = look with { Opacity = 1 };
        }
        if (element.Name.LocalName == "g")
            DrawAll(element, look);
        else
            using (var outline = Outline(element))
                Draw(outline, look);
        canvas.RestoreToCount(before);
    }

    private void Draw(SKPath outline, ShapeStyle look)
    {
        using var paint = new SKPaint { IsAntialias = true };
        if (look.Fill != "none")
        {
            Dip(paint, look.Fill, look.Opacity * look.FillOpacity, outline);
            canvas.DrawPath(outline, paint);
        }
        if (look.Stroke == "none")
            return;
        Dip(paint, look.Stroke, look.Opacity, outline);
        (paint.Style, paint.StrokeWidth, paint.StrokeCap, paint.StrokeJoin) = (SKPaintStyle.Stroke, look.Width, look.Cap, look.Join);
        using var dashes = look.Dashes == "none" ? null : SKPathEffect.CreateDash(Numbers(look.Dashes), 0);
        paint.PathEffect = dashes;
        canvas.DrawPath(outline, paint);
    }

    /// <param name="colour">Or a gradient, which spans the outline unless it has measures of its own.</param>
    private void Dip(SKPaint paint, string colour, float opacity, SKPath outline)
    {
        paint.Shader = null;
        if (!colour.StartsWith("url", StringComparison.Ordinal))
        {
            paint.Color = Colour(colour, opacity);
            return;
        }
        var gradient = Named(colour);
        var stops = gradient.Elements().ToArray();
        var colours = Array.ConvertAll(stops, static stop => Colour(Text(stop, "stop-color"), Number(stop, "stop-opacity", 1)));
        var places = Array.ConvertAll(stops, static stop => Number(stop, "offset"));
        var box = outline.TightBounds;
        var span =
            gradient.Attribute("gradientUnits")?.Value == "userSpaceOnUse"
                ? SKMatrix.Identity
                : new SKMatrix(box.Width, 0, box.Left, 0, box.Height, box.Top, 0, 0, 1);
        paint.Color = SKColors.White.WithAlpha(Byte(opacity));
        using var shader =
            gradient.Name.LocalName == "linearGradient"
                ? SKShader.CreateLinearGradient(
                    new SKPoint(Number(gradient, "x1"), Number(gradient, "y1")),
                    new SKPoint(Number(gradient, "x2", 1), Number(gradient, "y2")),
                    colours,
                    places,
                    SKShaderTileMode.Clamp,
                    span
                )
                : SKShader.CreateRadialGradient(
                    new SKPoint(Number(gradient, "cx", 0.5f), Number(gradient, "cy", 0.5f)),
                    Number(gradient, "r", 0.5f),
                    colours,
                    places,
                    SKShaderTileMode.Clamp,
                    span
                );
        paint.Shader = shader;
    }

    private static SKPath Outline(XElement shape)
    {
        if (shape.Name.LocalName == "path")
            return SKPath.ParseSvgPathData(Text(shape, "d")) ?? throw new FormatException($"no path is '{Text(shape, "d")}'");
        using var path = new SKPathBuilder();
        switch (shape.Name.LocalName)
        {
            case "rect":
                var box = SKRect.Create(Number(shape, "x"), Number(shape, "y"), Number(shape, "width"), Number(shape, "height"));
                var round = Number(shape, "rx", Number(shape, "ry"));
                path.AddRoundRect(box, Math.Min(round, box.Width / 2), Math.Min(Number(shape, "ry", round), box.Height / 2));
                break;
            case "circle":
                path.AddCircle(Number(shape, "cx"), Number(shape, "cy"), Number(shape, "r"));
                break;
            case "ellipse":
                var (centre, reach) = (
                    new SKPoint(Number(shape, "cx"), Number(shape, "cy")),
                    new SKSize(Number(shape, "rx"), Number(shape, "ry"))
                );
                path.AddOval(new SKRect(centre.X - reach.Width, centre.Y - reach.Height, centre.X + reach.Width, centre.Y + reach.Height));
                break;
            default:
                throw new FormatException($"<{shape.Name.LocalName}> is nothing that drawings are made of");
        }
        return path.Detach();
    }

    private void Move(string transform)
    {
        foreach (var step in transform.Split(')', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            var start = step.IndexOf('(');
            switch (step[..start], Numbers(step[(start + 1)..]))
            {
                case ("translate", [var x, var y]):
                    canvas.Translate(x, y);
                    break;
                case ("rotate", [var angle]):
                    canvas.RotateDegrees(angle);
                    break;
                case ("rotate", [var turn, var centreX, var centreY]):
                    canvas.RotateDegrees(turn, centreX, centreY);
                    break;
                case ("scale", [var size]):
                    canvas.Scale(size);
                    break;
                case ("scale", [var width, var height]):
                    canvas.Scale(width, height);
                    break;
                default:
                    throw new FormatException($"no move is '{step})'");
            }
        }
    }

    /// <param name="reference">In the form url(#name).</param>
    private XElement Named(string reference) =>
        named.GetValueOrDefault(reference[(reference.IndexOf('#') + 1)..^1]) ?? throw new FormatException($"nothing in it is {reference}");

    private static SKColor Colour(string text, float opacity) =>
        SKColor.TryParse(text, out var colour) ? colour.WithAlpha(Byte(opacity)) : throw new FormatException($"no colour is '{text}'");

    private static byte Byte(float share) => (byte)MathF.Round(share * 255);

    private static string Text(XElement element, string name) =>
        element.Attribute(name)?.Value ?? throw new FormatException($"a <{element.Name.LocalName}> has no {name}");

    private static float Number(XElement element, string name, float otherwise = 0) =>
        element.Attribute(name) is { } found ? float.Parse(found.Value, CultureInfo.InvariantCulture) : otherwise;

    private static float[] Numbers(string text) =>
        Array.ConvertAll(
            text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries),
            static number => float.Parse(number, CultureInfo.InvariantCulture)
        );
}
