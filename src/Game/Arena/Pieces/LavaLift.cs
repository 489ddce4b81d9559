namespace Brivo.Arena;

/// <summary>Sinks its object slowly into the lava, leaves it there for a moment and lifts it out again.</summary>
public sealed class LavaLift : Component
{
    /// <summary>How many times faster than usual it moves.</summary>
    public float Pace { get; init; } = 1;

    /// <summary>The height of its middle at the lower end of the way, against what it hangs on.</summary>
    public float Low { get; init; } = -17.41f;

    protected override void OnStart() => MoveDown();

    private void MoveDown() => Object.TravelLocalYTo(Low, 32 / Pace).After(10 / Pace).Ease(Ease.InOutCubic).Then(MoveUp);

    private void MoveUp() => Object.TravelLocalYTo(-7.85f, 32 / Pace).After(3.33f / Pace).Ease(Ease.InOutCubic).Then(MoveDown);
}
