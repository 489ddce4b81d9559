using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Puts whatever a weapon sends out on the side of its owner, and knows to whom it belongs.</summary>
public sealed class Effect : Component
{
    private TeamSide? side;

    /// <summary>The weapon that has made it. Its parts make and send out their own things by it.</summary>
    public HeldWeapon Weapon { get; internal set; } = null!;

    /// <summary>The owner's team, 0 to 3.</summary>
    public int Team { get; private set; }

    public Fighter Owner { get; private set; } = null!;

    /// <summary>The part of the weapon that the effect belongs to.</summary>
    public Body LinkedBody { get; private set; } = null!;

    public void Init(Body link, Fighter owner, int team)
    {
        (LinkedBody, Owner, Team) = (link, owner, team);
        (side ??= new TeamSide(Object)).Turn(owner, team);
    }
}
