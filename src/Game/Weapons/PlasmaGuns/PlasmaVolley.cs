namespace Brivo.Weapons;

/// <summary>Fires both guns in turn for a while, with the owner's arms held out.</summary>
public abstract class PlasmaVolley : ABILITY_CLASS
{
    /// <summary>How many shots there are, and the steps from one to the next.</summary>
    public const int Shots = 8, Pace = 7;

    private SceneObject[] bullets = [];
    private int WhichGun;

    /// <summary>In units a second.</summary>
    public float SpeedBullet { get; init; } = 32;

    /// <summary>Where a gun points.</summary>
    protected abstract Vector2 Way(int gun);

    /// <summary>A shot has left.</summary>
    protected virtual void Recoil() { }

    protected override void Make() => bullets = weapon.Make(PlasmaGuns.Charge, Shots);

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
        Play(PlasmaGuns.Hot, 0.6f);
        Shoot(bullets[time / Pace], guns.Muzzles[WhichGun].Position, Way(WhichGun) * SpeedBullet);
        guns.Muzzles[WhichGun].Flash();
        Recoil();
    }
}
