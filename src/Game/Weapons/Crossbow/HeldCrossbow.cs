namespace Brivo.Weapons;

/// <summary>Holds the crossbow in both hands and draws it while the stick is pushed; fully drawn, it looses a bolt.</summary>
public sealed class HeldCrossbow : HeldWeapon
{
    private const int StepsPerShot = 15;

    /// <summary>A bolt that is shot down throws him up.</summary>
    private const float HopSpeed = 7;

    /// <summary>How far it is drawn, up to 1.</summary>
    public float Drawn => Math.Clamp((float)StepsSinceShot / ShotInterval, 0, 1);

    /// <summary>It waits until it has come up.</summary>
    protected override bool CanShoot => Vector2.Dot(Object.Up, Owner.Aim) > 0.85f;

    /// <summary>In every step of a trick: its owner rattles off bolts, drawn or not.</summary>
    public void Rattle(int step)
    {
        if (step % StepsPerShot == 0)
            ShootAgain();
    }

    protected override void ShootAgain()
    {
        base.ShootAgain();
        Owner.Belly.Velocity += new Vector2(0, Math.Max(0, -Owner.Aim.Y) * HopSpeed);
    }

    /// <summary>Nobody draws it while the stick rests.</summary>
    protected override void OnStep()
    {
        base.OnStep();
        if (Direction == Vector2.Zero)
            StepsSinceShot--;
    }
}
