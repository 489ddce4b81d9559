namespace Brivo.Weapons;

/// <summary>Fires one gun after the other.</summary>
public sealed class PlasmaShots : ABILITY_CLASS
{
    private SceneObject[] bullets = [];
    private int whichGunShot;

    /// <summary>In units a second.</summary>
    public float SpeedBullet { get; init; } = 36;

    protected override void Make() => bullets = weapon.Make(PlasmaGuns.Bolt, 6);

    protected override void Begin()
    {
        Play(PlasmaGuns.Pew, 0.45f);
        var muzzle = ((PlasmaGunsCont)weapon).Muzzles[whichGunShot];
        whichGunShot = 1 - whichGunShot;
        if (bullets.Free() is { } bullet)
            Shoot(bullet, muzzle.Position, PowerHit * SpeedBullet);
        muzzle.Flash();
    }
}
