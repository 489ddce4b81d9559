using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A long blade that reaps in one great arc. Its ghost flies on, and hurts whom it sweeps on its way out and home.</summary>
public sealed class Scythe() : Weapon(WeaponKind.Scythe, "scythe", "SCYTHE", "LƯỠI HÁI")
{
    public static readonly Clip Reap = new(
        "scythe reaps",
        s =>
            s.Noise(0.5f)
                .Band(400, 3800, 3)
                .Rise(0.16f)
                .Drive(2)
                .Room(0.3f)
                .And.Metal(0.9f, 1750)
                .At(0.14f)
                .Rise(0.04f)
                .Volume(0.5f)
                .And.Sine(0.3f, 240, 60)
                .At(0.14f)
                .Drive(2)
    );

    public static readonly Clip Moan = new(
        "scythe ghost",
        s =>
            s.Saw(1.1f, 155, 98)
                .Vibrato(6, 1.2f)
                .Rise(0.2f)
                .Low(1100, 400)
                .Room(0.5f)
                .And.Noise(1.1f)
                .Band(700, 1900, 6)
                .Rise(0.3f)
                .Tremble(9, 0.6f)
                .Room(0.4f)
    );

    private static readonly HitSounds Reaping = new()
    {
        Clash =
        [
            new(
                "scythe clash",
                s => s.Metal(0.9f, 1120).Room(0.25f).And.Metal(0.7f, 1990).Volume(0.5f).And.Triangle(0.1f, 380, 260).Volume(0.6f)
            ),
            new("scythe scrape", s => s.Noise(0.3f).Band(1900, 4300, 7).And.Metal(0.8f, 1340).Volume(0.6f).Room(0.2f)),
        ],
        Hit =
        [
            new("reaped", s => s.Noise(0.2f).Band(3400, 500, 2).And.Sine(0.22f, 150, 45).Drive(3).And.Metal(0.3f, 1500).Volume(0.2f)),
            new("mown", s => s.Noise(0.26f).Band(5200, 600, 3).Rise(0.03f).And.Sine(0.22f, 170, 45).At(0.05f).Drive(3)),
        ],
    };

    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [34],
        CooldownSteps = [210],
        RestColour = new(0.8f, 0.8f, 0.8f),
        FiringHints = [new(0, 11)],
    };

    public override string Trick =>
        Texts.In("one great swing, whose ghost flies on and comes back", "vung một vòng lớn, bóng lưỡi hái bay đi rồi quay về");

    public override SceneObject Build()
    {
        var edge = new Sprite("scythe-edge") { At = new(0.85f, 2.9f), Order = 1 };
        var side = new SceneObject("Side", Layer.Weapon0)
        {
            new Box(0.24f, 3.2f) { At = new(0, 1.3f) },
            new Polygon(new(-0.2f, 3.45f), new(-0.2f, 2.85f), new(1.1f, 2.85f), new(1.2f, 3.4f)),
            new Polygon(new(1.2f, 3.4f), new(1.1f, 2.85f), new(2.15f, 2.05f)),
            new Sprite("scythe") { At = new(0.85f, 1.3f) },
            edge,
            new Trail
            {
                At = new(2, 2.2f),
                Edge = new(0.2f, 3.1f),
                Life = 0.16f,
                Colours = Trails.Air,
            },
        };
        return new("Scythe", Layer.Weapon0)
        {
            new Body { Mass = 0.12f, Continuous = true },
            Wrist.Within(25),
            new WeaponDamage
            {
                Damage = 0.08f,
                Recovery = 3,
                LimbPush = 16,
                SmallLimbPush = 10,
                HeadPush = 10,
                WeaponPush = 9,
                HitSounds = Reaping,
            },
            new HeldWeapon
            {
                Sides = [side],
                Data = Numbers,
                ReadySprite = edge,
            },
            new ScytheDash(),
            side,
        };
    }
}
