using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Rests, pushes out and pulls back, for ever.</summary>
public sealed class PistonMove : Component
{
    private Body rb = null!;
    private int steps;

    /// <summary>Steps of the rest, of the push and of the way back.</summary>
    public int timePauseMax { get; init; } = 26;

    public int time1Max { get; init; } = 8;

    public int time2Max { get; init; } = 32;

    /// <summary>How fast it pushes, in units a second; it goes back as far as it came.</summary>
    public float Moove1 { get; init; } = 13;

    protected override void OnCreate() => rb = Object.Need<Body>();

    protected override void OnEnable() => steps = 0;

    protected override void OnStep()
    {
        var moment = steps++ % (timePauseMax + time1Max + time2Max) - timePauseMax;
        if (moment == 0)
            soundEffectManag.Play(Pickaxe.Thump, 0.6f);
        rb.Velocity = Object.Up * (moment < 0 ? 0 : moment < time1Max ? Moove1 : -Moove1 * time1Max / time2Max);
    }
}
