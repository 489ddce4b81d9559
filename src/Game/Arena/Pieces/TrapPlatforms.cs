namespace Brivo.Arena;

/// <summary>Three platforms that don't stay: two flash red and spin their guests off, the one between them fades and shrinks away.</summary>
public sealed class TrapPlatforms : Component
{
    public required SceneObject Left { get; init; }

    public required SceneObject Right { get; init; }

    public required SceneObject Middle { get; init; }

    protected override void OnStart()
    {
        SpinLeft();
        SpinRight();
        HideMiddle();
    }

    private void SpinLeft() => Spin(Left, 720, SpinLeft);

    private void SpinRight() => Spin(Right, -720, SpinRight);

    private static void Spin(SceneObject platform, float degrees, Action again)
    {
        var sprite = platform.Need<Sprite>();
        platform.TravelTurnBy(degrees, 2).After(5).Ease(Ease.InCubic);
        sprite
            .ColourTo(Color.Red, 1)
            .After(2.62f)
            .Then(() =>
                sprite
                    .ColourTo(Color.White, 1)
                    .Then(() => sprite.ColourTo(Color.Red, 0.5f).Then(() => sprite.ColourTo(Color.White, 0.5f).Then(again)))
            );
    }

    private void HideMiddle()
    {
        Middle.Need<Sprite>().FadeTo(0, 1).After(6).Then(ShowMiddle);
        Middle.ScaleTo(0, 1).After(8).Ease(Ease.InBack);
    }

    private void ShowMiddle()
    {
        Middle.Need<Sprite>().FadeTo(1, 1);
        Middle.ScaleTo(0.77f, 1).After(8).Ease(Ease.OutBack).Then(HideMiddle);
    }
}
