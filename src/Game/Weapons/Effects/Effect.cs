using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Puts whatever a weapon sends out on the side of its owner, and knows to which weapon it belongs.</summary>
public sealed class Effect : Component
{
    private TeamSide? side;

    /// <summary>The weapon that has made it. Its parts make and send out their own things by it.</summary>
    public HeldWeapon Weapon { get; internal set; } = null!;

    /// <summary>The part of the weapon that the effect belongs to.</summary>
    public Body LinkedBody { get; private set; } = null!;

    public void Init(Body link, Fighter owner)
    {
        LinkedBody = link;
        (side ??= new TeamSide(Object)).Turn(owner);
    }
}
