namespace Brivo.Editor;

/// <summary>The lines on which pieces meet.</summary>
internal static class SnapGrid
{
    public const float PlacingStep = 2.5f;

    public const float MovingStep = 1.25f;

    /// <summary>The nearest crossing; first to whole units, so that a hair more or less makes no difference.</summary>
    public static Vector2 Snap(this Vector2 place, float step) => new(Snap(place.X, step), Snap(place.Y, step));

    private static float Snap(float value, float step) => step * MathF.Round(MathF.Round(value) / step);
}
