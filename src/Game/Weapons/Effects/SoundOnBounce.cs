using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Plays a sound whenever its object bounces off the arena.</summary>
public sealed class SoundOnBounce(Clip sound) : Component
{
    protected override void OnContactBegin(in Contact contact)
    {
        if (contact.Other.Object.Layer is Layer.Ground or Layer.Loose)
            SoundEffects.Play(sound);
    }
}
