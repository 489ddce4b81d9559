namespace Brivo.Weapons;

/// <summary>Fires both guns in turn for a while, with the owner's arms held out.</summary>
public abstract class PlasmaVolley : ABILITY_CLASS
{
    /// <summary>Steps from one shot to the next.</summary>
    private const int Pace = 7;

    private SceneObject[] bullets = [];
    private int WhichGun;

    /// <summary>In units a second.</summary>
    public float SpeedBullet { get; init; } = 32;

    /// <summary>Where a gun points.</summary>
    protected abstract Vector2 Way(int gun);

    /// <summary>A shot has left.</summary>
    protected virtual void Recoil() { }

    protected override void Make() => bullets = weapon.Make(PlasmaGuns.Charge, 7);

    protected override void Begin()
    {
        Play(PlasmaGuns.Hum, 0.7f);
        Changes.Hold(Owner.Chest, Holds.Rotation);
    }

    protected override void Step()
    {
        var guns = (PlasmaGunsCont)weapon;
        Owner.stunBras = 20;
        for (var gun = 0; gun < guns.Muzzles.Length; gun++)
            guns.Point(gun, Way(gun));
        if (time % Pace != 0)
            return;
        WhichGun = 1 - WhichGun;
        if (bullets.Free() is not { } bullet)
            return;
        Play(PlasmaGuns.Hot, 0.6f);
        Shoot(bullet, guns.Muzzles[WhichGun].Position, Way(WhichGun) * SpeedBullet);
        guns.Muzzles[WhichGun].Flash();
        Recoil();
    }
}
