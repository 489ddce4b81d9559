namespace Brivo.Runtime;

/// <summary>A smooth response over 0 to 1 through some points; it never swings beyond them.</summary>
public sealed class Curve
{
    private readonly (float At, float Value)[] points;
    private readonly float[] slopes;

    /// <param name="points">In the order of their places; one alone is the same value everywhere.</param>
    public Curve(params (float At, float Value)[] points)
    {
        if (points.Length == 0)
            throw new ArgumentException("A curve needs at least one point.", nameof(points));
        for (var i = 1; i < points.Length; i++)
            if (!(points[i].At > points[i - 1].At))
                throw new ArgumentException("A curve's points must follow one another.", nameof(points));
        this.points = points;
        slopes = new float[points.Length];
        for (var i = 0; i < points.Length; i++)
            slopes[i] = SlopeAt(i);
    }

    public float At(float t)
    {
        if (!(t > points[0].At))
            return points[0].Value;
        var next = 1;
        while (next < points.Length && points[next].At < t)
            next++;
        if (next == points.Length)
            return points[^1].Value;
        var (start, end) = (points[next - 1], points[next]);
        var width = end.At - start.At;
        var s = (t - start.At) / width;
        return MathHelper.Hermite(start.Value, slopes[next - 1] * width, end.Value, slopes[next] * width, s);
    }

    private float SlopeAt(int i)
    {
        if (points.Length == 1)
            return 0;
        var (before, after) = (Secant(Math.Max(i, 1)), Secant(Math.Min(i + 1, points.Length - 1)));
        // The harmonic mean keeps each stretch between its own two points.
        return before * after <= 0 ? 0 : 2 * before * after / (before + after);
    }

    private float Secant(int i) => (points[i].Value - points[i - 1].Value) / (points[i].At - points[i - 1].At);
}
