namespace Brivo.Arena;

/// <summary>A lift: moves its object down and up without a rest.</summary>
public sealed class MovePlatInfini : Component
{
    protected override void OnStart() => MoveDown();

    private void MoveDown() => Object.TravelLocalYTo(-15, 13).Ease(Ease.InOutCubic).Then(MoveUp);

    private void MoveUp() => Object.TravelLocalYTo(-4.5f, 13).Ease(Ease.InOutCubic).Then(MoveDown);
}
