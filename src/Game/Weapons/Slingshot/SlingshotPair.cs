namespace Brivo.Weapons;

/// <summary>Shoots two balls, one to each side of the aim, with a rubber band between them.</summary>
public sealed class SlingshotPair : SlingshotAbility
{
    public const float Spread = 15;

    private readonly SceneObject[] balls = new SceneObject[2];

    protected override void Make()
    {
        var (ball, band) = (Slingshot.Ball(), Cord.Build(0.12f, new(0xff, 0x9d, 0xe0)));
        balls[1] = Make(Slingshot.Ball(), Weapon.Body!);
        ball.Add(new RubberBand { Other = balls[1], Band = band });
        ball.Add(band);
        balls[0] = Make(ball, Weapon.Body!);
    }

    protected override void ShootOff(Vector2 aim)
    {
        for (var i = balls.Length - 1; i >= 0; i--)
            Shoot(balls[i], HeldSlingshot.Muzzle(aim), aim.Turned(i == 0 ? Spread : -Spread) * HeldSlingshot.ShotSpeed);
    }
}
