namespace Brivo.Arena;

/// <summary>Three platforms that don't stay: two flash red and spin their guests off, the one between them fades and shrinks away.</summary>
public sealed class PlatTrap : Component
{
    public required SceneObject leftPlatf { get; init; }

    public required SceneObject rightPlatf { get; init; }

    public required SceneObject midPlatf { get; init; }

    protected override void OnStart()
    {
        PlatformQuickTurnLeft();
        PlatformQuickTurnRight();
        MidPlatformDissapear();
    }

    private void PlatformQuickTurnLeft() => QuickTurn(leftPlatf, 720, PlatformQuickTurnLeft);

    private void PlatformQuickTurnRight() => QuickTurn(rightPlatf, -720, PlatformQuickTurnRight);

    private static void QuickTurn(SceneObject platform, float degrees, Action again)
    {
        var sprite = platform.Need<Sprite>();
        platform.TravelTurnBy(degrees, 2).After(5).Ease(Ease.InCubic);
        sprite.ColourTo(Color.Red, 1).After(2.62f).Then(() =>
            sprite.ColourTo(Color.White, 1).Then(() =>
            sprite.ColourTo(Color.Red, 0.5f).Then(() =>
            sprite.ColourTo(Color.White, 0.5f).Then(again))));
    }

    private void MidPlatformDissapear()
    {
        midPlatf.Need<Sprite>().FadeTo(0, 1).After(6).Then(MidPlatformFadeIn);
        midPlatf.ScaleTo(0, 1).After(8).Ease(Ease.InBack);
    }

    private void MidPlatformFadeIn()
    {
        midPlatf.Need<Sprite>().FadeTo(1, 1);
        midPlatf.ScaleTo(0.77f, 1).After(8).Ease(Ease.OutBack).Then(MidPlatformDissapear);
    }
}
