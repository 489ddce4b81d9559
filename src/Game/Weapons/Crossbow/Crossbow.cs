using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Slow and heavy: a light shows where its bolt will go. Let go it blows up behind its owner and takes him along, or it drops a cage on somebody.</summary>
public sealed class Crossbow() : Weapon(WeaponKind.Crossbow, "crossbow", "CROSSBOW", "NỎ")
{
    public static readonly Clip Backfire = new(
        "crossbow backfire",
        s =>
            s.Sine(0.6f, 150, 32)
                .Drive(5)
                .Room(0.25f)
                .And.Noise(0.5f)
                .Low(3000, 300)
                .Drive(3)
                .And.Noise(0.5f)
                .At(0.05f)
                .Band(900, 3200, 3)
                .Volume(0.5f)
    );

    public static readonly Clip Lock = new(
        "crossbow cage",
        s => s.Metal(0.5f, 520).Drive(2).And.String(0.35f, 98).Drive(3).And.Noise(0.06f).Band(1600)
    );

    private static readonly Clip Snap = new(
        "crossbow snap",
        s =>
            s.String(0.25f, 82)
                .Drive(5)
                .And.Noise(0.06f)
                .Band(1700, 600)
                .Drive(3)
                .And.Metal(0.2f, 1400)
                .Volume(0.4f)
                .And.Noise(0.2f)
                .Band(5200, 1800, 2)
                .Volume(0.5f)
    );

    private static readonly HitSounds Thuds = new()
    {
        Clash = [new("bolt off steel", s => s.Metal(0.4f, 1700).Drive(2).And.Noise(0.04f).Band(2600))],
        Hit =
        [
            new(
                "bolt strikes",
                s => s.Noise(0.05f).Band(2400, 700).Drive(3).And.Sine(0.24f, 190, 42).Drive(5).And.Triangle(0.1f, 420, 180).Volume(0.6f)
            ),
        ],
    };

    // The blast, then the cage.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [45, 46],
        CooldownSteps = [240, 300],
        ReadyColours = [new(0xff, 0x8a, 0x3a), new(0x9c, 0xc4, 0xff)],
        FiringHints = [new(3, 14), new(5, 14)],
    };

    public override string Trick => Texts.In("a blast takes you along, or a cage drops", "vụ nổ đẩy bạn đi, hoặc lồng sắt rơi xuống");

    public override SceneObject Build()
    {
        var tip = new SceneObject("Tip", at: new(0, 1.9f));
        var second = new Hinge { Anchor = new(0, 0.85f) };
        var lamp = new SceneObject("Lamp", at: new(0, -0.25f)) { new Sprite("crossbow-sight") { Order = 2 } };
        var shot = new SingleShot
        {
            MakeShot = Bolt,
            Pool = 5,
            SpawnPoint = tip,
            ShotSpeed = 62,
            Recoil = 12,
            Sound = Snap,
        };
        return new("Crossbow", Layer.Weapon0)
        {
            new Body
            {
                Mass = 0.12f,
                Continuous = true,
                AngularDrag = 10,
            },
            new Box(0.4f, 2.5f) { At = new(0, 0.75f) },
            new Box(2.8f, 0.35f) { At = new(0, 1.45f) },
            new Hinge(),
            second,
            new Sprite("crossbow") { At = new(0, 0.8f) },
            lamp,
            new WeaponDamage
            {
                Damage = 0.04f,
                Recovery = 10,
                LimbPush = 12,
                SmallLimbPush = 8,
                HeadPush = 8,
                WeaponPush = 6,
                HitSounds = Materials.Wood,
            },
            new HeldCrossbow
            {
                Takes = Limbs.Hands,
                SecondGripJoint = second,
                Data = Numbers,
                SteeringForce = 300,
                Aims = true,
                ReadySprite = lamp.Need<Sprite>(),
                RepeatedShot = shot,
                ShotInterval = 50,
            },
            new CrossbowBackfire(),
            new CrossbowCageShot(),
            shot,
            tip,
            CrossbowString.Build(),
        };
    }

    /// <summary>Goes off behind the shooter.</summary>
    public static SceneObject Blow() => Blast.Build(2.6f, 0.14f, 320, Backfire);

    private static SceneObject Bolt() => Shot.Build("crossbow-bolt", radius: 0.24f, damage: 0.113f, push: 90, life: 50, sounds: Thuds);
}
