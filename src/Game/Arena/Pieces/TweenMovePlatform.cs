namespace Brivo.Arena;

/// <summary>Slides two platforms apart and back together, for ever.</summary>
public sealed class TweenMovePlatform : Component
{
    private int leg;

    public required SceneObject platformLeft { get; init; }

    public required SceneObject platformRight { get; init; }

    /// <summary>Where both go, one leg after the other.</summary>
    public (float Left, float Right)[] Legs { get; init; } = [(-26.8f, 32), (-15, 20.21f), (-26.8f, 32), (-15.162f, 20.21f)];

    /// <summary>For each leg.</summary>
    public float Seconds { get; init; } = 8;

    protected override void OnStart() => MovePlat();

    private void MovePlat()
    {
        var (left, right) = Legs[leg];
        leg = (leg + 1) % Legs.Length;
        platformLeft.TravelXTo(left, Seconds).Ease(Ease.InCubic).Then(MovePlat);
        platformRight.TravelXTo(right, Seconds).Ease(Ease.InCubic);
    }
}
