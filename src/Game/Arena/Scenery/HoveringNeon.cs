namespace Brivo.Arena;

/// <summary>Moves a stadium up and down in the background; its neon lights burn half of the time.</summary>
public sealed class HoveringNeon : Component
{
    public required SceneObject Neon { get; init; }

    public required SceneObject Ring { get; init; }

    protected override void OnStart() => MoveStadiumUp();

    private void MoveStadiumUp()
    {
        Ring.MoveLocalYTo(-6.2f, 18).Ease(Ease.InOutCubic).Then(MoveStadiumDown);
        Neon.ScaleXTo(2.3f, 0.5f).After(2).Ease(Ease.OutCubic);
        Neon.Need<Sprite>().FadeTo(1, 0.5f);
    }

    private void MoveStadiumDown()
    {
        Ring.MoveLocalYTo(29.9f, 18).Ease(Ease.InOutCubic).Then(MoveStadiumUp);
        Neon.ScaleXTo(0, 0.5f).Ease(Ease.InCubic);
        Neon.Need<Sprite>().FadeTo(0, 0.5f);
    }
}
