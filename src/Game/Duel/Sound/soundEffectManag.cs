namespace Brivo.Duel;

/// <summary>Lends one sound source to every short sound of the scene.</summary>
public sealed class soundEffectManag : Component
{
    /// <summary>The scene's source; none where a scene has no sound.</summary>
    public static SoundSource? soundSfx => World.Current.Shared<soundEffectManag>()?.Object.Get<SoundSource>();

    protected override void OnCreate() => World.Share(this);
}
