using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Looses an arrow a second while the stick is pushed, and a volley when it is let go.</summary>
public sealed class Bow() : Weapon(WeaponKind.Bow, "bow", "BOW", "CUNG")
{
    public static readonly Clip Volley = new(
        "bow volley",
        s => s.Noise(0.4f).Band(600, 3400, 3).Rise(0.3f).And.String(0.5f, 330).Room(0.2f).Volume(0.7f)
    );

    private static readonly Clip Twang = new(
        "bow twang",
        s => s.String(0.3f, 147).Drive(2).And.Noise(0.16f).Band(3600, 1300, 2).Volume(0.8f).And.Sine(0.06f, 240, 90).Volume(0.6f)
    );

    private static readonly HitSounds Point = new()
    {
        Clash = Materials.Wood.Clash,
        Hit =
        [
            new(
                "arrow hit",
                s => s.Noise(0.05f).Band(3200, 900).And.Triangle(0.13f, 360, 150).Drive(2).And.Sine(0.16f, 170, 60).Drive(2).Volume(0.8f)
            ),
        ],
    };

    /// <summary>Arrows fly behind fighters and ground, so that they stick in what they hit.</summary>
    private const int ArrowOrder = -100;

    private static readonly WeaponData Numbers = new() { RunSteps = [70], CooldownSteps = [500] };

    public override bool IsForTwoDevices => true;

    public override string Trick => Texts.In("a volley of arrows, standing still", "bắn loạt tên, đứng yên một chỗ");

    public override SceneObject Build()
    {
        var tip = new SceneObject("Tip", at: new(0, -0.2f));
        var limbs = new Sprite("bow-limbs") { Order = 1 };
        var shot = new SingleShot
        {
            MakeShot = Arrow,
            Pool = 10,
            SpawnPoint = tip,
            ShotSpeed = 44,
            Sound = Twang,
            Volume = 0.7f,
        };
        return new("Bow", Layer.Weapon0)
        {
            new Body { Mass = 0.08f, Continuous = true },
            new Box(1.8f, 0.4f) { At = new(0, -0.1f) },
            new Weld(),
            new Sprite("bow"),
            limbs,
            new WeaponDamage
            {
                Damage = 0.019f,
                LimbPush = 6,
                SmallLimbPush = 4,
                HeadPush = 2,
                WeaponPush = 2,
                HitSounds = Materials.Wood,
            },
            new HeldBow
            {
                Takes = Limbs.Hands,
                Data = Numbers,
                ReadySprite = limbs,
                RepeatedShot = shot,
                ShotInterval = 50,
            },
            new BowVolley(),
            shot,
            tip,
            BowString.Build(),
        };
    }

    /// <summary>The deep breath before a volley.</summary>
    public static SceneObject Breath() => Blast.Ring(3, 0.4f, seconds: 0.3f);

    private static SceneObject Arrow()
    {
        var splinters = new SceneObject("Splinters")
        {
            new Particles("ray")
            {
                Burst = 7,
                Speed = (4, 11),
                Drag = 6,
                Size = (0.25f, 0.5f),
                Aligned = true,
                SortLayer = 10,
                HidesWhenDone = true,
            },
        }.Hidden();
        var arrow = new SceneObject("Arrow", Layer.Weapon0)
        {
            new Body
            {
                Mass = 0.1f,
                Gravity = 0.5f,
                Continuous = true,
            },
            new Box(0.18f, 1.8f),
            new Sprite("arrow") { Order = ArrowOrder },
            new MeetsWalls(),
            new WeaponDamage
            {
                Damage = 0.161f,
                LimbPush = 60,
                SmallLimbPush = 20,
                HeadPush = 30,
                WeaponPush = 6,
                HitSounds = Point,
            },
            new Arrow { EndEffect = splinters },
            new SceneObject("Feathers")
            {
                new Sprite("arrow-feathers") { Order = ArrowOrder },
                new Trail
                {
                    At = new(0, -0.8f),
                    Life = 0.16f,
                    StartWidth = 0.22f,
                    Colours = Trails.Fading(0.8f),
                    Order = ArrowOrder - 1,
                },
                new TeamTint(),
            },
            splinters,
        };
        if (HasOtherTricks)
            arrow.Add(new LeavesBehind { Remains = Blast.Gust(1.8f, 160), OnlyAfterTouch = true });
        return arrow;
    }
}
