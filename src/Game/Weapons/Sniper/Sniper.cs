using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A long rifle with one heavy shot. Whoever hits with it reloads sooner, and after a hit on the head almost at once.</summary>
public sealed class Sniper() : Weapon(WeaponKind.Sniper, "sniper", "SNIPER RIFLE", "SÚNG TỈA")
{
    public static readonly Clip Bang = new(
        "rifle shot",
        s =>
            s.Noise(0.08f)
                .High(1800)
                .Drive(4)
                .And.Noise(0.7f)
                .Low(3200, 240)
                .Drive(4)
                .Room(0.4f)
                .And.Sine(0.4f, 210, 34)
                .Drive(5)
                .And.Noise(0.8f)
                .At(0.12f)
                .Band(700, 300)
                .Volume(0.25f)
    );

    public static readonly Clip Recharge = new(
        "rifle bolt",
        s =>
            s.Metal(0.1f, 1900)
                .And.Noise(0.06f)
                .Band(2400)
                .And.Noise(0.06f)
                .At(0.13f)
                .Band(1300)
                .And.Metal(0.16f, 1250)
                .At(0.16f)
                .And.Triangle(0.07f, 320, 170)
                .At(0.16f)
    );

    public static readonly Clip HeadShot = new(
        "rifle bell",
        s => s.Metal(1.1f, 1480).Room(0.3f).And.Metal(0.9f, 2220).At(0.06f).Volume(0.7f).And.Sine(0.2f, 900, 1500).Volume(0.4f)
    );
    public static readonly Clip Glance = new(
        "rifle ricochet",
        s => s.Sine(0.5f, 3900, 900).Ring(1.5f, 0.6f).Room(0.3f).And.Metal(0.1f, 2900)
    );

    public static readonly Clip Thump = new(
        "rifle bullet in ground",
        s => s.Noise(0.16f).Band(1700, 350).Drive(4).And.Sine(0.2f, 200, 45).Drive(3).And.Noise(0.25f).High(2600).Volume(0.25f)
    );

    private static readonly HitSounds Lead = new()
    {
        Clash =
        [
            new(
                "rifle bullet off steel",
                s => s.Metal(0.7f, 2300).Drive(2).Room(0.2f).And.Sine(0.3f, 3200, 1100).Ring(1.5f, 0.6f).Volume(0.6f)
            ),
        ],
        Hit = [new("rifle bullet hits", s => s.Noise(0.07f).Band(2200, 500).Drive(4).And.Sine(0.3f, 240, 38).Drive(5))],
    };

    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [16],
        CooldownSteps = [135],
        RestColour = new(0x1b, 0x1d, 0x2e),
        FiringHints = [new(2.5f, 30)],
    };

    public override string Trick => Texts.In("one heavy shot; a hit reloads sooner", "một phát đạn nặng; bắn trúng thì nạp nhanh");

    public override SceneObject Build()
    {
        var muzzle = new SceneObject("Muzzle", at: new(0.08f, 3.3f))
        {
            new Sprite("flash") { At = new(0, 0.5f), SortLayer = 10 },
            new Swell
            {
                From = 0.7f,
                To = 1.8f,
                Seconds = 0.1f,
            },
        }.Hidden();
        var shell = new SceneObject("Shell", at: new(-0.3f, 0.5f))
        {
            new Particles("gun-shell")
            {
                Burst = 1,
                Speed = (6, 8),
                Size = (0.6f, 0.6f),
                Gravity = 3,
                Life = (0.7f, 0.9f),
                Spread = 30,
                Colours = new((0, Color.White)),
                HidesWhenDone = true,
            },
        }.Hidden();
        var lens = new Sprite("sniper-lens") { At = new(-0.5f, 0.45f), Order = 1 };
        var second = new Hinge { Anchor = new(0, 1.05f) };
        var side = new SceneObject("Side", Layer.Weapon0)
        {
            new Box(0.4f, 4) { At = new(0, 1.1f) },
            new Sprite("sniper") { At = new(0, 1.05f) },
            lens,
            muzzle,
            shell,
        };
        return new("Sniper rifle", Layer.Weapon0)
        {
            new Body
            {
                Mass = 0.12f,
                Continuous = true,
                AngularDrag = 10,
            },
            new Hinge(),
            second,
            new WeaponDamage
            {
                Damage = 0.07f,
                Recovery = 10,
                LimbPush = 20,
                SmallLimbPush = 12,
                HeadPush = 14,
                WeaponPush = 8,
                HitSounds = Materials.Wood,
            },
            side,
            new HeldSniper
            {
                Takes = Limbs.Hands,
                SecondGripJoint = second,
                Sides = [side],
                Data = Numbers,
                SteeringForce = 300,
                Aims = true,
                ReadySprite = lens,
                Shell = shell,
            },
            new SniperShot { SpawnPoint = muzzle },
            SniperSight.Build(muzzle),
        };
    }

    public static SceneObject Bullet()
    {
        var burst = new SceneObject("Burst")
        {
            new Particles("ray")
            {
                Burst = 22,
                Speed = (8, 26),
                Drag = 7,
                Size = (0.4f, 1.1f),
                Aligned = true,
                SortLayer = 10,
                HidesWhenDone = true,
            },
            new SceneObject("Push", Layer.Ability0)
            {
                new Circle(1.8f) { IsTrigger = true },
                new PointEffector { Mask = Layer.Movable0 },
                new Lifetime { Steps = 2 },
            },
        }.Hidden();
        return new("Bullet", Layer.Ability0)
        {
            new Body
            {
                Mass = 0.06f,
                Gravity = 0,
                Continuous = true,
            },
            new Capsule(0.24f, 0.6f) { Bounce = 0.9f, Friction = 0 },
            new Sprite("sniper-bullet") { Size = new(0.36f, 0.9f) },
            new SceneObject("Tracer")
            {
                new Trail
                {
                    Life = 0.22f,
                    StartWidth = 0.3f,
                    Colours = Trails.Fading(0.9f),
                    Order = -1,
                },
                new TeamTint(),
            },
            new WeaponDamage
            {
                Damage = 0.201f,
                LimbPush = 60,
                SmallLimbPush = 40,
                HeadPush = 50,
                WeaponPush = 14,
                HitSounds = Lead,
            },
            new Heading(),
            new SniperBullet { HitEffect = burst },
            new Lifetime { Steps = 60 },
            burst,
        };
    }
}
