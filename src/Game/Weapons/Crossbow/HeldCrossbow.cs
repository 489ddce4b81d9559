namespace Brivo.Weapons;

/// <summary>Holds the crossbow in both hands and draws it while the stick is pushed; fully drawn, it looses a bolt.</summary>
public sealed class HeldCrossbow : HeldWeapon
{
    /// <summary>How far it is drawn, up to 1.</summary>
    public float Drawn => Math.Clamp((float)StepsSinceShot / ShotInterval, 0, 1);

    /// <summary>It waits until it has come up.</summary>
    protected override bool CanShoot => Vector2.Dot(Object.Up, Owner.Aim) > 0.85f;

    /// <summary>Looses a bolt, drawn or not.</summary>
    public void Loose() => ShootAgain();
}
