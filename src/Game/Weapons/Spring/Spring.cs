using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>A bumper on a steel spring. By turns everything bounces off it, it shoots springs, or it shoots out itself and kicks its owner off a wall.</summary>
public sealed class Spring() : Weapon(WeaponKind.Spring, "spring", "SPRING", "LÒ XO")
{
    /// <summary>The middle of the bumper, from the grip.</summary>
    public static readonly Vector2 Tip = new(0, 2.2f);

    public static readonly Clip Boing = new("spring boing", s => s.Triangle(0.7f, 130, 340).Vibrato(21, 5).Drive(2).And.Sine(0.5f, 260, 620).Vibrato(21, 5).Volume(0.6f));

    public static readonly Clip Charge = new("spring wound up", s => s.Triangle(0.5f, 220, 880).Tremble(32, 0.9f).Rise(0.1f).And.Noise(0.4f).Band(1800, 3800, 4).Tremble(32, 1).Volume(0.6f));

    public static readonly Clip Shot = new("spring shot", s => s.Triangle(0.45f, 420, 160).Vibrato(26, 4).Drive(2).And.Noise(0.08f).Band(1800, 700).Drive(2));

    private static readonly Clip Hop = new("spring hops", s => s.Triangle(0.3f, 300, 640).Vibrato(24, 4));

    private static readonly ArmeObject Bumps = new()
    {
        soundClash = [new("spring clang", s => s.Metal(0.4f, 1150).And.Triangle(0.4f, 240, 460).Vibrato(23, 4).Volume(0.8f))],
        soundHit =
        [
            new("spring bump", s => s.Sine(0.2f, 220, 60).Drive(3).And.Triangle(0.4f, 170, 390).Vibrato(22, 4).Volume(0.7f)),
            new("spring knock", s => s.Sine(0.2f, 190, 52).Drive(3).And.Triangle(0.4f, 150, 330).Vibrato(20, 4).Volume(0.7f)),
        ],
    };

    // By number: the green bumper, the purple shot, the red punch.
    private static readonly WeaponData Numbers = new()
    {
        ActiveDuration = [110, 10, 60], Cooldown = [230, 150, 180], col = [new(0x6c, 0xf0, 0x5a), new(0xb8, 0x7a, 0xff), new(0xff, 0x4a, 0x56)],
        Tricks = [new(0, 6, Aimed: false), new(2, 13), new(1, 8)],
    };

    public override string Picture => "spring-whole";

    public override SceneObject Build()
    {
        var (plate, tip) = (new Sprite("spring-head") { Order = 1 }, new SceneObject("Tip", at: Tip));
        return new("Spring", Layer.Weapon0)
        {
            new Body { Mass = 0.13f, Continuous = true },
            new Box(1.15f, 0.6f) { At = Tip },
            new Box(0.5f, 1.7f) { At = new(0, 1.05f) },
            Wrist.Within(20),
            new Sprite("spring") { At = new(0, 0.05f) },
            new CollisionWeapon { DAMAGE = 0.088f, Recovery = 7, chocpowerMember = 48, chocpowerSmallMember = 22, chocpowerTete = 30, chocpowerWeapon = 16, Arme_Data = Bumps },
            new springCont { weapData = Numbers, maniement = 480, sp = plate },
            new Wobble(),
            new megaSpring { Enabled = false },
            new springGreenAbility(),
            new InstanteProjectil { Bullet = Bullet, Pool = 3, SpawnPoint = tip, SpeedBullet = 25, recoilForce = 14, shot = Shot },
            new springRedAbility(),
            new SceneObject("Head", at: Tip) { plate, new Trail { At = new(0.5f, 0), Edge = new(-0.5f, 0), Life = 0.14f, Colours = Trails.Air } },
            tip,
        };
    }

    /// <summary>Hops about, and kicks away whom it hits.</summary>
    private static SceneObject Bullet() => new("Spring bullet", Layer.Ability0)
    {
        new Body { Mass = 0.3f, Gravity = 1, Continuous = true },
        new Circle(0.5f) { Bounce = 1, Friction = 0 },
        new Sprite("spring-shot"),
        new Trail { Life = 0.2f, StartWidth = 0.7f, Colours = new((0, Numbers.col[1].Fade(0.6f)), (1, Color.Transparent)), Order = -1 },
        new CollisionWeapon { DAMAGE = 0.09f, chocpowerMember = 20, chocpowerSmallMember = 10, chocpowerTete = 14, chocpowerWeapon = 18, Arme_Data = Bumps },
        new Heading(),
        new springBullet(),
        new rebondLaser(Hop),
        new DestroyInTime { timeToDesactive = 100 },
    };
}
