using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Flies out along the aim and back into the hand; now and then it grows, and then it sweeps the whole arena.</summary>
public sealed class Boomerang() : Weapon(WeaponKind.Boomerang, "boomerang", "BOOMERANG", "BUMERANG")
{
    public static readonly Clip Throw = new(
        "boomerang throw",
        s => s.Noise(0.9f).Band(900, 1700, 4).Rise(0.03f).Hold(0.3f).Tremble(11, 0.95f)
    );

    public static readonly Clip MegaThrow = new(
        "mega boomerang throw",
        s => s.Noise(1.4f).Band(350, 900, 3).Rise(0.03f).Hold(0.7f).Tremble(8, 0.95f).Drive(2).And.Sine(0.6f, 130, 50).Drive(3).Volume(0.8f)
    );

    public static readonly Clip Catch = new("boomerang catch", s => s.Noise(0.05f).Band(1900, 800).And.Triangle(0.09f, 300, 190).Drive(2));

    private static readonly HitSounds Blows = new()
    {
        Clash = Materials.Wood.Clash,
        Hit =
        [
            new(
                "boomerang bonk",
                s => s.Triangle(0.16f, 540, 330).Drive(2).And.Noise(0.04f).Band(2200, 900).And.Sine(0.14f, 180, 70).Volume(0.8f)
            ),
            new(
                "boomerang bonk low",
                s => s.Triangle(0.18f, 450, 270).Drive(2).And.Noise(0.05f).Band(1800, 700).And.Sine(0.15f, 160, 60).Volume(0.8f)
            ),
        ],
    };

    private static readonly WeaponData Numbers = new() { RunSteps = [200], CooldownSteps = [220] };

    private static readonly Gradient Whirl = new((0, new(0xff, 0xe8, 0xd0, 0xb0)), (1, new(0xff, 0x6b, 0x4a, 0)));

    public override bool IsForTwoDevices => true;

    public override string Trick => Texts.In("it flies out and comes back", "bay ra rồi quay lại tay");

    public override SceneObject Build()
    {
        var storm = Storm();
        return new("Boomerang", Layer.Weapon0)
        {
            new Body { Mass = 0.15f, Continuous = true },
            new Polygon(
                new(0, 0.6f),
                new(-0.75f, 0.25f),
                new(-1.2f, -0.5f),
                new(-0.9f, -0.6f),
                new(0, 0.02f),
                new(0.9f, -0.6f),
                new(1.2f, -0.5f),
                new(0.75f, 0.25f)
            ),
            new Hinge { Reference = 180 },
            new Sprite("boomerang"),
            new Trail
            {
                At = new(-1.05f, -0.45f),
                Edge = new(-0.6f, 0),
                Life = 0.12f,
                Colours = Whirl,
            },
            new Trail
            {
                At = new(1.05f, -0.45f),
                Edge = new(0.6f, 0),
                Life = 0.12f,
                Colours = Whirl,
            },
            new WeaponDamage
            {
                Damage = 0.085f,
                Recovery = 6,
                LimbPush = 40,
                SmallLimbPush = 15,
                HeadPush = 20,
                WeaponPush = 11.5f,
                HitSounds = Blows,
            },
            new HeldBoomerang
            {
                FiresByStick = true,
                Data = Numbers,
                Storm = storm,
                Grows = !HasOtherTricks,
            },
            new BoomerangThrow(),
            new SceneObject("Mark")
            {
                new Sprite("boomerang-mark") { Order = 1 },
                new TeamTint(),
            },
            storm,
        };
    }

    /// <summary>What flies off where it hits.</summary>
    public static SceneObject Chips()
    {
        var chips = new SceneObject("Chips")
        {
            new Particles("ray")
            {
                Burst = 10,
                Speed = (6, 16),
                Drag = 6,
                Size = (0.3f, 0.7f),
                Aligned = true,
                SortLayer = 10,
                HidesWhenDone = true,
            },
            new TeamTint(),
        };
        if (HasOtherTricks)
        {
            chips.Add(new RenewsParts());
            chips.Add(Blast.Gust(2, 200));
        }
        return chips;
    }

    /// <summary>Shows that the next throw is a mega throw, and follows it to its first hit.</summary>
    private static SceneObject Storm() =>
        new SceneObject("Storm")
        {
            new Sprite("boomerang-halo") { Order = -1 },
            new Particles("ray")
            {
                Rate = 40,
                Life = (0.2f, 0.45f),
                Speed = (1, 5),
                Size = (0.15f, 0.4f),
                Radius = 0.8f,
                Aligned = true,
                Tint = new(0xff, 0xe2, 0x7a),
            },
        }.Hidden();
}
