using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A huge throwing star that throws three small ones, and then sets off as a ball of fire that its hidden owner steers.</summary>
public sealed class Shuriken() : Weapon(WeaponKind.Shuriken, "shuriken", "SHURIKEN", "PHI TIÊU")
{
    private static readonly Vector2 MiddleAt = new(0, 1.3f);

    public static readonly Clip Blaze = new(
        "shuriken blaze",
        s =>
            s.Noise(1.2f)
                .Band(350, 2600, 2)
                .Rise(0.08f)
                .Hold(0.6f)
                .Tremble(27, 0.5f)
                .Drive(2)
                .Room(0.25f)
                .And.Saw(1, 82, 190)
                .Rise(0.1f)
                .Hold(0.4f)
                .Drive(3)
                .Low(1300)
                .Volume(0.7f)
                .And.Metal(0.7f, 2600)
                .Volume(0.3f)
    );

    private static readonly Clip Whirr = new(
        "star thrown",
        s => s.Noise(0.25f).Band(3200, 6400, 4).Rise(0.02f).Tremble(43, 0.8f).And.Metal(0.3f, 4100).Volume(0.3f)
    );

    private static readonly HitSounds Points = new()
    {
        Clash =
        [
            new(
                "star clash",
                s => s.Metal(0.45f, 1480).Room(0.2f).And.Metal(0.4f, 2650).Volume(0.6f).And.Noise(0.02f).High(4000).Volume(0.6f)
            ),
        ],
        Hit =
        [
            new("star cut", s => s.Noise(0.07f).Band(5600, 1500).And.Sine(0.13f, 270, 70).Drive(3).And.Metal(0.15f, 3300).Volume(0.2f)),
            new(
                "star bite",
                s => s.Noise(0.12f).Band(4600, 1800).Tremble(58, 0.9f).And.Sine(0.12f, 230, 60).Drive(3).And.Metal(0.2f, 2300).Volume(0.25f)
            ),
        ],
    };

    // A throw, and the fire.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [10, 45],
        CooldownSteps = [80, 200],
        FiringHints = [new(2, 16), new(0, 13)],
    };

    private static readonly Gradient Flames = new(
        (0, new(0xff, 0xf6, 0xc0)),
        (0.35f, new(0xff, 0xa8, 0x2e)),
        (1, new(0xe0, 0x2a, 0x2a, 0))
    );

    public override string Trick =>
        Texts.In("three small stars, then you steer a ball of fire", "ba ngôi sao nhỏ, rồi bạn lái quả cầu lửa");

    public override SceneObject Build()
    {
        var (star, hub) = (
            new Sprite("shuriken") { At = MiddleAt },
            new SceneObject("Hub")
            {
                new Sprite("shuriken-hub") { Order = 2 },
                new TeamTint(),
            }
        );
        var ember = new SceneObject("Ember")
        {
            new Sprite("shuriken-ember") { Order = 1 },
            new Particles("puff")
            {
                Rate = 40,
                Radius = 0.7f,
                Life = (0.2f, 0.5f),
                Speed = (0.5f, 2),
                Size = (0.3f, 0.6f),
                Shrink = 0.2f,
                Gravity = -1,
                Colours = Flames,
                Order = -1,
            },
        }.Hidden();
        var middle = new SceneObject("Middle", at: MiddleAt) { hub, ember };
        return new("Shuriken", Layer.Weapon0)
        {
            new Body { Mass = 0.09f, Continuous = true },
            new Box(2.9f, 0.4f) { At = MiddleAt, Angle = 45 },
            new Box(2.9f, 0.4f) { At = MiddleAt, Angle = -45 },
            new Hinge(),
            star,
            middle,
            new Trail
            {
                At = new(0, 2.6f),
                Edge = new(0, 1.3f),
                Life = 0.12f,
                Colours = Trails.Air,
            },
            new WeaponDamage
            {
                Damage = 0.068f,
                Recovery = 4,
                LimbPush = 12,
                SmallLimbPush = 8,
                HeadPush = 8,
                WeaponPush = 8,
                HitSounds = Points,
            },
            new HeldShuriken
            {
                Data = Numbers,
                SteeringForce = 400,
                Star = star,
                Signs = [hub, ember],
            },
            new ShotsInTurn
            {
                MakeShot = Star,
                SpawnPoint = middle,
                ShotSpeed = 36,
                Sound = Whirr,
            },
            new FireDash(),
        };
    }

    /// <summary>The fire in which its owner is hidden.</summary>
    public static SceneObject Fire() =>
        new("Fire", Layer.Ability0)
        {
            new Circle(1.7f) { IsTrigger = true },
            new AreaDamage
            {
                Damage = 0.087f,
                Pause = 16,
                IsHeard = true,
            },
            new Particles("puff")
            {
                Rate = 170,
                Radius = 1,
                Life = (0.25f, 0.6f),
                Speed = (0.5f, 4),
                Size = (0.5f, 1.3f),
                Shrink = 0.2f,
                Colours = Flames,
                SortLayer = 10,
            },
            new Trail
            {
                Life = 0.4f,
                StartWidth = 2.4f,
                EndWidth = 0.2f,
                Colours = Flames,
                Order = FighterTemplate.Behind,
            },
            new SceneObject("Wheel")
            {
                new Sprite("shuriken-wheel") { SortLayer = 10, Order = 1 },
                new Turning(-1500),
            },
        };

    private static SceneObject Star()
    {
        var end = Shot.Flash("flash", 0.3f, 1.1f);
        return new("Star", Layer.Weapon0)
        {
            new Body
            {
                Mass = 0.08f,
                Gravity = 0.15f,
                Continuous = true,
            },
            new Circle(0.42f),
            new Trail
            {
                Life = 0.16f,
                StartWidth = 0.6f,
                Colours = Trails.Fading(0.7f),
                Order = -1,
            },
            new TeamTint(),
            new SceneObject("Blades") { new Sprite("shuriken-star"), new Turning(-1900) },
            new WeaponDamage
            {
                Damage = 0.072f,
                LimbPush = 22,
                SmallLimbPush = 11,
                HeadPush = 13,
                WeaponPush = 6,
                HitSounds = Points,
            },
            new MeetsWalls(),
            new EndsOnHit { EndsAtOnce = true, EndEffect = end },
            new Lifetime { Steps = 55 },
            end,
        };
    }
}
