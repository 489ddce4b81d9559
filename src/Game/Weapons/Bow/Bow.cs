using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Looses an arrow a second while the stick is pushed, and a volley when it is let go.</summary>
public sealed class Bow() : Weapon(WeaponKind.Bow, "bow", "BOW", "CUNG")
{
    public static readonly Clip Volley = new("bow volley", s => s.Noise(0.4f).Band(600, 3400, 3).Rise(0.3f).And.String(0.5f, 330).Room(0.2f).Volume(0.7f));

    private static readonly Clip Twang = new("bow twang", s => s.String(0.3f, 147).Drive(2).And.Noise(0.16f).Band(3600, 1300, 2).Volume(0.8f).And.Sine(0.06f, 240, 90).Volume(0.6f));

    private static readonly ArmeObject Point = new()
    {
        soundClash = Materials.Wood.soundClash,
        soundHit = [new("arrow hit", s => s.Noise(0.05f).Band(3200, 900).And.Triangle(0.13f, 360, 150).Drive(2).And.Sine(0.16f, 170, 60).Drive(2).Volume(0.8f))],
    };

    /// <summary>Arrows fly behind fighters and ground, so that they stick in what they hit.</summary>
    private const int Behind = -100;

    private static readonly WeaponData Numbers = new() { ActiveDuration = [70], Cooldown = [500] };

    public override SceneObject Build()
    {
        var tip = new SceneObject("Tip", at: new(0, -0.2f));
        var limbs = new Sprite("bow-limbs") { Order = 1 };
        var shot = new InstanteProjectil { Bullet = Arrow, Pool = 10, SpawnPoint = tip, SpeedBullet = 44, shot = Twang, volume = 0.7f };
        return new("Bow", Layer.Weapon0)
        {
            new Body { Mass = 0.08f, Continuous = true },
            new Box(1.8f, 0.4f) { At = new(0, -0.1f) },
            new Weld(),
            new Sprite("bow"),
            limbs,
            new CollisionWeapon { DAMAGE = 0.016f, chocpowerMember = 6, chocpowerSmallMember = 4, chocpowerTete = 2, chocpowerWeapon = 2, Arme_Data = Materials.Wood },
            new BowCont { Takes = Limbs.Hands, weapData = Numbers, sp = limbs, ConstantShot = shot, TimeRepeatShoot = 50 },
            new BowShot(),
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
            new Particles("ray") { Burst = 7, Speed = (4, 11), Drag = 6, Size = (0.25f, 0.5f), Aligned = true, SortLayer = 10, HidesWhenDone = true },
        }.Hidden();
        return new("Arrow", Layer.Weapon0)
        {
            new Body { Mass = 0.1f, Gravity = 0.5f, Continuous = true },
            new Box(0.18f, 1.8f),
            new Sprite("arrow") { Order = Behind },
            new AdaptCollision(),
            new CollisionWeapon { DAMAGE = 0.182f, chocpowerMember = 60, chocpowerSmallMember = 20, chocpowerTete = 30, chocpowerWeapon = 6, Arme_Data = Point },
            new arrow { shootExplosion = splinters },
            new SceneObject("Feathers")
            {
                new Sprite("arrow-feathers") { Order = Behind },
                new Trail { At = new(0, -0.8f), Life = 0.16f, StartWidth = 0.22f, Colours = Trails.Fading(0.8f), Order = Behind - 1 },
                new SpriteColTeam(),
            },
            splinters,
        };
    }
}
