namespace Brivo.Arena;

/// <summary>Takes the platforms of an arena away in the course of a match, group by group: each is flattened, then gone.</summary>
public sealed class VanishingPlatforms : Component
{
    public required SceneObject FirstLeft { get; init; }

    public required SceneObject FirstRight { get; init; }

    public required SceneObject SecondLeft { get; init; }

    public required SceneObject SecondRight { get; init; }

    public required SceneObject ThirdMiddle { get; init; }

    public required SceneObject FourthLeft { get; init; }

    public required SceneObject FourthRight { get; init; }

    public required SceneObject FifthLeft { get; init; }

    public required SceneObject FifthRight { get; init; }

    public required SceneObject SixthMiddle { get; init; }

    public required SceneObject SeventhLeft { get; init; }

    public required SceneObject SeventhRight { get; init; }

    protected override void OnStart() => ShrinkFirst();

    private void ShrinkFirst() => Shrink(5, ShrinkSecond, FirstLeft, FirstRight);

    private void ShrinkSecond() => Shrink(0, ShrinkThird, SecondLeft, SecondRight);

    private void ShrinkThird() => Shrink(0, ShrinkFourth, ThirdMiddle);

    private void ShrinkFourth() => Shrink(5, ShrinkFifth, FourthLeft, FourthRight);

    private void ShrinkFifth() => Shrink(0, ShrinkSixth, FifthLeft, FifthRight);

    private void ShrinkSixth() => Shrink(0, ShrinkSeventh, SixthMiddle);

    private void ShrinkSeventh() => Shrink(5, null, SeventhLeft, SeventhRight);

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
