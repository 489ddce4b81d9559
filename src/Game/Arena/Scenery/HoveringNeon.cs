namespace Brivo.Arena;

/// <summary>Lets a ring come down out of the sky, where its neon light goes on, and rise again in the dark.</summary>
public sealed class HoveringNeon : Component
{
    public required SceneObject Neon { get; init; }

    public required SceneObject Ring { get; init; }

    protected override void OnStart() => ComeDown();

    private void ComeDown()
    {
        Ring.MoveLocalYTo(-6.2f, 18).Ease(Ease.InOutCubic).Then(Rise);
        Neon.ScaleXTo(2.3f, 0.5f).After(2).Ease(Ease.OutCubic);
        Neon.Need<Sprite>().FadeTo(1, 0.5f);
    }

    private void Rise()
    {
        Ring.MoveLocalYTo(29.9f, 18).Ease(Ease.InOutCubic).Then(ComeDown);
        Neon.ScaleXTo(0, 0.5f).Ease(Ease.InCubic);
        Neon.Need<Sprite>().FadeTo(0, 0.5f);
    }
}
