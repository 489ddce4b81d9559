namespace Brivo.Weapons;

/// <summary>The sole of a boot, by which the dash also feels what it lands on.</summary>
public sealed class BootSole : Sole
{
    private BootsDash dash = null!;

    protected override void OnCreate() => dash = Object.GetAbove<HeldWeapon>()!.Object.Need<BootsDash>();

    protected override void OnContactBegin(in Contact contact)
    {
        dash.Land(contact, isNew: true);
        base.OnContactBegin(contact);
    }

    protected override void OnContactStay(in Contact contact)
    {
        dash.Land(contact, isNew: false);
        base.OnContactStay(contact);
    }
}
