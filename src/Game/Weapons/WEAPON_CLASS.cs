namespace Brivo.Weapons;

/// <summary>Ties a weapon to the limb that holds it, steers it, and fires its abilities when the stick is let go.</summary>
public abstract class WEAPON_CLASS : Component
{
    /// <summary>The owner's team, 0 to 3.</summary>
    public int numTeam { get; private protected set; }
}
