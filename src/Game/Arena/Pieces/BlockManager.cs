namespace Brivo.Arena;

/// <summary>Takes the platforms of an arena away in the course of a match, group by group: each is flattened, then gone.</summary>
public sealed class BlockManager : Component
{
    public required SceneObject platformTopLeft { get; init; }

    public required SceneObject platformTopRight { get; init; }

    public required SceneObject platformTopLeftTwo { get; init; }

    public required SceneObject platformTopRightTwo { get; init; }

    public required SceneObject platformTopMid { get; init; }

    public required SceneObject platformTopLeftV2 { get; init; }

    public required SceneObject platformTopRightV2 { get; init; }

    public required SceneObject platformTopLeftTwoV2 { get; init; }

    public required SceneObject platformTopRightTwoV2 { get; init; }

    public required SceneObject platformTopMidV2 { get; init; }

    public required SceneObject platformTopAdded1V2 { get; init; }

    public required SceneObject platformTopAdded2V2 { get; init; }

    protected override void OnStart() => ShrinkTopPair();

    private void ShrinkTopPair() => Shrink(5, ShrinkTopTwoPair, platformTopLeft, platformTopRight);

    private void ShrinkTopTwoPair() => Shrink(0, ShrinkTopMid, platformTopLeftTwo, platformTopRightTwo);

    private void ShrinkTopMid() => Shrink(0, ShrinkTopPairV2, platformTopMid);

    private void ShrinkTopPairV2() => Shrink(5, ShrinkTopTwoPairV2, platformTopLeftV2, platformTopRightV2);

    private void ShrinkTopTwoPairV2() => Shrink(0, ShrinkTopMidV2, platformTopLeftTwoV2, platformTopRightTwoV2);

    private void ShrinkTopMidV2() => Shrink(0, ShrinkAddedPairV2, platformTopMidV2);

    private void ShrinkAddedPairV2() => Shrink(5, null, platformTopAdded1V2, platformTopAdded2V2);

    private static void Shrink(float wait, Action? next, params ReadOnlySpan<SceneObject> platforms)
    {
        foreach (var platform in platforms)
        {
            platform.ScaleYTo(0.375f, 4).After(wait).Ease(Ease.InOutCubic);
            var removal = platform.ScaleXTo(0, 1).After(wait + 4).Ease(Ease.InOutCubic);
            if (next != null && platform == platforms[^1])
                removal.Then(next);
        }
    }
}
