using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A big tube for rockets. Every now and then a spinning top sits on it, which hunts an enemy and spins him around; fired at the ground, it throws its owner up.</summary>
public sealed class Bazooka() : Weapon(WeaponKind.Bazooka, "bazooka", "BAZOOKA", "SÚNG BA-DÔ-CA")
{
    private static readonly Clip Rocketing = new(
        "bazooka rocket",
        s => s.Noise(0.7f).Band(700, 2600, 2).Rise(0.02f).Hold(0.1f).Drive(3).And.Sine(0.25f, 190, 45).Drive(4).And.Noise(0.03f).Low(2500)
    );

    private static readonly Clip Pop = new(
        "bazooka blast",
        s => s.Sine(0.4f, 150, 34).Drive(4).Room(0.2f).And.Noise(0.3f).Low(3200, 300).Drive(2).Volume(0.8f)
    );

    private static readonly Clip TopOut = new(
        "bazooka top",
        s =>
            s.Triangle(1.1f, 300, 760).Tremble(31, 0.7f).Rise(0.05f).Hold(0.4f).And.Sine(0.3f, 160, 40).Drive(4).And.Noise(0.08f).Band(1200)
    );

    private static readonly Clip Tumble = new(
        "bazooka top ends",
        s => s.Triangle(0.4f, 900, 150).Tremble(19, 0.8f).And.Sine(0.5f, 130, 32).Drive(4).Room(0.2f).And.Noise(0.3f).Low(2800, 300)
    );

    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [24],
        CooldownSteps = [260],
        FiringHints = [new(3, 30)],
    };

    private static readonly Gradient Smoke = new((0, new(0xff, 0xd2, 0x6a)), (0.2f, new(0xd8, 0xd4, 0xe8)), (1, new(0xa8, 0xa2, 0xc4, 0)));

    public override string Trick =>
        Texts.In("a spinning top hunts enemies; fired down, it lifts you up", "con quay săn địch; bắn xuống thì bạn bay lên");

    public override SceneObject Build()
    {
        var muzzle = Shot.Flash("flash", 0.8f, 1.8f, seconds: 0.13f, at: new(0, 2.95f));
        var loaded = new SceneObject("Loaded", at: new(-0.73f, 0.95f), turn: 90) { new Sprite("bazooka-top") { Order = -1 } };
        var side = new SceneObject("Side", Layer.Weapon0)
        {
            new Box(0.95f, 3.8f) { At = new(0, 0.8f) },
            new Sprite("bazooka") { At = new(0, 0.8f) },
            loaded,
        };
        var rockets = new SingleShot
        {
            MakeShot = Rocket,
            Pool = 4,
            SpawnPoint = muzzle,
            ShotSpeed = 17,
            Recoil = 14,
            Sound = Rocketing,
            Volume = 0.6f,
        };
        return new("Bazooka", Layer.Weapon0)
        {
            new Body
            {
                Mass = 0.1f,
                Continuous = true,
                AngularDrag = 20,
            },
            new Hinge(),
            new WeaponDamage
            {
                Damage = 0.028f,
                Recovery = 25,
                LimbPush = 30,
                SmallLimbPush = 14,
                HeadPush = 18,
                WeaponPush = 9,
                HitSounds = Materials.Heavy,
            },
            side,
            new HeldBazooka
            {
                Sides = [side],
                Data = Numbers,
                SteeringForce = 300,
                Aims = true,
                LoadedTop = loaded,
                RepeatedShot = rockets,
                ShotInterval = 60,
            },
            new BazookaTopShot
            {
                MakeShot = Top,
                Pool = 2,
                SpawnPoint = muzzle,
                StaysUpright = true,
                ShotSpeed = 13,
                Sound = TopOut,
            },
            rockets,
            muzzle,
        };
    }

    private static SceneObject Rocket()
    {
        var blast = Blast.Build(1.7f, 0.083f, 130, Pop).Hidden();
        return new("Rocket", Layer.Ability0)
        {
            new Body
            {
                Mass = 0.2f,
                Gravity = 0.12f,
                Continuous = true,
            },
            new Capsule(0.4f, 1.1f),
            new Sprite("bazooka-rocket"),
            new SceneObject("Fins")
            {
                new Sprite("bazooka-fins") { Order = 1 },
                new TeamTint(),
            },
            new SceneObject("Smoke", at: new(0, -0.6f))
            {
                new Particles("puff")
                {
                    Rate = 60,
                    Life = (0.3f, 0.7f),
                    Speed = (0, 1.5f),
                    Size = (0.25f, 0.5f),
                    Shrink = 1.6f,
                    Colours = Smoke,
                    Order = -1,
                },
            },
            new WeaponDamage
            {
                Damage = 0.066f,
                LimbPush = 30,
                SmallLimbPush = 15,
                HeadPush = 20,
                WeaponPush = 8,
                HitSounds = Materials.Heavy,
            },
            new Heading(),
            new EndsOnHit { EndsAtOnce = true, EndEffect = blast },
            new Lifetime { Steps = 80 },
            blast,
        };
    }

    private static SceneObject Top() =>
        new("Top", Layer.Ability0)
        {
            new Body
            {
                Mass = 0.5f,
                Gravity = 0,
                AngularDrag = 8,
                Continuous = true,
            },
            new Circle(0.55f) { Bounce = 0.6f, Friction = 0.1f },
            new Trail
            {
                Life = 0.35f,
                StartWidth = 0.8f,
                Colours = Trails.Fading(0.5f),
                Order = -1,
            },
            new TeamTint(),
            new WeaponDamage
            {
                Damage = 0.099f,
                Recovery = 10,
                LimbPush = 20,
                SmallLimbPush = 10,
                HeadPush = 14,
                WeaponPush = 8,
                HitSounds = Materials.Wood,
            },
            new SpinningTop { Explosion = Blast.Build(2.2f, 0.132f, 170, Tumble) },
            new SceneObject("Picture") { new Sprite("bazooka-top") },
        };
}
