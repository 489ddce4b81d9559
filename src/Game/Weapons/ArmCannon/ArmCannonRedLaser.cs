namespace Brivo.Weapons;

/// <summary>Charges while its owner hangs back, then shines a ray along the aim until the run ends.</summary>
public sealed class ArmCannonRedLaser : ABILITY_CLASS
{
    /// <summary>Steps of the charge.</summary>
    private const int Charging = 38;

    /// <summary>By which it slows its owner in each of them.</summary>
    private const float Heavy = 1.5f;

    private SceneObject LaserPrep = null!, Laser = null!;

    /// <summary>How fast the ray pushes the cannon back as it leaves, in units a second.</summary>
    public float recoilForce { get; init; } = 25;

    protected override void Make()
    {
        LaserPrep = Make(ArmCannon.Gathering(), weapon.Rb!, weapon.Object);
        Laser = Make(ArmCannon.Ray(), weapon.Rb!, weapon.Object);
    }

    protected override void Begin()
    {
        Play(ArmCannon.Charge);
        LaserPrep.Active = true;
    }

    protected override void Step()
    {
        Owner.stunBras = 20;
        weapon.Point(PowerHit);
        if (Elapsed <= Charging)
            foreach (var part in (ReadOnlySpan<Body>)[Owner.Belly, Owner.Chest, Owner.Head])
                part.Velocity /= Heavy;
        if (Elapsed != Charging + 1)
            return;
        Play(ArmCannon.Discharge);
        (LaserPrep.Active, Laser.Active) = (false, true);
        Drive(weapon.Rb!, -recoilForce);
    }

    protected override void End() => LaserPrep.Active = Laser.Active = false;
}
