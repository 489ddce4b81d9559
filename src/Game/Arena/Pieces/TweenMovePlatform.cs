namespace Brivo.Arena;

/// <summary>Slides two platforms apart and back together, for ever.</summary>
public sealed class TweenMovePlatform : Component
{
    private static readonly (float Left, float Right)[] Legs = [(-26.8f, 32), (-15, 20.21f), (-26.8f, 32), (-15.162f, 20.21f)];

    private int leg;

    public required SceneObject platformLeft { get; init; }

    public required SceneObject platformRight { get; init; }

    protected override void OnStart() => MovePlat();

    private void MovePlat()
    {
        var (left, right) = Legs[leg];
        leg = (leg + 1) % Legs.Length;
        platformLeft.TravelXTo(left, 8).Ease(Ease.InCubic).Then(MovePlat);
        platformRight.TravelXTo(right, 8).Ease(Ease.InCubic);
    }
}
