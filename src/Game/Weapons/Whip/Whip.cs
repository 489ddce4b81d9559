using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A scorpion's tail for a whip. Its sting flies to where the stick points, far out, and cracks there.</summary>
public sealed class Whip() : Weapon(WeaponKind.Whip, "whip", "WHIP", "ROI BỌ CẠP")
{
    public static readonly Clip Crack = new(
        "whip crack",
        s =>
            s.Noise(0.05f).High(2600).Drive(5).And.Sine(0.07f, 1900, 260).Drive(4).And.Noise(0.3f).Band(2400, 900).Room(0.35f).Volume(0.35f)
    );

    public static readonly Clip Lash = new("whip cord", s => s.Noise(0.08f).Band(3000, 1200).Drive(3).And.Sine(0.1f, 340, 110).Drive(2));

    private static readonly HitSounds Stings = new()
    {
        Clash = [new("whip clash", s => s.Noise(0.06f).Band(3200, 1500).Drive(3).And.Metal(0.3f, 1700).Volume(0.4f))],
        Hit =
        [
            new(
                "whip lash",
                s =>
                    s.Noise(0.05f)
                        .Band(6400, 3600)
                        .Drive(3)
                        .And.Noise(0.05f)
                        .At(0.05f)
                        .Band(4200, 2200)
                        .Drive(2)
                        .Volume(0.8f)
                        .And.Sine(0.09f, 420, 130)
                        .Volume(0.35f)
            ),
            new(
                "whip sting",
                s =>
                    s.Noise(0.14f)
                        .Band(1600, 6500, 2)
                        .And.Noise(0.04f)
                        .At(0.09f)
                        .Band(5200, 2600)
                        .Drive(3)
                        .And.Sine(0.1f, 380, 120)
                        .At(0.09f)
                        .Drive(2)
                        .Volume(0.7f)
            ),
        ],
    };

    public override string Trick => Texts.In("the sting cracks far out, where you point", "đuôi roi quất thật xa theo hướng ngắm");

    public override SceneObject Build()
    {
        var (handle, tail, crack) = (
            new SceneObject("Handle") { new Sprite("whip-grip") { Order = 1 } },
            new Tail(),
            Shot.Flash("flash", 0.3f, 1.6f)
        );
        return new("Whip", Layer.Weapon0)
        {
            new Body
            {
                Mass = 0.15f,
                Gravity = 0.1f,
                Drag = 1.6f,
                Continuous = true,
            },
            new Circle(0.36f),
            new Rod
            {
                Slack = true,
                Length = HeldWhip.Reach,
                OtherAnchor = HeldWeapon.Palm,
            },
            new Sprite("whip") { At = new(0, 0.2f), Order = 1 },
            new WeaponDamage
            {
                Damage = 0.095f,
                Recovery = 10,
                LimbPush = 22,
                SmallLimbPush = 12,
                HeadPush = 16,
                WeaponPush = 10,
                BurstTemplate = static () => Burst.Build(1030, 1.26f),
                HitSounds = Stings,
            },
            new Braked(),
            new HeldWhip
            {
                Range = 9,
                Handle = handle,
                Tail = tail,
                Crack = crack,
                Data = new()
                {
                    RunSteps = [],
                    CooldownSteps = [],
                    FiringHints = [FiringHint.Never],
                },
            },
            new SceneObject("Trail")
            {
                new Trail
                {
                    Life = 0.16f,
                    StartWidth = 0.5f,
                    Order = -2,
                },
                new TeamTint(),
            },
            handle,
            new SceneObject("Tail") { tail },
            crack,
        };
    }
}
