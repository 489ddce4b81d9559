using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>An ice cream as long as a sword. Its upper scoop freezes whom it meets, and grows into a mountain where it lands.</summary>
public sealed class IceCream() : Weapon(WeaponKind.IceCream, "ice-cream", "ICE CREAM", "KEM ỐC QUẾ")
{
    public static readonly Clip Throw = new(
        "ice cream scoop",
        s => s.Sine(0.16f, 240, 620).Drive(2).And.Noise(0.12f).Low(1400).Volume(0.7f).And.Triangle(0.2f, 880, 1320).At(0.06f).Volume(0.4f)
    );

    public static readonly Clip Freeze = new(
        "ice cream freezes",
        s =>
            s.Metal(0.7f, 3400)
                .Room(0.3f)
                .And.Metal(0.5f, 4400)
                .At(0.05f)
                .Volume(0.6f)
                .And.Noise(0.3f)
                .Band(5200, 2600, 3)
                .Volume(0.6f)
                .And.Sine(0.2f, 900, 300)
    );

    private static readonly HitSounds Splats = new()
    {
        Clash = [new("ice cream clash", s => s.Triangle(0.1f, 700, 420).Drive(2).And.Noise(0.06f).Band(3000, 1500))],
        Hit =
        [
            new("ice cream splat", s => s.Noise(0.14f).Low(1500, 300).Drive(3).And.Sine(0.16f, 260, 70).Drive(2)),
            new("ice cream splosh", s => s.Noise(0.18f).Low(1200, 250).Drive(3).And.Sine(0.18f, 220, 60).Drive(2)),
        ],
    };

    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [10],
        CooldownSteps = [230],
        ReadyColours = [new(0xff, 0xa8, 0xcc)],
        RestColour = Color.White,
        FiringHints = [new(2, 14)],
    };

    private static readonly Gradient Chill = new((0, new(0xe6, 0xff, 0xfa, 0xc0)), (1, new(0x9a, 0xe8, 0xff, 0)));

    public override bool IsForTwoDevices => true;

    public override string Trick => Texts.In("the scoop flies off and freezes whom it meets", "viên kem bay đi và đóng băng kẻ trúng");

    public override string OtherTrick =>
        Texts.In("the scoop flies through everybody and grows into a mountain", "viên kem bay xuyên mọi kẻ rồi mọc thành núi");

    public override SceneObject Build()
    {
        var (scoop, cherry) = (new Sprite("ice-cream-scoop"), new Sprite("ice-cream-cherry") { At = new(0, 0.82f) });
        var top = new SceneObject("Top", at: new(0, 2.25f)) { scoop, cherry };
        return new("Ice cream", Layer.Weapon0)
        {
            new Body { Mass = 0.13f, Continuous = true },
            new Polygon(
                new(-0.12f, -0.6f),
                new(0.12f, -0.6f),
                new(0.66f, 1.4f),
                new(0.66f, 2.5f),
                new(0.3f, 2.95f),
                new(-0.3f, 2.95f),
                new(-0.66f, 2.5f),
                new(-0.66f, 1.4f)
            ),
            Wrist.Within(25),
            new Sprite("ice-cream") { At = new(0, 0.85f) },
            new Trail
            {
                At = new(0, 2.9f),
                Edge = new(0, 1.5f),
                Life = 0.16f,
                Colours = Chill,
            },
            new Particles("puff")
            {
                Rate = 7,
                Radius = 0.5f,
                Speed = (0.2f, 0.8f),
                Gravity = -0.1f,
                Life = (0.5f, 0.9f),
                Size = (0.3f, 0.6f),
                Colours = Chill,
                Order = -3,
            },
            new WeaponDamage
            {
                Damage = 0.067f,
                Recovery = 7,
                LimbPush = 32,
                SmallLimbPush = 15,
                HeadPush = 22,
                WeaponPush = 9,
                HitSounds = Splats,
            },
            new HeldIceCream
            {
                Data = Numbers,
                SteeringForce = 480,
                ReadySprite = scoop,
                Cherry = cherry,
            },
            new SingleShot
            {
                MakeShot = Ball,
                Pool = 2,
                SpawnPoint = top,
                // One that freezes whom it meets is strong enough out of a swinging cone.
                KeepsToAim = HasOtherTricks,
                ShotSpeed = 21,
                Sound = Throw,
            },
            top,
        };
    }

    /// <summary>The scoop that flies, colder than it looks.</summary>
    private static SceneObject Ball()
    {
        var ball = MountainSeed.Build(3.6f);
        var cold = new SceneObject("Cold", Layer.Ability0) { new Circle(0.75f) { IsTrigger = true } };
        ball.Add(new RenewsParts());
        ball.Add(cold);
        if (HasOtherTricks)
        {
            // It lands on nothing but the ground.
            ball.Layer = Layer.Passing;
            cold.Add(
                new AreaDamage
                {
                    Damage = 0.18f,
                    IsHeard = true,
                    Sounds = Splats.Hit,
                }
            );
            cold.Add(new PointEffector { Force = 60, Mask = Layer.EnemiesAndArms(0) | Layer.Mask(Layer.Loose) });
            cold.Add(
                new Particles("puff")
                {
                    Speed = (6, 16),
                    Drag = 5,
                    Size = (0.5f, 1.1f),
                    Shrink = 0.3f,
                    Colours = Chill,
                    SortLayer = 10,
                }
            );
            cold.Add(new Splashing());
        }
        else
            cold.Add(new FreezingArea { FrozenSteps = 42 });
        return ball;
    }
}
