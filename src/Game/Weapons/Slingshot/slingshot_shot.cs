namespace Brivo.Weapons;

/// <summary>Shoots the star, the snowball or the rocket.</summary>
public sealed class slingshot_shot : SlingAbility
{
    private SceneObject[] bullets = [];

    protected override void Make() => bullets = [Make(Slingshot.Star(), weapon.Rb!), Make(Slingshot.Snow(), weapon.Rb!), Make(Slingshot.Rocket(), weapon.Rb!)];

    protected override void Release(Vector2 aim) => Shoot(bullets[numAb], bow.Muzzle(aim), aim * bow.powerShot);
}
