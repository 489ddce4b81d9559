namespace Brivo.Weapons;

/// <summary>Fires both guns in turn for a while, with the owner's arms held out.</summary>
public abstract class PlasmaVolley : Ability
{
    public const int Shots = 8,
        StepsPerShot = 7;

    private const float ShotSpeed = 32;

    private SceneObject[] charges = [];

    /// <summary>The gun whose turn it is.</summary>
    protected int NextGun { get; private set; }

    /// <summary>Where a gun points.</summary>
    protected abstract Vector2 Way(int gun);

    /// <summary>A shot has left.</summary>
    protected virtual void Recoil() { }

    protected override void Make() => charges = Weapon.Make(PlasmaGuns.Charge, Shots);

    protected override void Begin()
    {
        Play(PlasmaGuns.Hum, 0.7f);
        Changes.Hold(Owner.Chest, Holds.Rotation);
    }

    protected override void Step()
    {
        var guns = (HeldPlasmaGuns)Weapon;
        Owner.NumbHand();
        for (var gun = 0; gun < guns.Muzzles.Length; gun++)
            guns.Point(gun, Way(gun));
        if (StepsLeft % StepsPerShot != 0)
            return;
        Play(PlasmaGuns.Hot, 0.6f);
        Shoot(charges[StepsLeft / StepsPerShot], guns.Muzzles[NextGun].Position, Way(NextGun) * ShotSpeed);
        guns.Muzzles[NextGun].Flash();
        Recoil();
        NextGun = 1 - NextGun;
    }
}
