using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A heavy blade that leaps with its owner and blows up where it lands.</summary>
public sealed class Axe() : Weapon(WeaponKind.Axe, "axe", "AXE", "RÌU")
{
    public static readonly Clip Leap = new(
        "axe leap",
        s => s.Noise(0.5f).Band(300, 1600, 3).Rise(0.2f).And.Sine(0.4f, 90, 260).Volume(0.4f)
    );

    private static readonly WeaponData Numbers = new() { RunSteps = [100], CooldownSteps = [260] };

    public override string Trick => Texts.In("you leap up and blow up where you land", "bạn nhảy lên và nổ tung chỗ đáp xuống");

    public override SceneObject Build() =>
        new("Axe", Layer.Weapon0)
        {
            new Body { Mass = 0.1f, Continuous = true },
            new Box(0.2f, 1.8f) { At = new(0, 0.9f) },
            new Box(1.5f, 0.9f) { At = new(0, 2.1f) },
            Wrist.Within(20),
            new Sprite("axe") { At = new(0, 1.1f) },
            new Trail
            {
                At = new(0, 2.9f),
                Edge = new(0, 1.4f),
                Life = 0.12f,
                Colours = Trails.Air,
            },
            new WeaponDamage
            {
                Damage = 0.065f,
                LimbPush = 40,
                SmallLimbPush = 20,
                HeadPush = 25,
                WeaponPush = 6,
                HitSounds = Materials.Heavy,
            },
            new HeldWeapon { Data = Numbers, SteeringForce = 400 },
            new AxeLeap(),
            new SceneObject("Charge", at: new(0, 1.87f))
            {
                new Sprite("axe-charge") { At = new(0, 0.17f), Order = 1 },
                new ChargeBar(),
            },
            new SceneObject("Edge", at: new(0, 2.1f))
            {
                new Box(1.7f, 1.1f) { IsTrigger = true },
                new AxeEdge(),
            },
        };
}
