namespace Brivo.Arena;

/// <summary>Sinks its object slowly into the lava, leaves it there for a moment and lifts it out again.</summary>
public sealed class MovePlatLava : Component
{
    protected override void OnStart() => MoveDown();

    private void MoveDown() => Object.TravelLocalYTo(-17.41f, 32).After(10).Ease(Ease.InOutCubic).Then(MoveUp);

    private void MoveUp() => Object.TravelLocalYTo(-7.85f, 32).After(3.33f).Ease(Ease.InOutCubic).Then(MoveDown);
}
