using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Tells to whom a thing belongs.</summary>
public static class Belonging
{
    /// <summary>Who holds the weapon, or sent the effect, of which something is a part; none for what is nobody's.</summary>
    public static PlayerDirection? Owner(this SceneObject part) => part.GetAbove<Effect>()?.Owner ?? part.GetAbove<WEAPON_CLASS>()?.Owner;
}
