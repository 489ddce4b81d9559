using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A staff of ivory and gold with a moody gem: it shoots a comet, takes its owner elsewhere, or lets a wall of crystal stand in the air.</summary>
public sealed class Scepter() : Weapon(WeaponKind.Scepter, "scepter", "SCEPTER", "QUYỀN TRƯỢNG")
{
    private const float GemAt = 2.75f;

    public static readonly Clip Grows = new(
        "scepter wall",
        s =>
            s.Metal(0.5f, 1320)
                .Room(0.3f)
                .And.Metal(0.5f, 1760)
                .At(0.05f)
                .Room(0.3f)
                .And.Metal(0.6f, 2210)
                .At(0.1f)
                .Room(0.3f)
                .And.Noise(0.25f)
                .Band(900, 3200, 3)
                .And.Sine(0.3f, 130, 60)
                .Drive(3)
    );

    private static readonly Clip Comet = new(
        "scepter comet",
        s => s.Sine(0.5f, 1500, 320).Vibrato(19, 1).Room(0.3f).And.Noise(0.35f).Band(4200, 900, 3).And.Sine(0.14f, 220, 80).Drive(3)
    );

    private static readonly Clip Vanish = new(
        "scepter change",
        s => s.Sine(0.7f, 260, 1300).Vibrato(8, 2).Rise(0.15f).Room(0.4f).And.Sine(0.7f, 390, 1950).Rise(0.2f).Volume(0.5f)
    );

    private static readonly Clip Shatter = new(
        "comet bursts",
        s => s.Sine(0.4f, 170, 36).Drive(4).And.Metal(0.7f, 1900).Room(0.35f).Volume(0.6f).And.Noise(0.35f).Low(5200, 500).Drive(2)
    );

    private static readonly HitSounds Royal = new()
    {
        Clash =
        [
            new("scepter clash", s => s.Metal(0.9f, 1480).Room(0.25f).And.Metal(0.8f, 2220).Volume(0.5f).And.Triangle(0.07f, 520, 340)),
        ],
        Hit =
        [
            new("scepter blow", s => s.Sine(0.2f, 200, 50).Drive(4).And.Metal(0.5f, 1760).Volume(0.25f).And.Noise(0.05f).Low(2000)),
            new("scepter rap", s => s.Sine(0.18f, 240, 58).Drive(4).And.Metal(0.5f, 1320).Volume(0.25f).And.Noise(0.06f).Band(1900, 700)),
        ],
    };

    // The comet, the change of place, the wall.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [10],
        CooldownSteps = [130, 180, 190],
        ReadyColours = [new(0xff, 0x5a, 0x7a), new(0xb8, 0x7a, 0xff), new(0x5c, 0xf0, 0xe0)],
        RestColour = Color.White,
        FiringHints = [new(2, 16), FiringHint.Move, new(3, 9)],
    };

    public override bool IsForTwoDevices => true;

    public override string Trick => Texts.In("a comet, a jump elsewhere, or a crystal wall", "sao chổi, dịch chuyển, hoặc tường pha lê");

    public override SceneObject Build()
    {
        var (gem, tip) = (new Sprite("scepter-gem") { Order = 1 }, new SceneObject("Tip", at: new(0, GemAt)));
        var sparks = new Particles("ray")
        {
            Rate = 22,
            Radius = 0.4f,
            Life = (0.3f, 0.6f),
            Speed = (0.5f, 2),
            Size = (0.2f, 0.4f),
            Gravity = -0.5f,
            Aligned = true,
            Order = 2,
        };
        return new("Scepter", Layer.Weapon0)
        {
            new Body { Mass = 0.12f, Continuous = true },
            Wrist.Within(20),
            new Sprite("scepter") { At = new(0, 1.2f) },
            new HeldWeapon
            {
                Data = Numbers,
                SteeringForce = 450,
                ReadySprite = gem,
                Lights = [sparks],
            },
            new SingleShot
            {
                MakeShot = CometShot,
                Pool = 2,
                SpawnPoint = tip,
                KeepsToAim = true,
                ShotSpeed = 30,
                Recoil = 6,
                Sound = Comet,
            },
            new SingleShot
            {
                MakeShot = static () => TeleportRift.Build(HasOtherTricks ? Blast.Build(2.6f, 0.095f, 250) : null),
                Pool = 1,
                SpawnPoint = tip,
                KeepsToAim = true,
                ShotSpeed = TeleportRift.Speed,
                Sound = Vanish,
            },
            new ScepterWall(),
            new SceneObject("Handle", Layer.Weapon0)
            {
                new Box(0.24f, 2.2f) { At = new(0, 1) },
                new WeaponDamage { Damage = 0.061f, HitSounds = Royal },
            },
            new SceneObject("Head", Layer.Weapon0, new(0, GemAt))
            {
                new Circle(0.62f),
                gem,
                sparks,
                new WeaponDamage
                {
                    Damage = 0.102f,
                    Recovery = 4,
                    LimbPush = 26,
                    SmallLimbPush = 12,
                    HeadPush = 16,
                    WeaponPush = 9,
                    HitSounds = Royal,
                },
                new Trail
                {
                    At = new(0, 0.55f),
                    Edge = new(0, -0.5f),
                    Life = 0.14f,
                    Colours = Trails.Air,
                },
            },
            tip,
        };
    }

    /// <summary>Stands in the air where it was called. It carries whoever is on it, and stops the weapons and shots of enemies.</summary>
    public static SceneObject Wall()
    {
        var shape = new Box(5, 0.8f) { Friction = 0.8f };
        return new("Wall", Layer.Ground, tag: Tags.Ground)
        {
            new Body { Kind = BodyKind.Kinematic },
            shape,
            new SceneObject("Face", Layer.Weapon0) { new Box(5, 0.8f) },
            new SceneObject("Crystal") { new Sprite("scepter-wall") { Order = -2 } },
            new SceneObject("Light")
            {
                new Sprite("scepter-wall-light") { Order = -1 },
                new TeamTint(),
            },
            new Particles("ray")
            {
                Burst = 26,
                Radius = 1.8f,
                Speed = (3, 11),
                Drag = 4,
                Size = (0.3f, 0.7f),
                Aligned = true,
                SortLayer = 10,
                Tint = new(0x9c, 0xff, 0xf2),
            },
            new Lifetime { Steps = 160 },
            new GivesWay(),
            new GoesWithGround
            {
                Shape = shape,
                GoesWithOwner = true,
                StaysOnTop = true,
            },
        };
    }

    private static SceneObject CometShot()
    {
        var comet = Shot.Build("scepter-comet", radius: 0.4f, damage: 0.057f, push: 20, life: 40);
        comet.Add(new LeavesBehind { Remains = Blast.Build(2, 0.105f, 200, Shatter), OnlyAfterTouch = true });
        return comet;
    }
}
