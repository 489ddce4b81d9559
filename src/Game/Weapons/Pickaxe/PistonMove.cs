using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Rests, pushes out and pulls back, for ever.</summary>
public sealed class PistonMove : Component
{
    private const int RestSteps = 26,
        PushSteps = 8,
        ReturnSteps = 32;

    /// <summary>It goes back as far as it came.</summary>
    private const float PushSpeed = 13;

    private Body body = null!;
    private int steps;

    protected override void OnCreate() => body = Object.Need<Body>();

    protected override void OnEnable() => (steps, Object.LocalPosition) = (0, Vector2.Zero);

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
