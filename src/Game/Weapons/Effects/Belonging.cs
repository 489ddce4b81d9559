using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Tells to which weapon a thing belongs, and acts in its owner's name.</summary>
public static class Belonging
{
    /// <summary>The weapon of which something is a part, or that has made it.</summary>
    public static HeldWeapon Weapon(this SceneObject part) => part.GetAbove<Effect>()?.Weapon ?? part.GetAbove<HeldWeapon>()!;

    /// <summary>The fighter of whose body something is a part, or who holds or rides it. None for what he has thrown: that flies alone.</summary>
    public static Health? Holder(this SceneObject piece) =>
        piece.Get<Teleportable>() is { Enabled: true } ? null : piece.GetAbove<Health>();

    /// <summary>Hurts the fighter of whose body something is a part.</summary>
    /// <param name="damage">Of a full health, before the part of the body is counted.</param>
    /// <returns>The fighter; none for anything that is no body.</returns>
    public static Health? Strike(this SceneObject with, SceneObject part, float damage) =>
        Health.Of(part) == null ? null : Health.Strike(part, damage, with.Weapon()?.Owner, with);
}
