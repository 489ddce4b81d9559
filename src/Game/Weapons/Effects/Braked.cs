namespace Brivo.Weapons;

/// <summary>Takes the swing out of a head on a chain or cord when it meets another weapon.</summary>
public sealed class Braked : Component
{
    private Body body = null!;
    private int stopCounter;

    protected override void OnCreate() => body = Object.Need<Body>();

    protected override void OnStep()
    {
        if (stopCounter < 1)
            return;
        stopCounter--;
        body.Velocity /= 1.4f;
    }

    protected override void OnContactBegin(in Contact contact)
    {
        if (contact.OtherObject.Tag != Tags.WeaponPart)
            return;
        body.Velocity /= 1.3f;
        stopCounter = 3;
    }
}
