namespace Brivo.Sound;

/// <summary>Lends one sound source to every short sound of the scene.</summary>
public sealed class SoundEffects : Component
{
    /// <summary>The scene's source; none where a scene has no sound.</summary>
    public static SoundSource? Source => World.Current.Shared<SoundEffects>()?.Object.Get<SoundSource>();

    /// <summary>Plays a short sound that comes from nowhere in particular.</summary>
    public static void Play(Clip? clip, float volume = 1) => Source?.PlayOnce(clip, volume);

    protected override void OnCreate() => World.Share(this);
}
