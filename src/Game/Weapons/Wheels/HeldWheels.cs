using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Holds a wheel under each foot, on which its owner rolls faster than he could run. Their rims shine while they have the light for a boost, are pale without it, and dark while they rest.</summary>
public sealed class HeldWheels : HeldWeapon
{
    /// <summary>Beside his strides.</summary>
    private const float RollForce = 110;

    private const int GatheringSteps = 250;

    private int gatheringStepsLeft;

    private WheelsRide Ride => (WheelsRide)Abilities[0];

    /// <summary>Bots ram, and get up where they are close.</summary>
    public override FiringHint FiringHint => Ride.IsRiding ? new(0, 3.5f) : base.FiringHint;

    public override Color ReadyTint => gatheringStepsLeft > 0 ? new(0xd8, 0xe4, 0xf4) : base.ReadyTint;

    protected override void Attach()
    {
        base.Attach();
        Lights = [.. GripJoints.Select(wheel => wheel.Object.Find("Look")!.Find("Rim")!.Need<Sprite>())];
    }

    protected override void OnStep()
    {
        base.OnStep();
        if (--gatheringStepsLeft == 0 && Ready)
            ShowReady();
    }

    protected override void FireAbility(int ability)
    {
        Ride.Boosts = gatheringStepsLeft <= 0;
        if (Ride.Boosts)
            gatheringStepsLeft = GatheringSteps;
        if (!Ride.IsRiding)
        {
            base.FireAbility(ability);
            return;
        }
        CooldownStepsLeft = CooldownSteps = Data.CooldownSteps[0];
        ShowCooldown();
        Ride.Leave();
    }

    protected override void Steer()
    {
        if (!Ride.Enabled && Owner.Runs && !Owner.Flying)
            Owner.Belly.Push(new Vector2(RollForce * Direction.X, 0));
    }
}
