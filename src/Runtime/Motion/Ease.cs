namespace Brivo.Runtime;

/// <summary>How a change runs over its time: slow at its beginning (In), at its end (Out) or at both.</summary>
public enum Ease
{
    Linear,
    InCubic,
    OutCubic,
    InOutCubic,
    InBack,
    OutBack,
    InOutBack,
    InCirc,
    OutCirc,
    InOutCirc,
}

public static class Eases
{
    private const float Overshoot = 1.70158f;

    /// <summary>The share of the change that is done at a share of the time; the back eases leave 0 to 1 for a moment.</summary>
    public static float At(this Ease ease, float t) =>
        ease switch
        {
            Ease.InCubic => Cubic(t),
            Ease.OutCubic => 1 - Cubic(1 - t),
            Ease.InOutCubic => t < 0.5f ? Cubic(2 * t) / 2 : 1 - Cubic(2 - 2 * t) / 2,
            Ease.InBack => Back(t, Overshoot),
            Ease.OutBack => 1 - Back(1 - t, Overshoot),
            Ease.InOutBack => t < 0.5f ? Back(2 * t, 1.525f * Overshoot) / 2 : 1 - Back(2 - 2 * t, 1.525f * Overshoot) / 2,
            Ease.InCirc => Circle(t),
            Ease.OutCirc => 1 - Circle(1 - t),
            Ease.InOutCirc => t < 0.5f ? Circle(2 * t) / 2 : 1 - Circle(2 - 2 * t) / 2,
            _ => t,
        };

    private static float Cubic(float t) => t * t * t;

    private static float Back(float t, float overshoot) => t * t * ((overshoot + 1) * t - overshoot);

    private static float Circle(float t) => 1 - MathF.Sqrt(Math.Max(0, 1 - t * t));
}
