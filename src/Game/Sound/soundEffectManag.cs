namespace Brivo.Sound;

/// <summary>Lends one sound source to every short sound of the scene.</summary>
public sealed class soundEffectManag : Component
{
    /// <summary>The scene's source; none where a scene has no sound.</summary>
    public static SoundSource? soundSfx => World.Current.Shared<soundEffectManag>()?.Object.Get<SoundSource>();

    /// <summary>Plays a short sound that comes from nowhere in particular.</summary>
    public static void Play(Clip? clip, float volume = 1) => soundSfx?.PlayOnce(clip, volume);

    protected override void OnCreate() => World.Share(this);
}
