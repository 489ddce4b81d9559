namespace Brivo.Weapons;

/// <summary>Charges while its owner hangs back, then shines a ray along the aim until the run ends.</summary>
public sealed class ArmCannonRay : Ability
{
    private const int ChargeSteps = 38;

    private const float SpeedKept = 1 / 1.5f,
        RecoilSpeed = 25;

    private SceneObject gathering = null!,
        ray = null!;

    /// <summary>What it shows flashes up as the ray leaves.</summary>
    public required SceneObject Muzzle { get; init; }

    protected override void Make()
    {
        gathering = Make(ArmCannon.Gathering(), Weapon.Body!, Weapon.Object);
        ray = Make(ArmCannon.Ray(), Weapon.Body!, Weapon.Object);
    }

    protected override void Begin()
    {
        Play(ArmCannon.Charge);
        gathering.Active = true;
    }

    protected override void Step()
    {
        Owner.NumbHand();
        Weapon.Point(Aim);
        if (Elapsed <= ChargeSteps)
            Owner.Brake(SpeedKept, Owner.Belly, Owner.Chest, Owner.Head);
        if (Elapsed != ChargeSteps + 1)
            return;
        Play(ArmCannon.Discharge);
        (gathering.Active, ray.Active) = (false, true);
        Muzzle.Flash();
        Drive(Weapon.Body!, -RecoilSpeed);
    }

    protected override void End() => gathering.Active = ray.Active = false;
}
