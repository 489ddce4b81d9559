using Brivo.Sound;

namespace Brivo.Arena;

/// <summary>How the pieces of an arena are heard.</summary>
internal static class Saying
{
    /// <summary>Plays a short sound from where a thing is; out of sight it is silent.</summary>
    public static void Say(this SceneObject thing, Clip? clip, float volume)
    {
        if (thing.World!.Stage.Camera is not { } camera || camera.View.Contains(thing.Position))
            (thing.Get<SoundSource>() ?? soundEffectManag.soundSfx)?.PlayOnce(clip, volume);
    }
}
