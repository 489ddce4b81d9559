namespace Brivo.Sound;

/// <summary>Changes the scene's music by track number.</summary>
public sealed class musicManagAdress : Component
{
    private int wanted;

    /// <summary>That of the scene, if it has music.</summary>
    public static musicManagAdress? instance => World.Current.Shared<musicManagAdress>();

    /// <summary>References of the tracks, by number.</summary>
    public required string[] music { get; init; }

    public required SoundSource musicPlayer { get; init; }

    /// <summary>The track that plays; 0 is the scene's own.</summary>
    public int lastSelectMusic { get; private set; }

    protected override void OnCreate() => World.Share(this);

    /// <summary>Begins with the scene's own track, or with another as soon as that is loaded.</summary>
    public void Begin(int track)
    {
        LoadMusic(track);
        if (track == lastSelectMusic)
            musicPlayer.Play();
    }

    /// <summary>Changes to a track as soon as it is loaded; of several that load, the one asked for last wins.</summary>
    public void LoadMusic(int track)
    {
        if (track == wanted)
            return;
        wanted = track;
        if (track == lastSelectMusic)
            return;
        World.Assets.Load<Clip>(music[track], clip => Play(track, clip));
    }

    private void Play(int track, Clip? clip)
    {
        if (track != wanted || !this.IsAlive())
            return;
        if (clip == null)
        {
            wanted = lastSelectMusic;
            return;
        }
        lastSelectMusic = track;
        musicPlayer.Clip = clip;
        musicPlayer.Play();
    }
}
