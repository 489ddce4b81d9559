namespace Brivo.Weapons;

/// <summary>The sole of a boot, by which the dash also feels what it lands on.</summary>
public sealed class BootSole : Sole
{
    private BootsDash dash = null!;

    protected override void OnCreate() => dash = Object.GetAbove<HeldWeapon>()!.Object.Need<BootsDash>();

    protected override void OnContactBegin(in Contact contact)
    {
        dash.Land(contact.Point, onGround: contact.OtherObject.Layer == Layer.Ground);
        base.OnContactBegin(contact);
    }
}
