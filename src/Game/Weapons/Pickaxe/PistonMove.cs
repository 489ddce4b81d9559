using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Rests, pushes out and pulls back, for ever.</summary>
public sealed class PistonMove : Component
{
    private Body body = null!;
    private int steps;

    /// <summary>Steps of the rest, of the push and of the way back.</summary>
    public int RestSteps { get; init; } = 26;

    public int PushSteps { get; init; } = 8;

    public int ReturnSteps { get; init; } = 32;

    /// <summary>How fast it pushes, in units a second; it goes back as far as it came.</summary>
    public float PushSpeed { get; init; } = 13;

    protected override void OnCreate() => body = Object.Need<Body>();

    protected override void OnEnable() => steps = 0;

    protected override void OnStep()
    {
        var moment = steps++ % (RestSteps + PushSteps + ReturnSteps) - RestSteps;
        if (moment == 0)
            SoundEffects.Play(Pickaxe.Thump, 0.6f);
        body.Velocity =
            Object.Up
            * (
                moment < 0 ? 0
                : moment < PushSteps ? PushSpeed
                : -PushSpeed * PushSteps / ReturnSteps
            );
    }
}
