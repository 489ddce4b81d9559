namespace Brivo.Weapons;

/// <summary>Tells to which weapon a thing belongs, and with that to whom.</summary>
public static class Belonging
{
    /// <summary>The weapon of which something is a part, or that has made it.</summary>
    public static WEAPON_CLASS Weapon(this SceneObject part) => part.GetAbove<Effect>()?.Weapon ?? part.GetAbove<WEAPON_CLASS>()!;
}
