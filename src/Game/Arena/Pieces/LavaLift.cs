using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>Sinks its object slowly into the lava, leaves it there for a moment and lifts it out again.</summary>
public sealed class LavaLift : Component
{
    private const float High = -7.85f;

    /// <summary>How many times faster than usual it moves.</summary>
    public float Pace { get; init; } = 1;

    /// <summary>The height of its middle at the lower end of the way, against what it hangs on.</summary>
    public float Low { get; init; } = -17.41f;

    /// <summary>In the duel on two devices it dives deep, and much faster.</summary>
    public bool Dives { get; init; }

    protected override void OnStart()
    {
        if (Dives && Brawl.Here.Rules.HasOtherTricks)
            Dive();
        else
            MoveDown();
    }

    private void MoveDown() => Object.TravelLocalYTo(Low, 32 / Pace).After(10 / Pace).Ease(Ease.InOutCubic).Then(MoveUp);

    private void MoveUp() => Object.TravelLocalYTo(High, 32 / Pace).After(3.33f / Pace).Ease(Ease.InOutCubic).Then(MoveDown);

    private void Dive() => Object.TravelLocalYTo(-26.66f, 8).After(5).Ease(Ease.InOutCubic).Then(Surface);

    private void Surface() => Object.TravelLocalYTo(High, 8).After(5).Ease(Ease.OutCubic).Then(Dive);
}
