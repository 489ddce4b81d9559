using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Plays a sound whenever its object is switched on.</summary>
public sealed class SoundOnShow(Clip sound, float volume = 1) : Component
{
    public float Volume { get; set; } = volume;

    protected override void OnEnable() => SoundEffects.Play(sound, Volume);
}
