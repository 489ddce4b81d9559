namespace Brivo.Weapons;

/// <summary>Fires one gun after the other.</summary>
public sealed class PlasmaShots : Ability
{
    private const float ShotSpeed = 36;

    private SceneObject[] bolts = [];
    private int nextGun;

    protected override void Make() => bolts = Weapon.Make(PlasmaGuns.Bolt, 6);

    protected override void Begin()
    {
        Play(PlasmaGuns.Pew, 0.45f);
        var muzzle = ((HeldPlasmaGuns)Weapon).Muzzles[nextGun];
        nextGun = 1 - nextGun;
        if (bolts.Free() is { } bolt)
            Shoot(bolt, muzzle.Position, Aim * ShotSpeed);
        muzzle.Flash();
    }
}
