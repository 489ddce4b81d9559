/*
 * Sink and ComeUp start each other when their movement ends, so the figure goes up and down for as
 * long as it exists. Each of them also releases the bubbles, which rise, fade and return home on
 * timers of their own. Nothing waits for the bubbles, so their times have to fit within one half
 * of the cycle, 2 + 13 = 15 seconds.
 */
namespace Brivo.Arena;

/// <summary>A stickman that floats in the water, sinking and rising, and three bubbles that leave it.</summary>
public sealed class FloatingFighter : Component
{
    public required SceneObject Figure { get; init; }

    public required SceneObject FirstBubble { get; init; }

    public required SceneObject SecondBubble { get; init; }

    public required SceneObject ThirdBubble { get; init; }

    protected override void OnStart() => Sink();

    private void Sink()
    {
        Figure.MoveLocalYTo(6.82f, 13).After(2).Ease(Ease.InOutCubic).Then(ComeUp);
        ReleaseBubbles();
    }

    private void ComeUp()
    {
        Figure.MoveLocalYTo(7.62f, 13).After(2).Ease(Ease.InOutCubic).Then(Sink);
        ReleaseBubbles();
    }

    private void ReleaseBubbles()
    {
        Rise(FirstBubble, wait: 1, seconds: 11, size: 2.22f, fade: 10, home: 4.33f);
        Rise(SecondBubble, wait: 2, seconds: 8, size: 2.62f, fade: 8, home: 4.71f);
        // The tightest of the three: its fade-in ends at 9 seconds and its fade-out begins at 3 +
        // 6.2 = 9.2.
        Rise(ThirdBubble, wait: 3, seconds: 6.2f, size: 2, fade: 9, home: 4.55f);
    }

    private static void Rise(SceneObject bubble, float wait, float seconds, float size, float fade, float home)
    {
        var sprite = bubble.Need<Sprite>();
        bubble
            .MoveLocalYTo(9.78f, seconds)
            .After(wait)
            .Ease(Ease.InOutCubic)
            .Then(() => sprite.FadeTo(0, 0.1f).Then(() => Return(bubble, home)));
        bubble.ScaleTo(size, seconds).After(wait);
        sprite.FadeTo(1, fade);
    }

    private static void Return(SceneObject bubble, float home)
    {
        bubble.MoveLocalYTo(home, 0.05f);
        // Shrinking to nothing lets the next rise grow from zero again. The first bubble is done
        // after about 13.3 seconds, before its next release at 15.
        bubble.ScaleTo(0, 0.2f).After(1);
    }
}
