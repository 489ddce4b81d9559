namespace Brivo.Weapons;

/// <summary>Shoots two balls, one to each side of the aim, with a rubber band between them.</summary>
public sealed class slingshotDouble : SlingAbility
{
    private const float Spread = 15;

    private readonly SceneObject[] bullets = new SceneObject[2];

    protected override void Make()
    {
        var (ball, band) = (Slingshot.Ball(), Cord.Build(0.12f, new(0xff, 0x9d, 0xe0)));
        bullets[1] = Make(Slingshot.Ball(), weapon.Rb!);
        ball.Add(new elasticBullets { Other = bullets[1], Band = band });
        ball.Add(band);
        bullets[0] = Make(ball, weapon.Rb!);
    }

    protected override void Release(Vector2 aim)
    {
        for (var i = bullets.Length - 1; i >= 0; i--)
            Shoot(bullets[i], bow.Muzzle(aim), aim.Turned(i == 0 ? Spread : -Spread) * bow.powerShot);
    }
}
