namespace Brivo.Sound;

/// <summary>Changes the scene's music by track number.</summary>
public sealed class MusicPlayer : Component
{
    private int wanted;

    /// <summary>That of the scene, if it has music.</summary>
    public static MusicPlayer? Instance => World.Current.Shared<MusicPlayer>();

    /// <summary>References of the tracks, by number.</summary>
    public required string[] Tracks { get; init; }

    public required SoundSource Source { get; init; }

    /// <summary>The track that plays; 0 is the scene's own.</summary>
    public int CurrentTrack { get; private set; }

    protected override void OnCreate() => World.Share(this);

    /// <summary>Begins with the scene's own track, or with another as soon as that is loaded.</summary>
    public void Begin(int track)
    {
        ChangeTo(track);
        if (track == CurrentTrack)
            Source.Play();
    }

    /// <summary>Changes to a track as soon as it is loaded; of several that load, the one asked for last wins.</summary>
    public void ChangeTo(int track)
    {
        if (track == wanted)
            return;
        wanted = track;
        if (track == CurrentTrack)
            return;
        World.Assets.Load<Clip>(Tracks[track], clip => Play(track, clip));
    }

    private void Play(int track, Clip? clip)
    {
        if (track != wanted || !this.IsAlive())
            return;
        if (clip == null)
        {
            wanted = CurrentTrack;
            return;
        }
        CurrentTrack = track;
        Source.Clip = clip;
        Source.Play();
    }
}
