using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Strikes with both paws in turn: one flies at the enemy while the other is drawn back to its hand.</summary>
public sealed class ClawsFlurry : Ability
{
    /// <summary>What lights up on the weapon has this colour meanwhile.</summary>
    public static readonly Color Heat = new(0xff, 0x20, 0x20);

    private const int StepsPerBlow = 6;

    private const float PawSpeed = 26,
        AdvanceForce = 130,
        RecoilSpeed = 2;

    private Joint[] joints = [];
    private int blowSteps,
        flyingPaw;
    private bool recoils;

    /// <summary>It strikes where it was aimed at first; else the stick leads it, as it always leads its owner.</summary>
    public bool KeepsAim { get; init; }

    /// <summary>One for each hand.</summary>
    public Clip[] Sounds { get; init; } = Claws.Swipes;

    /// <summary>A blow has met something: its owner recoils in the next step.</summary>
    public void Touch() => recoils = true;

    protected override void Make() => joints = Weapon.GripJoints;

    protected override void Begin()
    {
        (blowSteps, recoils) = (0, false);
        foreach (var trail in Weapon.Object.GetAllBelow<Trail>())
            Changes.Set(Trait.On, trail, true);
        foreach (var light in Weapon.Lights)
            Changes.Set(Trait.Tint, light, Heat);
        LetFly(0);
    }

    protected override void Step()
    {
        Owner.NumbHand();
        var aim = KeepsAim ? Aim : Owner.Aim;
        foreach (var hand in Owner.Hands)
            HeldWeapon.PointArm(hand, aim);
        var paw = joints[flyingPaw].Object.Need<Body>();
        paw.TurnTo(aim.Angle() - 90);
        paw.Velocity = Owner.Belly.Velocity + aim * PawSpeed;
        // Up, it would carry him out of the picture in a jump.
        Owner.Belly.Push(new Vector2(Owner.Aim.X * AdvanceForce, 0));
        if (recoils)
            Owner.Belly.Velocity -= aim * RecoilSpeed;
        recoils = false;
        if (++blowSteps < StepsPerBlow)
            return;
        blowSteps = 0;
        Weapon.Grip(joints[flyingPaw]);
        LetFly(1 - flyingPaw);
    }

    protected override void End() => Weapon.Grip(joints[flyingPaw]);

    private void LetFly(int paw)
    {
        flyingPaw = paw;
        Weapon.LetGo(joints[paw]);
        Play(Sounds[paw], 0.6f);
    }
}
