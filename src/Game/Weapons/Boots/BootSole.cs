using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>The sole of a boot: the foot in it feels the ground through it, and the dash what it lands on.</summary>
public sealed class BootSole : Component
{
    private BootsDash dash = null!;

    /// <summary>The foot that wears it.</summary>
    public Footing Foot { get; set; } = null!;

    protected override void OnCreate() => dash = Object.GetAbove<HeldWeapon>()!.Object.Need<BootsDash>();

    protected override void OnContactBegin(in Contact contact)
    {
        dash.Land(contact.Point, onGround: contact.OtherObject.Layer == Layer.Ground);
        Foot.Touch(contact);
    }

    protected override void OnContactStay(in Contact contact) => Foot.Stay(contact);

    protected override void OnContactEnd(in Contact contact) => Foot.Leave(contact);
}
