using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A heavy spanner, whose owner throws small turrets that fight beside him.</summary>
public sealed class Wrench() : Weapon(WeaponKind.Wrench, "wrench", "WRENCH", "CỜ LÊ")
{
    private const float HeadAt = 2.35f;

    public static readonly Clip Crash = new(
        "turret breaks",
        s =>
            s.Metal(0.9f, 420)
                .Drive(2)
                .Room(0.2f)
                .And.Metal(0.6f, 1150)
                .At(0.05f)
                .Volume(0.6f)
                .And.Noise(0.35f)
                .Low(2600, 300)
                .Drive(2)
                .And.Square(0.5f, 900, 90)
                .Tremble(25)
                .Volume(0.3f)
    );

    public static readonly Clip Dent = new("turret dented", s => s.Metal(0.3f, 980).Drive(2).And.Square(0.1f, 1500, 700).Volume(0.3f));

    private static readonly Clip Throw = new(
        "wrench turret",
        s =>
            s.Metal(0.25f, 1500)
                .And.Triangle(0.35f, 240, 700)
                .Vibrato(16, 3)
                .And.Square(0.08f, 1300)
                .At(0.3f)
                .Volume(0.4f)
                .And.Square(0.1f, 1900)
                .At(0.4f)
                .Volume(0.4f)
    );

    private static readonly Clip Chirp = new(
        "turret shot",
        s => s.Square(0.12f, 1700, 320).Low(4500).And.Noise(0.05f).Band(2600, 900).Volume(0.7f)
    );

    private static readonly HitSounds Clanks = new()
    {
        Clash =
        [
            new("wrench clank", s => s.Metal(0.7f, 760).Drive(2).Room(0.2f).And.Metal(0.4f, 1720).Volume(0.6f).And.Noise(0.04f).Low(3000)),
        ],
        Hit =
        [
            new("wrench bonk", s => s.Sine(0.24f, 190, 48).Drive(4).And.Metal(0.35f, 620).Volume(0.5f).And.Noise(0.05f).Low(1800)),
            new("wrench crack", s => s.Sine(0.2f, 230, 52).Drive(4).And.Metal(0.3f, 830).Volume(0.45f).And.Noise(0.07f).Band(1700, 600)),
        ],
    };

    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [10],
        CooldownSteps = [280],
        RestColour = Color.White,
        FiringHints = [FiringHint.Trap],
    };

    public override string Trick => Texts.In("you throw a small turret that fights with you", "ném tháp súng nhỏ cùng chiến đấu");

    public override string Picture => "wrench-whole";

    public override SceneObject Build()
    {
        var (head, tip) = (new Sprite("wrench-head") { Order = 1 }, new SceneObject("Tip", at: new(0, HeadAt)));
        return new("Wrench", Layer.Weapon0)
        {
            new Body { Mass = 0.14f, Continuous = true },
            Wrist.Within(45),
            new Sprite("wrench") { At = new(0, 0.8f) },
            new HeldWeapon
            {
                Data = Numbers,
                SteeringForce = 600,
                ReadySprite = head,
            },
            new ShotsInTurn
            {
                MakeShot = Turret,
                Pool = 2,
                SpawnPoint = tip,
                StaysUpright = true,
                ShotSpeed = 9,
                Sound = Throw,
            },
            new SceneObject("Handle", Layer.Weapon0)
            {
                new Box(0.36f, 1.7f) { At = new(0, 0.85f) },
                new WeaponDamage { HitSounds = Clanks },
            },
            new SceneObject("Head", Layer.Weapon0, new(0, HeadAt))
            {
                new Circle(0.72f),
                head,
                new WeaponDamage
                {
                    Damage = 0.109f,
                    Recovery = 6,
                    LimbPush = 45,
                    SmallLimbPush = 20,
                    HeadPush = 28,
                    WeaponPush = 10,
                    HitSounds = Clanks,
                },
                new Trail
                {
                    At = new(0, 0.6f),
                    Edge = new(0, -0.5f),
                    Life = 0.14f,
                    Colours = Trails.Air,
                },
            },
            tip,
        };
    }

    /// <summary>A small round machine, made looking to the right.</summary>
    public static SceneObject Turret()
    {
        var eye = new Sprite("turret-eye") { Order = 3 };
        var muzzle = new SceneObject("Muzzle", at: new(1, 0))
        {
            new Sprite("gun-flash")
            {
                At = new(0.3f, 0),
                Angle = -90,
                SortLayer = 10,
            },
            new Swell
            {
                From = 0.4f,
                To = 0.9f,
                Seconds = 0.09f,
            },
        }.Hidden();
        return new("Turret", Layer.Ability0)
        {
            new Body
            {
                Mass = 1.6f,
                AngularDrag = 12,
                Continuous = true,
            },
            new Circle(0.62f) { Friction = 0.15f, Bounce = 0.3f },
            new Turret
            {
                Eye = eye,
                SpawnPoint = muzzle,
                Bolt = Bolt(),
                Sound = Chirp,
                Broken = Blast.Build(1.2f, 0, 60, Crash),
            },
            new WeaponDamage
            {
                Damage = 0.035f,
                HitsOnlyBodies = true,
                LimbPush = 8,
                HeadPush = 8,
                HitSounds = Clanks,
            },
            new SceneObject("Picture")
            {
                new SceneObject("Barrel", at: new(0.35f, 0))
                {
                    new Sprite("turret-barrel") { At = new(0.4f, 0) },
                    new TeamTint(),
                },
                new SceneObject("Shell") { new Sprite("turret") { Order = 1 } },
                new SceneObject("Eye", at: new(0.08f, 0.02f)) { eye },
            },
            muzzle,
        };
    }

    private static SceneObject Bolt() => Shot.Build("gun-bullet", radius: 0.18f, damage: 0.09f, push: 12, life: 50);
}
