namespace Brivo.Runtime;

public sealed partial class Painter
{
    /// <summary>A straight line with round ends.</summary>
    public void Line(Vector2 from, Vector2 to, float width, Color colour) => Line([from, to], width, width, colour, colour);

    /// <summary>A line through points with round ends; its width and colour run from end to end.</summary>
    public void Line(ReadOnlySpan<Vector2> points, float startWidth, float endWidth, Color start, Color end)
    {
        Span<(float, Color)> ends = [(startWidth, start), (endWidth, end)];
        Ribbon(points, ends, roundEnds: true);
    }

    public void Ring(Vector2 centre, float radius, float width, Color colour) => Arc(centre, radius, width, 0, 1, colour);

    /// <summary>A part of a ring, from one share of the turn to another, clockwise from the top.</summary>
    public void Arc(Vector2 centre, float radius, float width, float from, float to, Color colour)
    {
        var steps = Math.Clamp((int)(MathF.Sqrt(radius * PixelsPerUnit) * 6 * Math.Abs(to - from)), 3, 96);
        Span<Vector2> points = stackalloc Vector2[steps + 1];
        for (var i = 0; i <= steps; i++)
        {
            var (sin, cos) = MathF.SinCos((from + (to - from) * i / steps) * MathF.Tau);
            points[i] = centre + new Vector2(sin, cos) * radius;
        }
        Ribbon(points, [(width, colour)], roundEnds: Math.Abs(to - from) < 1);
    }

    /// <param name="stops">Widths and colours, either evenly spread from end to end or one for each point.</param>
    internal void Ribbon(ReadOnlySpan<Vector2> points, ReadOnlySpan<(float Width, Color Colour)> stops, bool roundEnds)
    {
        if (points.Length < 2)
            return;
        var widest = 0f;
        foreach (var stop in stops)
            widest = Math.Max(widest, stop.Width);
        if (widest * PixelsPerUnit < 0.01f)
            return;
        var tile = atlas.Shapes.Disc(widest / 2 * PixelsPerUnit);
        var closed = !roundEnds && points.Length > 2 && Vector2.DistanceSquared(points[0], points[^1]) < 1e-6f;
        var before = default(Station);
        for (var i = 0; i < points.Length; i++)
        {
            var into =
                i > 0 ? points[i] - points[i - 1]
                : closed ? points[0] - points[^2]
                : points[1] - points[0];
            var onward =
                i < points.Length - 1 ? points[i + 1] - points[i]
                : closed ? points[1] - points[0]
                : into;
            var station = Cross(points[i], into, onward, At(stops, i, points.Length), tile);
            if (i > 0)
                Stretch(tile, before, station, 0.5f, 0.5f);
            if (roundEnds && (i == 0 || i == points.Length - 1))
                End(tile, station, i == 0 ? -onward : into, i == 0);
            before = station;
        }
    }

    /// <summary>What lies between two lines of as many points each.</summary>
    internal void Band(ReadOnlySpan<Vector2> one, ReadOnlySpan<Vector2> other, ReadOnlySpan<(float Width, Color Colour)> stops)
    {
        var widest = 0f;
        for (var i = 0; i < one.Length; i++)
            widest = Math.Max(widest, Vector2.Distance(one[i], other[i]));
        var tile = atlas.Shapes.Disc(widest / 2 * PixelsPerUnit);
        var before = default(Station);
        for (var i = 0; i < one.Length; i++)
        {
            var station = new Station((one[i] + other[i]) / 2, (one[i] - other[i]) / 2 * (1 + 2 * tile.Rim.Y), Ready(stops[i].Colour));
            if (i > 0)
                Stretch(tile, before, station, 0.5f, 0.5f);
            before = station;
        }
    }

    private static (float Width, Color Colour) At(ReadOnlySpan<(float Width, Color Colour)> stops, int point, int points)
    {
        if (stops.Length == 1)
            return stops[0];
        if (stops.Length == points)
            return stops[point];
        var place = point * (stops.Length - 1f) / (points - 1);
        var first = Math.Min((int)place, stops.Length - 2);
        var (from, to, t) = (stops[first], stops[first + 1], place - first);
        return (from.Width + (to.Width - from.Width) * t, Colours.Blend(from.Colour, to.Colour, t));
    }

    /// <summary>The line's two edges at one of its points: along the mitre where it bends, cut short where it turns back.</summary>
    private Station Cross(Vector2 point, Vector2 into, Vector2 onward, (float Width, Color Colour) stop, in SheetPicture tile)
    {
        into = Unit(into, onward);
        onward = Unit(onward, into);
        var normal = Unit(new Vector2(-into.Y - onward.Y, into.X + onward.X), new Vector2(-into.Y, into.X));
        var stretch = Math.Min(1 / Math.Max(Vector2.Dot(normal, new Vector2(-into.Y, into.X)), 0.1f), 1.5f);
        var reach = normal * (stop.Width / 2 * (1 + 2 * tile.Rim.Y) * stretch);
        return new Station(point, reach, Ready(stop.Colour));
    }

    private void End(in SheetPicture tile, in Station station, Vector2 away, bool first)
    {
        var length = station.Reach.Length();
        var tip = new Station(station.Point + Unit(away, Vector2.UnitX) * length, station.Reach, station.Colour);
        if (first)
            Stretch(tile, tip, station, -tile.Rim.X, 0.5f);
        else
            Stretch(tile, station, tip, 0.5f, 1 + tile.Rim.X);
    }

    private void Stretch(in SheetPicture tile, in Station from, in Station to, float start, float end)
    {
        var corners = list.Add(tile.Surface, clip);
        var (upper, lower) = (-tile.Rim.Y, 1 + tile.Rim.Y);
        corners[0] = new Corner(ToPixels(from.Point + from.Reach), tile.At(start, upper), from.Colour);
        corners[1] = new Corner(ToPixels(to.Point + to.Reach), tile.At(end, upper), to.Colour);
        corners[2] = new Corner(ToPixels(to.Point - to.Reach), tile.At(end, lower), to.Colour);
        corners[3] = new Corner(ToPixels(from.Point - from.Reach), tile.At(start, lower), from.Colour);
    }

    private static Vector2 Unit(Vector2 vector, Vector2 otherwise)
    {
        var length = vector.Length();
        return length > 1e-6f ? vector / length
            : otherwise == Vector2.Zero ? Vector2.UnitX
            : Vector2.Normalize(otherwise);
    }

    private readonly record struct Station(Vector2 Point, Vector2 Reach, Color Colour);
}
