using Brivo.Sound;

namespace Brivo.Fighters;

/// <summary>Lets a body be heard when it is thrown against the ground or a wall.</summary>
public sealed class Thud : Component
{
    private const float Softest = 12;
    private const float Loudest = 45;

    protected override void OnContactBegin(in Contact contact)
    {
        var speed = Math.Abs(Vector2.Dot(contact.RelativeVelocity, contact.Normal));
        if (speed > Softest && contact.OtherObject.Layer == Layer.Ground)
            SoundEffects.Play(CommonSounds.WallBlow, Math.Min(1, speed / Loudest));
    }
}
