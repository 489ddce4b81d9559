namespace Brivo.Arena;

/// <summary>A lift: moves its object down and up without a rest.</summary>
public sealed class Lift : Component
{
    /// <summary>Heights of its middle at both ends of the way, against what it hangs on.</summary>
    public float Low { get; init; } = -15;

    public float High { get; init; } = -4.5f;

    /// <summary>For one way.</summary>
    public float Seconds { get; init; } = 13;

    protected override void OnStart() => MoveDown();

    private void MoveDown() => Object.TravelLocalYTo(Low, Seconds).Ease(Ease.InOutCubic).Then(MoveUp);

    private void MoveUp() => Object.TravelLocalYTo(High, Seconds).Ease(Ease.InOutCubic).Then(MoveDown);
}
