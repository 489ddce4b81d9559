namespace Brivo.Runtime;

/// <summary>Follows a moving target softly, like a critically damped spring: as fast as can be without swinging past it.</summary>
public static class Approach
{
    /// <param name="velocity">Kept by the caller from step to step; zero at first.</param>
    /// <param name="time">Roughly how many seconds it lags behind.</param>
    public static Vector2 Towards(Vector2 current, Vector2 target, ref Vector2 velocity, float time, float step)
    {
        if (step <= 0)
            return current;
        var pull = 2 / Math.Max(time, 1e-4f);
        var gap = current - target;
        var rate = velocity + pull * gap;
        var decay = MathF.Exp(-pull * step);
        var rest = (gap + rate * step) * decay;
        if (Vector2.Dot(gap, rest) < 0)
        {
            velocity = Vector2.Zero;
            return target;
        }
        velocity = (velocity - pull * step * rate) * decay;
        return target + rest;
    }
}
