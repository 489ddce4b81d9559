using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A glowing wheel under each foot. Fired, their owner becomes a motorcycle himself, one wheel in his hand; fired again he leaps up and kicks.</summary>
public sealed class Wheels() : Weapon(WeaponKind.Wheels, "wheels", "LIGHT WHEELS", "BÁNH XE ÁNH SÁNG")
{
    public const float Radius = 0.48f;

    public static readonly Clip Rev = new(
        "wheels rev",
        s =>
            s.Saw(1.1f, 60, 230)
                .Rise(0.05f)
                .Hold(0.5f)
                .Drive(4)
                .Low(1900)
                .Tremble(38, 0.4f)
                .And.Triangle(0.9f, 240, 920)
                .Volume(0.35f)
                .And.Noise(0.25f)
                .Band(2600, 4200, 4)
    );

    public static readonly Clip Rise = new(
        "wheels leave",
        s => s.Saw(0.6f, 260, 90).Drive(3).Low(2200).And.Noise(0.45f).Band(3800, 1400, 3).Drive(2).And.Triangle(0.4f, 880, 330).Volume(0.4f)
    );

    private static readonly HitSounds Tyres = new()
    {
        Clash = [new("wheels clash", s => s.Metal(0.4f, 900).And.Noise(0.15f).Band(3200, 4600, 5).Drive(2))],
        Hit =
        [
            new("wheels run over", s => s.Sine(0.24f, 170, 44).Drive(4).And.Noise(0.2f).Band(1400, 2800, 4).Tremble(44, 0.8f).Volume(0.7f)),
        ],
    };

    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [60],
        CooldownSteps = [130],
        RestColour = new(0.3f, 0.3f, 0.4f),
        FiringHints = [new(6, 16)],
    };

    public override string Trick => Texts.In("you become a motorcycle; once more and you kick", "bạn hóa thành mô tô; thêm lần nữa để đá");

    public override SceneObject Build()
    {
        var (first, second) = (Wheel("Wheels"), Wheel("Second wheel"));
        first.Add(
            new HeldWheels
            {
                Takes = Limbs.Feet,
                SecondGripJoint = second.Need<Weld>(),
                Data = Numbers,
                Range = 2.4f,
            }
        );
        var sign = Floating.Sign("wheels-up").Hidden();
        first.Add(new WheelsRide { Sign = sign });
        first.Add(sign);
        first.Add(second);
        return first;
    }

    /// <summary>The light that streams from a wheel at full speed, and burns whoever is in it.</summary>
    public static SceneObject Field() =>
        new("Field", Layer.Ability0)
        {
            new Circle(0.9f) { IsTrigger = true },
            new AreaDamage
            {
                Damage = 0.065f,
                Pause = 14,
                IsHeard = true,
            },
            new Particles("ray")
            {
                Rate = 60,
                Radius = 0.4f,
                Speed = (2, 8),
                Life = (0.12f, 0.3f),
                Size = (0.4f, 0.8f),
                Aligned = true,
                Order = 4,
            },
            new Trail
            {
                Life = 0.45f,
                StartWidth = 0.8f,
                EndWidth = 0.3f,
                Colours = Trails.Fading(0.8f),
                Order = -4,
            },
            new TeamTint(),
        };

    private static SceneObject Wheel(string name) =>
        new(name, Layer.Ability0)
        {
            new Body { Mass = 0.1f, Continuous = true },
            new Circle(Radius) { Friction = 0 },
            new Weld(),
            new WeaponDamage
            {
                Damage = 0.19f,
                Recovery = 6,
                LimbPush = 42,
                SmallLimbPush = 20,
                HeadPush = 28,
                WeaponPush = 9,
                HitSounds = Tyres,
                BurstTemplate = static () => Burst.Build(1050, 1.5f),
            },
            new RollingWheel(),
            new SceneObject("Look")
            {
                new Sprite("wheels"),
                new SceneObject("Rim") { new Sprite("wheels-rim") { Order = 1 } },
            },
        };
}
