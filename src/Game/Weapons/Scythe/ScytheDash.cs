using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Lifts the blade behind its owner and takes it round in a dash; the ghost of the blade leaves it on the way.</summary>
public sealed class ScytheDash : Ability
{
    /// <summary>In units a second.</summary>
    private const float DashSpeed = 24;

    /// <summary>Of the ghost, in units a second.</summary>
    private const float GhostSpeed = 34;

    /// <summary>The steps in which the blade comes round, the ghost leaves it, and the dash ends.</summary>
    private const int Round = 10,
        Leaves = 17,
        Ends = 20;

    /// <summary>Degrees from the aim at which the blade is lifted, and by which it comes round in a step.</summary>
    private const float Lifted = 140,
        Sweep = 17;

    private SceneObject ghost = null!;

    protected override void Make() => ghost = Make(FliesHome.Build(), Weapon.Body!);

    protected override void Begin()
    {
        Play(Scythe.Reap);
        Changes.Scale(Trait.Damage, Weapon.HurtingPieces[0], 1.5f);
    }

    protected override void Step()
    {
        var angle = Math.Max(Lifted - Math.Max(Elapsed - Round, 0) * Sweep, -50);
        Point(Aim.Turned(angle * Side), 40);
        if (Elapsed is >= Round and < Ends)
            Dash(DashSpeed);
        else if (Elapsed == Ends)
            SlowDown();
        if (Elapsed != Leaves)
            return;
        Play(Scythe.Moan, 0.6f);
        Send(ghost, Owner.Chest.Position + Aim * 2, Aim * GhostSpeed);
    }
}
