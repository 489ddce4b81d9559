using Brivo.Fighters;

namespace Brivo.Games;

/// <summary>Runs straight at the nearest player. Once there, or where something is in the way, the fighter goes to whoever steers it from then on.</summary>
internal sealed class Onrush : Driver
{
    private const float Near = 4;

    private const float BlockedSpeed = 1.5f;

    private const int StepsUntilStuck = 25;

    private int slowSteps;

    public required Action HandOver { get; init; }

    protected override void OnStep()
    {
        var here = Fighter.Chest;
        slowSteps = MathF.Abs(here.Velocity.X) < BlockedSpeed ? slowSteps + 1 : 0;
        if (
            slowSteps < StepsUntilStuck
            && Enemies.Nearest(Fighter.Team, here.Position) is { } player
            && player.Chest.Position.X - here.Position.X is var way
            && MathF.Abs(way) > Near
        )
            Fighter.Nudge(new(MathF.Sign(way), 0));
        else
            HandOver();
    }
}
