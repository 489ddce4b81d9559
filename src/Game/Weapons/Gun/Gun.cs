using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A pistol that shoots by itself while the stick is pushed, and fires three heavy slugs at once when it is let go.</summary>
public sealed class Gun() : Weapon(WeaponKind.Gun, "gun", "GUN", "SÚNG")
{
    public static readonly Clip Salvo = new(
        "gun salvo",
        s => s.Noise(0.35f).Low(3800, 300).Drive(4).Room(0.25f).And.Sine(0.35f, 170, 38).Drive(4).And.Noise(0.03f).High(2500)
    );

    private static readonly Clip Bang = new(
        "gun shot",
        s => s.Noise(0.12f).Band(2600, 500).Drive(3).Room(0.1f).And.Triangle(0.09f, 620, 110).Drive(3)
    );

    private static readonly Clip Reloading = new(
        "gun reload",
        s =>
            s.Metal(0.12f, 2400)
                .And.Noise(0.05f)
                .Band(1800)
                .And.Noise(0.05f)
                .At(0.55f)
                .Band(900)
                .And.Metal(0.15f, 1500)
                .At(0.58f)
                .And.Triangle(0.08f, 300, 160)
                .At(0.58f)
    );

    private static readonly HitSounds Lead = new()
    {
        Clash = [new("ricochet", s => s.Sine(0.35f, 2500, 900).Ring(1.5f, 0.5f).Room(0.2f).And.Metal(0.15f, 1500))],
        Hit = [new("bullet hit", s => s.Noise(0.03f).Band(2600).Drive(4).And.Sine(0.2f, 480, 42).Drive(5))],
    };

    private static readonly WeaponData Numbers = new() { RunSteps = [20], CooldownSteps = [200] };

    public override bool IsForTwoDevices => true;

    public override string Trick => Texts.In("three heavy slugs at once", "bắn ba viên đạn nặng cùng lúc");

    public override SceneObject Build()
    {
        var muzzle = new SceneObject("Muzzle", at: new(-0.77f, 2.5f))
        {
            new Sprite("gun-flash") { At = new(0, 0.4f), SortLayer = 10 },
            new Swell
            {
                From = 0.5f,
                To = 1.2f,
                Seconds = 0.09f,
            },
        }.Hidden();
        var reload = new SceneObject("Reload", at: new(-0.6f, 0.35f))
        {
            new SoundOnShow(Reloading, 0.6f),
            new Particles("gun-shell")
            {
                Burst = 4,
                Speed = (3, 7),
                Size = (0.5f, 0.6f),
                Gravity = 3,
                Life = (0.6f, 0.9f),
                Colours = new((0, Color.White)),
            },
            new Lifetime { Steps = 50 },
        }.Hidden();
        var shots = new SingleShot
        {
            MakeShot = Bullet,
            SpawnPoint = muzzle,
            ShotSpeed = 44,
            Recoil = 2,
            Sound = Bang,
            Volume = 0.5f,
        };
        var side = new SceneObject("Side", Layer.Weapon0)
        {
            new Box(0.75f, 2.7f) { At = new(-0.65f, 0.95f) },
            new Sprite("gun") { At = new(-0.17f, 0.9f) },
            new SceneObject("Bands")
            {
                new Sprite("gun-bands") { At = new(-0.17f, 0.9f), Order = 1 },
                new TeamTint(),
            },
            new SceneObject("Charge", at: new(-0.74f, 0.96f))
            {
                new Sprite("gun-charge") { At = new(0, 0.38f) },
                new ChargeBar(),
            },
            muzzle,
            reload,
        };
        return new("Gun", Layer.Weapon0)
        {
            new Body
            {
                Mass = 0.06f,
                Continuous = true,
                AngularDrag = 20,
            },
            new Hinge(),
            new WeaponDamage
            {
                Damage = 0.048f,
                Recovery = 20,
                HitSounds = Materials.Steel,
            },
            side,
            new HeldGun
            {
                Sides = [side],
                Data = Numbers,
                SteeringForce = 300,
                Aims = true,
                RepeatedShot = shots,
                ShotInterval = 12,
                Reload = reload,
            },
            new GunTripleShot { SpawnPoint = muzzle },
            shots,
        };
    }

    /// <summary>One of the three heavy ones.</summary>
    public static SceneObject Slug()
    {
        var end = Shot.Flash("blast-core", 0.5f, 1.1f);
        return new("Slug", Layer.Weapon0)
        {
            new Body
            {
                Mass = 0.3f,
                Gravity = 0.6f,
                Continuous = true,
            },
            new Circle(0.3f),
            new Sprite("gun-slug") { Size = new(0.75f) },
            new Trail
            {
                Life = 0.18f,
                StartWidth = 0.5f,
                Colours = new((0, new(0xff, 0xb5, 0x2e, 0xc0)), (1, new(0xff, 0x5a, 0x2e, 0))),
            },
            new WeaponDamage
            {
                Damage = 0.08f,
                LimbPush = 90,
                SmallLimbPush = 50,
                HeadPush = 50,
                WeaponPush = 12,
                HitSounds = Lead,
            },
            new MeetsWalls(),
            new EndsOnHit { EndsAtOnce = true, EndEffect = end },
            new Lifetime { Steps = 60 },
            end,
        };
    }

    private static SceneObject Bullet()
    {
        var end = Shot.Flash("flash", 0.1f, 0.4f);
        return new("Bullet", Layer.Weapon0)
        {
            new Body
            {
                Mass = 0.03f,
                Gravity = 0,
                Continuous = true,
            },
            new Capsule(0.35f, 0.6f),
            new Sprite("gun-bullet") { Size = new(0.32f, 0.67f) },
            new Trail
            {
                At = new(0, -0.2f),
                Life = 0.06f,
                StartWidth = 0.18f,
                Colours = Trails.Fading(0.8f),
            },
            new TeamTint(),
            new WeaponDamage
            {
                Damage = 0.101f,
                LimbPush = 20,
                SmallLimbPush = 10,
                HeadPush = 12,
                HitSounds = Lead,
            },
            new MeetsWalls(),
            new EndsOnHit { EndsAtOnce = true, EndEffect = end },
            new Lifetime { Steps = 45 },
            end,
        };
    }
}
