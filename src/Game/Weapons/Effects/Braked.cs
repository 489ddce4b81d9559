namespace Brivo.Weapons;

/// <summary>Takes the swing out of a head on a chain or cord when it meets another weapon.</summary>
public sealed class Braked : Component
{
    private Body body = null!;
    private int stepsLeft;

    protected override void OnCreate() => body = Object.Need<Body>();

    protected override void OnStep()
    {
        if (stepsLeft < 1)
            return;
        stepsLeft--;
        body.Velocity /= 1.4f;
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (contact.OtherObject.Tag != Tags.WeaponPart)
            return;
        body.Velocity /= 1.3f;
        stepsLeft = 3;
    }
}
