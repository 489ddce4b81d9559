namespace Brivo.Weapons;

/// <summary>Charges while its owner hangs back, then shines a ray along the aim until the run ends.</summary>
public sealed class ArmCannonRay : Ability
{
    /// <summary>Steps of the charge.</summary>
    private const int Charging = 38;

    /// <summary>By which it slows its owner in each of them.</summary>
    private const float Heavy = 1.5f;

    /// <summary>How fast the ray pushes the cannon back as it leaves, in units a second.</summary>
    private const float Recoil = 25;

    private SceneObject gathering = null!,
        ray = null!;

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
        Owner.HandNumbness = 20;
        Weapon.Point(Aim);
        if (Elapsed <= Charging)
            foreach (var part in (ReadOnlySpan<Body>)[Owner.Belly, Owner.Chest, Owner.Head])
                part.Velocity /= Heavy;
        if (Elapsed != Charging + 1)
            return;
        Play(ArmCannon.Discharge);
        (gathering.Active, ray.Active) = (false, true);
        Drive(Weapon.Body!, -Recoil);
    }

    protected override void End() => gathering.Active = ray.Active = false;
}
