namespace Brivo.Sound;

/// <summary>Plays the music of the open scene.</summary>
public static class MusicPlayer
{
    /// <summary>None where a scene has no music.</summary>
    public static SoundSource? Source => World.Current.FindAll<SoundSource>().Find(static source => source.IsMusic);

    /// <summary>Changes the tune; the one that plays already goes on.</summary>
    public static void Play(Clip tune)
    {
        if (Source is not { } source)
            return;
        source.Volume = 1;
        if (source.Clip == tune)
            return;
        source.Clip = tune;
        source.Play();
    }
}
