namespace Brivo.Weapons;

/// <summary>The weapons of the game by their numbers. Choices are stored by these, so they never change.</summary>
public enum WeaponKind
{
    Random, Sword, Hammer, Grapple, Gun, Scepter, Flail, Bow, Boomerang, BoxingGloves,
    IceCream, Boots, Dagger, Guitar, Katana, Bomb, PortalGun, Scythe, CircularSaw, Axe,
    Lance, Sniper, Shield, Gauntlet, Spear, LaserSword, Bazooka, Pickaxe, Shuriken, IronHand,
    PaintBrush, BattleAxe, ArmCanon, Card, Staff, Potion, Crossbow, Harp, Lollipop, Lantern,
    Blades, Magnet, Snowflake, Flashlight, DualSaber, HoverBoard, Shell, LightWheels, Slingshot, Umbrella,
    Trident, Claws, YoYo, Atom, Fan, PlasmaGuns, Shovel, Spring, Wrench, Soap,

    // Only handed out by name.
    Whip = -2, Saw = -3,
}
