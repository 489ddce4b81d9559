namespace Brivo.Weapons;

/// <summary>Strikes with both paws in turn: one flies at the enemy while the other is drawn back to its hand.</summary>
public sealed class clawMuliAttack : ABILITY_CLASS
{
    private Joint[] joints = [];
    private int timeProg, free;
    private bool autoKnock;

    /// <summary>Steps from one blow to the next.</summary>
    public int timeReverse { get; init; } = 6;

    /// <summary>How fast a paw flies out, in units a second.</summary>
    public float speedDash { get; init; } = 26;

    /// <summary>The force that takes its owner along.</summary>
    public float speedAdv { get; init; } = 130;

    /// <summary>How fast a blow that meets something throws its owner back, in units a second.</summary>
    public float autoKnockBack { get; init; } = 2;

    /// <summary>A blow has met something: its owner recoils in the next step.</summary>
    public void punchKnockBack() => autoKnock = true;

    protected override void Make() => joints = [weapon.hj!, weapon.Second!];

    protected override void Begin()
    {
        (timeProg, autoKnock) = (0, false);
        Let(0);
    }

    protected override void Step()
    {
        Owner.stunBras = 20;
        // The aim can be led while it lasts.
        var aim = Owner.dirPower;
        foreach (var hand in Owner.Hands)
            WEAPON_CLASS.PointArm(hand, aim);
        var paw = joints[free].Object.Need<Body>();
        paw.TurnTo(aim.Angle() - 90);
        paw.Velocity = Owner.Belly.Velocity + aim * speedDash;
        Owner.Belly.Push(aim * speedAdv);
        if (autoKnock)
            Owner.Belly.Velocity -= aim * autoKnockBack;
        autoKnock = false;
        if (++timeProg < timeReverse)
            return;
        timeProg = 0;
        weapon.Grip(joints[free]);
        Let(1 - free);
    }

    protected override void End() => weapon.Grip(joints[free]);

    private void Let(int paw)
    {
        free = paw;
        weapon.LetGo(joints[paw]);
        Play(Claws.Swipes[paw], 0.6f);
    }
}
