using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A heavy head on a long handle that swings by its own weight, and whirls around its owner.</summary>
public sealed class Hammer() : Weapon(WeaponKind.Hammer, "hammer", "HAMMER", "BÚA")
{
    public const float HeadAt = 2.4f;

    public static readonly Clip Whirl = new(
        "hammer whirl",
        s => s.Noise(0.9f).Band(220, 700, 3).Rise(0.1f).Hold(0.5f).Tremble(5).Drive(2).And.Sine(0.8f, 60, 110).Tremble(5).Volume(0.6f)
    );

    private static readonly HitSounds Blows = new()
    {
        Clash =
        [
            new(
                "hammer clash",
                s => s.Metal(1, 330).Drive(2).Room(0.25f).And.Metal(0.5f, 810).Volume(0.5f).And.Sine(0.3f, 110, 45).Drive(3)
            ),
        ],
        Hit =
        [
            new("hammer blow", s => s.Sine(0.4f, 140, 32).Drive(5).And.Noise(0.08f).Low(1600, 300).And.Metal(0.5f, 196).Volume(0.4f)),
            new(
                "hammer smash",
                s => s.Sine(0.35f, 120, 36).Drive(5).And.Noise(0.2f).Band(700, 220).Drive(3).Volume(0.8f).And.Metal(0.4f, 233).Volume(0.3f)
            ),
        ],
    };

    private static readonly WeaponData Numbers = new() { RunSteps = [45], CooldownSteps = [220] };

    public override bool IsForTwoDevices => true;

    public override string Trick => Texts.In("it whirls around you while you dash", "búa quay quanh bạn khi bạn lao tới");

    public override SceneObject Build() =>
        new("Hammer", Layer.Weapon0)
        {
            new Body { Mass = 0.2f, Continuous = true },
            new Hinge(),
            new Sprite("hammer") { At = new(0, 1.3f) },
            new HeldHammer { Data = Numbers, SteeringForce = 1000 },
            new HammerWhirl(),
            new SceneObject("Handle", Layer.Weapon0)
            {
                new Box(0.2f, 1.9f) { At = new(0, 0.95f) },
                new WeaponDamage { HitSounds = Materials.Wood },
            },
            new SceneObject("Head", Layer.Weapon0, new(0, HeadAt))
            {
                new Box(2.1f, 1.1f),
                new WeaponDamage
                {
                    Damage = 0.116f,
                    Recovery = 17,
                    LimbPush = 70,
                    SmallLimbPush = 30,
                    HeadPush = 40,
                    WeaponPush = 12,
                    BurstTemplate = Impact,
                    HitSounds = Blows,
                },
                new Trail
                {
                    At = new(0, 0.6f),
                    Edge = new(0, -0.6f),
                    Life = 0.16f,
                    Colours = Trails.Air,
                },
            },
            new SceneObject("Charge", at: new(0, 2.14f))
            {
                new Sprite("hammer-charge") { At = new(0, 0.29f) },
                new ChargeBar(),
            },
        };

    /// <summary>The rush of the whirling head, which hurts more often than the head alone.</summary>
    public static SceneObject Rush() =>
        new("Rush", Layer.Ability0, new(0, HeadAt))
        {
            new Circle(1) { IsTrigger = true },
            new AreaDamage { Damage = 0.103f, Pause = 12 },
            new Trail
            {
                Life = 0.3f,
                StartWidth = 1.2f,
                EndWidth = 0.2f,
                Colours = Trails.Fading(0.8f),
            },
            new Particles("ray")
            {
                Rate = 60,
                Life = (0.2f, 0.5f),
                Speed = (2, 9),
                Size = (0.2f, 0.5f),
                Radius = 0.6f,
                Aligned = true,
                Drag = 3,
            },
            new TeamTint(),
        };

    private static SceneObject Impact() => Burst.Build(1035, 1.1f, "hammer-chip", "hammer-star");
}
