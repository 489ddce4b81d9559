namespace Brivo.Arena;

/// <summary>Slides two platforms apart and back together, for ever.</summary>
public sealed class SlidingPlatforms : Component
{
    private int next;

    public required SceneObject Left { get; init; }

    public required SceneObject Right { get; init; }

    /// <summary>Where both go, one leg after the other.</summary>
    public (float Left, float Right)[] Stops { get; init; } = [(-26.8f, 32), (-15, 20.21f), (-26.8f, 32), (-15.162f, 20.21f)];

    /// <summary>For each leg.</summary>
    public float Seconds { get; init; } = 8;

    protected override void OnStart() => Slide();

    private void Slide()
    {
        var (left, right) = Stops[next];
        next = (next + 1) % Stops.Length;
        Left.TravelXTo(left, Seconds).Ease(Ease.InCubic).Then(Slide);
        Right.TravelXTo(right, Seconds).Ease(Ease.InCubic);
    }
}
