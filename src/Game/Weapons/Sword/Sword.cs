using Brivo.Duel;

namespace Brivo.Weapons;

/// <summary>A blade that follows the hand and dashes along the aim.</summary>
public sealed class Sword() : Weapon(1, "sword")
{
    public static readonly Clip Dash = new("sword dash", s => s.Noise(0.28f).Band(700, 3200, 3).Rise(0.08f).Room(0.1f).And.Metal(0.3f, 2100).Volume(0.15f));

    private static readonly WeaponData Numbers = new() { ActiveDuration = [14], Cooldown = [150] };

    private static readonly ArmeObject Steel = new();

    public override SceneObject Build() => new("Sword", Layer.Weapon0)
    {
        new Body { Mass = 0.3f, Continuous = true },
        new Box(0.46f, 2.9f) { At = new(0, 2.15f) },
        new Hinge { Limited = true, Min = -20, Max = 20, Reference = 180 },
        new Sprite("sword") { At = new(0, 1.55f) },
        new CollisionWeapon { DAMAGE = 0.1f, Arme_Data = Steel },
        new SwordCont { weapData = Numbers },
        new SwordDash(),
        new SceneObject("Charge", at: new(0, 0.64f)) { new Sprite("sword-charge") { At = new(0, 1.03f), Order = 1 }, new Gauge() },
    };

    /// <summary>What the dash leaves behind it.</summary>
    public static SceneObject Flow() => new("Flow")
    {
        new Trail { Life = 0.25f, StartWidth = 1, EndWidth = 0 },
        new SpriteColTeam(),
    };
}
