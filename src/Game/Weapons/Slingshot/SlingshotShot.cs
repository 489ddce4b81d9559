namespace Brivo.Weapons;

/// <summary>Shoots the star, the snowball or the rocket.</summary>
public sealed class SlingshotShot : SlingshotAbility
{
    private SceneObject[] shots = [];

    protected override void Make() =>
        shots = [Make(Slingshot.Star(), Weapon.Body!), Make(Slingshot.Snow(), Weapon.Body!), Make(Slingshot.Rocket(), Weapon.Body!)];

    protected override void ShootOff(Vector2 aim) => Shoot(shots[Kind], HeldSlingshot.Muzzle(aim), aim * HeldSlingshot.ShotSpeed);
}
