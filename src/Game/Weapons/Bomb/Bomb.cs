using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>An iron ladle that hurls bombs. Each touch makes their fuse burn faster; one in six is a huge one, whose wind sweeps the arena.</summary>
public sealed class Bomb() : Weapon(WeaponKind.Bomb, "bomb", "BOMB LADLE", "MUÔI NÉM BOM")
{
    private static readonly Clip Hurl = new(
        "bomb hurl",
        s =>
            s.Noise(0.3f)
                .Band(500, 2200, 3)
                .Rise(0.06f)
                .And.Metal(0.25f, 900)
                .Volume(0.4f)
                .And.Noise(0.9f)
                .High(4200)
                .Rise(0.1f)
                .Tremble(33, 0.6f)
                .Volume(0.35f)
    );
    private static readonly Clip HurlMega = new(
        "mega bomb hurl",
        s =>
            s.Noise(0.5f)
                .Band(220, 1100, 3)
                .Rise(0.1f)
                .Drive(2)
                .And.Sine(0.5f, 90, 240)
                .Drive(2)
                .And.Noise(1.2f)
                .High(3200)
                .Rise(0.1f)
                .Tremble(21, 0.7f)
                .Volume(0.4f)
    );

    private static readonly Clip MegaBoom = new(
        "mega boom",
        s =>
            s.Sine(1.4f, 95, 22)
                .Drive(6)
                .Room(0.4f)
                .And.Noise(1.1f)
                .Low(2400, 120)
                .Drive(4)
                .And.Noise(0.08f)
                .High(1500)
                .Volume(0.6f)
                .And.Sine(0.9f, 160, 30)
                .At(0.12f)
                .Drive(5)
    );

    private static readonly HitSounds Clonks = new()
    {
        Clash = [new("ladle clash", s => s.Metal(0.8f, 560).Drive(2).Room(0.2f).And.Metal(0.5f, 1240).Volume(0.5f))],
        Hit =
        [
            new("ladle clonk", s => s.Metal(0.5f, 720).Drive(2).And.Sine(0.18f, 210, 60).Drive(3)),
            new("ladle bonk", s => s.Metal(0.5f, 610).Drive(2).And.Sine(0.2f, 190, 52).Drive(3)),
        ],
    };

    // By number: a bomb, a huge one.
    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [26],
        CooldownSteps = [90],
        FiringHints = [new(2, 13), new(4, 17)],
    };

    public override bool IsForTwoDevices => true;

    public override string Trick => Texts.In("it hurls a bomb with a short fuse", "hất quả bom có ngòi cháy nhanh");

    public override string Picture => "bomb-whole";

    public override SceneObject Build()
    {
        var (bomb, mega) = (Load(1), Load(1.7f));
        var side = new SceneObject("Side", Layer.Weapon0)
        {
            new Box(0.24f, 1.7f) { At = new(0, 0.8f) },
            new Circle(0.68f) { At = new(0.05f, 2.26f) },
            new Sprite("bomb") { At = new(0.14f, 1.31f) },
            bomb,
            mega,
        };
        var bowl = new SceneObject("Bowl", at: new(0, 2.3f));
        return new("Bomb", Layer.Weapon0)
        {
            new Body { Mass = 0.13f, Continuous = true },
            Wrist.Within(20),
            new Trail
            {
                At = new(0, 2.95f),
                Edge = new(0, 1.6f),
                Life = 0.12f,
                Colours = Trails.Air,
            },
            new WeaponDamage
            {
                Damage = 0.085f,
                Recovery = 6,
                LimbPush = 40,
                SmallLimbPush = 18,
                HeadPush = 25,
                WeaponPush = 8,
                HitSounds = Clonks,
            },
            side,
            bowl,
            new HeldBombLadle
            {
                Sides = [side],
                Data = Numbers,
                SteeringForce = 400,
                Bombs = [bomb, mega],
            },
            new BombThrow
            {
                MakeShot = static () => LitBomb.Build(radius: 3.2f, fuse: 55),
                Pool = 2,
                SpawnPoint = bowl,
                ShotSpeed = 19,
                Sound = Hurl,
            },
            new BombThrow
            {
                MakeShot = Mega,
                Pool = 2,
                SpawnPoint = bowl,
                ShotSpeed = 17,
                Sound = HurlMega,
            },
        };
    }

    /// <summary>What lies in the ladle.</summary>
    private static SceneObject Load(float size)
    {
        var load = new SceneObject("Load", at: new(0.05f - 0.5f * size, 2.26f))
        {
            new Sprite("round-bomb")
            {
                At = new(0, 0.11f),
                Angle = 90,
                Order = -1,
            },
        };
        load.LocalScale = new Vector2(1.1f * size);
        return load.Hidden();
    }

    private static SceneObject Mega()
    {
        var wind = new SceneObject("Wind", Layer.Ability0)
        {
            new Circle(8) { IsTrigger = true },
            new PointEffector
            {
                Force = 45,
                ByMass = true,
                Mask = Layer.Movable0,
            },
            new Lifetime { Steps = 12 },
            new Particles("ray")
            {
                Burst = 40,
                Life = (0.3f, 0.6f),
                Speed = (18, 30),
                Drag = 2,
                Size = (0.5f, 1.2f),
                Aligned = true,
                SortLayer = 10,
            },
        };
        var blast = Blast.Build(4.2f, 0.28f, 260, MegaBoom);
        blast.Add(wind);
        return LitBomb.Build(blast, fuse: 110, size: 1.8f, ignoresTouches: true);
    }
}
