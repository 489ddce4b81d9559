using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A blade that follows the hand and dashes along the aim.</summary>
public sealed class Sword() : Weapon(WeaponKind.Sword, "sword", "SWORD", "KIẾM")
{
    public static readonly Clip Dash = new(
        "sword dash",
        s => s.Noise(0.28f).Band(700, 3200, 3).Rise(0.08f).Room(0.1f).And.Metal(0.3f, 2100).Volume(0.15f)
    );

    private static readonly WeaponData Numbers = new()
    {
        RunSteps = [14],
        CooldownSteps = [120],
        RestColour = new(0.9f, 0.9f, 0.9f),
    };

    public override bool IsForTwoDevices => true;

    public override string Trick => Texts.In("you dash along your aim, blade first", "bạn lao theo hướng ngắm, kiếm đi trước");

    public override SceneObject Build() =>
        new("Sword", Layer.Weapon0)
        {
            new Body { Mass = 0.08f, Continuous = true },
            new Box(0.46f, 2.9f) { At = new(0, 2.15f) },
            Wrist.Within(20),
            new Sprite("sword") { At = new(0, 1.55f) },
            new WeaponDamage
            {
                Damage = 0.086f,
                LimbPush = 6,
                SmallLimbPush = 6,
                HeadPush = 4,
                WeaponPush = 8,
                HitSounds = Materials.Steel,
            },
            new HeldWeapon { Data = Numbers },
            new SwordDash(),
            new Trail
            {
                At = new(0, 3.5f),
                Edge = new(0, 1.5f),
                Life = 0.12f,
                Colours = Trails.Air,
            },
            new SceneObject("Gem", at: new(0, 0.43f))
            {
                new Sprite("sword-gem") { Order = 1 },
                new TeamTint(),
            },
            new SceneObject("Charge", at: new(0, 0.64f))
            {
                new Sprite("sword-charge") { At = new(0, 1.03f), Order = 1 },
                new ChargeBar(),
            },
        };

    /// <summary>What the dash leaves behind it.</summary>
    public static SceneObject Flow() =>
        new("Flow", at: new(0, 0.7f))
        {
            new Trail
            {
                Life = 0.35f,
                StartWidth = 0.9f,
                Colours = Trails.Fading(0.7f),
            },
            new Trail
            {
                At = new(0, 2.6f),
                Life = 0.25f,
                StartWidth = 0.35f,
                Colours = Trails.Fading(0.7f),
            },
            new TeamTint(),
        };
}
