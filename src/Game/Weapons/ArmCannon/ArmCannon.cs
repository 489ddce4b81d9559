using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A cannon worn over the fist. It keeps enemies off with waves; its coils tell by their colour what comes next: a ball that bounces on and on, a ray that takes its time, or a flare that sets fire to where it falls.</summary>
public sealed class ArmCannon() : Weapon(WeaponKind.ArmCannon, "arm-cannon", "ARM CANNON", "PHÁO TAY")
{
    public static readonly Clip Charge = new(
        "arm cannon charge",
        s => s.Saw(0.8f, 70, 620).Rise(0.5f).Low(900, 3600).Tremble(24, 0.5f).And.Sine(0.8f, 210, 1500).Rise(0.6f).Volume(0.5f)
    );

    public static readonly Clip Discharge = new(
        "arm cannon ray",
        s =>
            s.Saw(0.6f, 880, 130)
                .Vibrato(38, 1.5f)
                .Drive(4)
                .Low(5200, 900)
                .Room(0.2f)
                .And.Sine(0.5f, 130, 34)
                .Drive(4)
                .And.Noise(0.4f)
                .Band(3800, 900, 2)
                .Volume(0.6f)
    );

    private static readonly Clip Wave = new(
        "arm cannon wave",
        s => s.Sine(0.16f, 340, 110).Drive(3).And.Noise(0.1f).Band(900, 300).Volume(0.5f)
    );
    private static readonly Clip Plop = new(
        "arm cannon ball",
        s => s.Sine(0.3f, 130, 520).Drive(3).And.Square(0.12f, 260, 700).Low(2000).Volume(0.4f).And.Noise(0.06f).Band(1400)
    );
    private static readonly Clip Boing = new(
        "arm cannon bounce",
        s => s.Sine(0.22f, 620, 290).Vibrato(24, 1.5f).Drive(2).And.Noise(0.03f).Band(2200)
    );
    private static readonly Clip Fizz = new(
        "arm cannon flare",
        s => s.Noise(0.7f).Band(1800, 5200, 2).Rise(0.02f).Tremble(29, 0.6f).And.Sine(0.25f, 210, 70).Drive(4)
    );
    private static readonly Clip Blaze = new(
        "arm cannon fire",
        s =>
            s.Noise(1.4f)
                .Band(260, 900, 2)
                .Rise(0.05f)
                .Hold(0.6f)
                .Tremble(17, 0.8f)
                .Drive(3)
                .And.Noise(1.4f)
                .High(3500)
                .Tremble(37, 1)
                .Volume(0.3f)
    );

    // By number: the ball, the ray, the flare.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [10, 58, 10],
        CooldownSteps = [150, 200, 190],
        ReadyColours = [new(0x5c, 0xff, 0x8a), new(0xff, 0x4a, 0x5e), new(0xff, 0xa8, 0x2e)],
        RestColour = new(0.3f, 0.3f, 0.4f),
        FiringHints = [new(2, 13), new(2, 14), new(3, 12)],
    };

    public override string Trick => Texts.In("a bouncing ball, a ray, or a burning flare", "bóng nảy, tia sáng, hoặc pháo cháy");

    public override SceneObject Build()
    {
        var coils = new Sprite("arm-cannon-coils") { At = new(0, 0.5f), Order = 2 };
        var muzzle = Shot.Flash("flash", 0.4f, 1.1f, seconds: 0.1f, at: new(0, 1.95f));
        var waves = new SingleShot
        {
            MakeShot = Pulse,
            SpawnPoint = muzzle,
            ShotSpeed = 23,
            Recoil = 4,
            Sound = Wave,
            Volume = 0.5f,
        };
        return new("Arm cannon", Layer.Weapon0)
        {
            new Body
            {
                Mass = 0.1f,
                Continuous = true,
                AngularDrag = 20,
            },
            new Box(1.1f, 2) { At = new(0, 0.8f) },
            new Hinge(),
            new Sprite("arm-cannon") { At = new(0, 0.65f) },
            coils,
            new WeaponDamage
            {
                Damage = 0.054f,
                Recovery = 14,
                LimbPush = 40,
                SmallLimbPush = 18,
                HeadPush = 24,
                WeaponPush = 10,
                HitSounds = Materials.Heavy,
            },
            new HeldWeapon
            {
                Data = Numbers,
                SteeringForce = 300,
                Aims = true,
                ReadySprite = coils,
                RepeatedShot = waves,
                ShotInterval = 25,
            },
            new ShotsInTurn
            {
                MakeShot = Ball,
                Pool = 1,
                SpawnPoint = muzzle,
                ShotSpeed = 24,
                Sound = Plop,
            },
            new ArmCannonRay { Muzzle = muzzle },
            new SingleShot
            {
                MakeShot = Flare,
                Pool = 2,
                SpawnPoint = muzzle,
                ShotSpeed = 19,
                Recoil = 12,
                Sound = Fizz,
            },
            waves,
            muzzle,
            new SceneObject("Band")
            {
                new Sprite("arm-cannon-band") { At = new(0, 1.48f), Order = 1 },
                new TeamTint(),
            },
        };
    }

    /// <summary>What gathers before the muzzle while the ray charges.</summary>
    public static SceneObject Gathering() =>
        new("Gathering", at: new(0, 2))
        {
            new Particles("ray")
            {
                Rate = 90,
                Life = (0.15f, 0.3f),
                Speed = (-9, -6),
                Radius = 1.9f,
                Size = (0.3f, 0.7f),
                Aligned = true,
                Attached = true,
                SortLayer = 10,
                Tint = Numbers.ReadyColours[1],
            },
            new SceneObject("Core")
            {
                new Sprite("flash") { SortLayer = 10, Order = 1 },
                new Swell
                {
                    From = 0.1f,
                    To = 1.3f,
                    Seconds = 1.4f,
                },
            },
            new RenewsParts(),
        };

    public static SceneObject Ray()
    {
        var ray = Beam.Build(
            new()
            {
                Reach = 24,
                Width = 0.75f,
                Damage = 0.063f,
                Pace = 5,
                Shove = 2.5f,
            }
        );
        ray.LocalPosition = new(0, 1.9f);
        return ray;
    }

    /// <summary>Grows as it flies, and shoves more than it hurts.</summary>
    private static SceneObject Pulse()
    {
        var end = Shot.Flash("flash", 0.2f, 0.8f);
        return new("Pulse", Layer.Weapon0)
        {
            new Body
            {
                Mass = 0.1f,
                Gravity = 0,
                Continuous = true,
            },
            new Box(1.3f, 0.3f),
            new Sprite("arm-cannon-pulse"),
            new TeamTint(),
            new WeaponDamage
            {
                Damage = 0.07f,
                LimbPush = 45,
                SmallLimbPush = 25,
                HeadPush = 30,
                WeaponPush = 10,
                HitSounds = Materials.Soft,
            },
            new MeetsWalls(),
            new Growing { FirstSize = 0.4f, Growth = 0.03f },
            new EndsOnHit { EndsAtOnce = true, EndEffect = end },
            new Lifetime { Steps = 34 },
            end,
        };
    }

    /// <summary>Loses nothing when it bounces, whoever it meets.</summary>
    private static SceneObject Ball() =>
        new("Ball", Layer.Ability0)
        {
            new Body
            {
                Mass = 0.35f,
                Gravity = 1.1f,
                AngularDrag = 0,
                Continuous = true,
            },
            new Circle(0.55f) { Bounce = 0.96f, Friction = 0.1f },
            new Sprite("arm-cannon-ball"),
            new Trail
            {
                Life = 0.3f,
                StartWidth = 0.9f,
                Colours = new((0, Numbers.ReadyColours[0].Fade(0.7f)), (1, Numbers.ReadyColours[0].Fade(0))),
                Order = -1,
            },
            new WeaponDamage
            {
                Damage = 0.082f,
                Recovery = 12,
                LimbPush = 60,
                SmallLimbPush = 30,
                HeadPush = 40,
                WeaponPush = 8,
                HitSounds = Materials.Soft,
            },
            new SoundOnBounce(Boing),
            new Lifetime { Steps = 190 },
        };

    private static SceneObject Flare() =>
        new("Flare", Layer.Ability0)
        {
            new Body
            {
                Mass = 0.3f,
                Gravity = 1.5f,
                Continuous = true,
            },
            new Circle(0.36f),
            new Sprite("arm-cannon-flare"),
            new Particles("puff")
            {
                Rate = 70,
                Life = (0.2f, 0.45f),
                Speed = (0, 3),
                Size = (0.3f, 0.7f),
                Shrink = 0.2f,
                Colours = Trails.Fire,
                Order = -1,
            },
            new WeaponDamage
            {
                Damage = 0.059f,
                LimbPush = 40,
                SmallLimbPush = 20,
                HeadPush = 25,
                WeaponPush = 8,
                HitSounds = Materials.Soft,
            },
            new Heading(),
            new EndsOnHit { EndsAtOnce = true },
            new LeavesBehind
            {
                Remains = Fire(),
                KeepsRotation = false,
                EndSound = Blaze,
            },
            new Lifetime { Steps = 90 },
        };

    /// <summary>Falls to the ground, and burns there.</summary>
    private static SceneObject Fire()
    {
        var heat = new Box(2.8f, 1.7f) { IsTrigger = true };
        return new("Fire", Layer.Passing)
        {
            new Body { Gravity = 3 },
            new Box(1.8f, 0.3f) { Friction = 1 },
            new Lifetime { Steps = 170 },
            new SceneObject("Heat", Layer.Ability0, new(0, 0.8f))
            {
                heat,
                new AreaDamage
                {
                    Damage = 0.033f,
                    Pause = 24,
                    IsHeard = true,
                    Collider = heat,
                },
            },
            Flame(-0.9f, 0.7f),
            Flame(-0.3f, 1),
            Flame(0.3f, 1.1f),
            Flame(0.9f, 0.75f),
        };
    }

    private static SceneObject Flame(float x, float size) =>
        new("Flame", at: new(x, 0), turn: 90)
        {
            new Particles("puff")
            {
                Rate = 22,
                Life = (0.3f, 0.6f),
                Speed = (1.5f, 4 * size),
                Spread = 30,
                Size = (0.5f * size, size),
                Shrink = 0.15f,
                Colours = Trails.Fire,
            },
            new Particles("ray")
            {
                Rate = 4,
                Life = (0.5f, 1),
                Speed = (2, 5),
                Spread = 60,
                Size = (0.1f, 0.25f),
                Tint = Numbers.ReadyColours[2],
                Order = 1,
            },
        };
}
