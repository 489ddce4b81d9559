namespace Brivo.Weapons;

/// <summary>Both guns shoot along the aim, and every shot pushes their owner back: aimed at the ground, they lift him.</summary>
public sealed class plasmaRiffleShot : PlasmaVolley
{
    /// <summary>How fast a shot pushes, in units a second, and up to which speed; more where it lifts.</summary>
    private const float knockback = 1.6f, limit = 4, knockback_Y = 5, limit_Y = 9;

    protected override Vector2 Way(int gun) => PowerHit;

    protected override void Recoil()
    {
        var lifts = PowerHit.Y < -0.8f;
        if (Vector2.Dot(Owner.Chest.Velocity, -PowerHit) <= (lifts ? limit_Y : limit))
            Owner.Health.Shove(-PowerHit * (lifts ? knockback_Y : knockback));
    }
}
