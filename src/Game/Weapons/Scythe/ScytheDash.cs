using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Lifts the blade behind its owner and takes it round in a dash; the ghost of the blade leaves it on the way.</summary>
public sealed class ScytheDash : Ability
{
    private const float DashSpeed = 24,
        GhostSpeed = 34;

    private const int SweepStep = 10,
        GhostStep = 17,
        BrakeStep = 20;

    private const float LiftedDegrees = 140,
        SweepPerStep = 17;

    private SceneObject ghost = null!;

    protected override void Make() => ghost = Make(FliesHome.Build(), Weapon.Body!);

    protected override void Begin()
    {
        Play(Scythe.Reap);
        Changes.Scale(Trait.Damage, Weapon.HurtingPieces[0], 1.5f);
    }

    protected override void Step()
    {
        var angle = Math.Max(LiftedDegrees - Math.Max(Elapsed - SweepStep, 0) * SweepPerStep, -50);
        Point(Aim.Turned(angle * Side), 40);
        if (Elapsed is >= SweepStep and < BrakeStep)
            Dash(DashSpeed);
        else if (Elapsed == BrakeStep)
            SlowDown();
        if (Elapsed != GhostStep)
            return;
        Play(Scythe.Moan, 0.6f);
        Send(ghost, Owner.Chest.Position + Aim * 2, Aim * GhostSpeed);
    }
}
