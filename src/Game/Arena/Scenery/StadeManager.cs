namespace Brivo.Arena;

/// <summary>Moves a stadium up and down in the background; its neon lights burn half of the time.</summary>
public sealed class StadeManager : Component
{
    public required SceneObject neonFire { get; init; }

    public required SceneObject background { get; init; }

    protected override void OnStart() => MoveStadiumUp();

    private void MoveStadiumUp()
    {
        background.MoveLocalYTo(-6.2f, 18).Ease(Ease.InOutCubic).Then(MoveStadiumDown);
        neonFire.ScaleXTo(2.3f, 0.5f).After(2).Ease(Ease.OutCubic);
        neonFire.Need<Sprite>().FadeTo(1, 0.5f);
    }

    private void MoveStadiumDown()
    {
        background.MoveLocalYTo(29.9f, 18).Ease(Ease.InOutCubic).Then(MoveStadiumUp);
        neonFire.ScaleXTo(0, 0.5f).Ease(Ease.InCubic);
        neonFire.Need<Sprite>().FadeTo(0, 0.5f);
    }
}
