using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Arena;

/// <summary>How the pieces of an arena are heard and felt.</summary>
internal static class Sounding
{
    /// <summary>Plays a short sound from where a thing is; out of sight it is silent.</summary>
    public static void PlaySound(this SceneObject thing, Clip? clip, float volume)
    {
        if (thing.World!.Stage.Camera is not { } camera || camera.View.Contains(thing.Position))
            (thing.Get<SoundSource>() ?? SoundEffects.Source)?.PlayOnce(clip, volume);
    }

    /// <summary>Shakes the picture, if the thing is in it.</summary>
    public static void Jolt(this Visual thing, float strength)
    {
        if (thing.InView)
            Brawl.Here.Shaken.Tell(strength);
    }
}
