namespace Brivo.Runtime;

/// <summary>What sounds in one world, how loud, and a record of it.</summary>
/// <remarks>
/// Volumes follow the ear: half the volume is still well heard. Sounds go on while the play stands still.
/// </remarks>
public sealed class Sounds
{
    private const int MostOfOneClip = 4;

    /// <summary>Seconds from a sound to the next that plays the same clip.</summary>
    private const double Rest = 0.1;

    private readonly List<Voice> voices = [];
    private readonly List<PlayedSound> record = [];
    private readonly Random variety;
    private readonly WorldTime clock;

    internal Sounds(WorldTime clock, Random variety) => (this.clock, this.variety) = (clock, variety);

    /// <summary>0 to 1, of every source that isn't music.</summary>
    public float EffectVolume { get; set; } = 1;

    /// <summary>0 to 1.</summary>
    public float MusicVolume { get; set; } = 1;

    public bool Muted { get; set; }

    /// <summary>Brings the sounds to somebody's ears or into a file; none: silence. Loops that already play begin anew in it.</summary>
    public Mixer? Output
    {
        get;
        set
        {
            field = value;
            foreach (var voice in voices)
                if (voice is { Begun: true, Loop: true })
                    value?.Add(voice);
        }
    }

    /// <summary>The last sounds, oldest first; each from the end of the frame in which it was asked for.</summary>
    public IReadOnlyList<PlayedSound> Record => record;

    internal Voice Start(SoundSource source, Clip clip, float volume, bool loop = false)
    {
        var voice = new Voice(source, clip, volume, loop, clock.Real, clip.Tune != null ? 1 : variety.Range(0.95f, 1.05f));
        voices.Add(voice);
        return voice;
    }

    /// <summary>The same sound asked for many times at once, by one source or many, plays once, as loud as the loudest; a little louder if that was in one frame.</summary>
    internal void StartOnce(SoundSource source, Clip clip, float volume)
    {
        foreach (var voice in voices)
            if (voice is { Stopped: false, Loop: false } && voice.Clip == clip && IsFresh(voice))
            {
                if (Strength(source, volume) > Strength(voice.Source, voice.Volume))
                    (voice.Source, voice.Volume) = (source, volume);
                voice.Times += voice.Begun ? 0 : 1;
                return;
            }
        Start(source, clip, volume);
    }

    internal void EndFrame()
    {
        for (var i = 0; i < voices.Count; i++)
        {
            var voice = voices[i];
            // What has been stopped fades as it was: what was muted then isn't heard once more.
            if (!voice.Stopped)
                voice.Gain = Muted ? 0 : Loudness(voice);
            if (voice.Begun)
                continue;
            voice.Begun = true;
            MakeWay(voice.Clip);
            Output?.Add(voice);
            if (record.Count >= 1000)
                record.RemoveRange(0, 500);
            record.Add(new PlayedSound(clock.Real, voice.Clip, voice.Times, voice.Gain));
        }
        for (var i = voices.Count - 1; i >= 0; i--)
            if (!voices[i].Lasts(clock.Real) && !IsFresh(voices[i]))
                voices.RemoveAt(i);
    }

    private bool IsFresh(Voice voice) => clock.Real < voice.Asked + Rest;

    private static float Strength(SoundSource source, float volume) => source.Volume * volume;

    private float Loudness(Voice voice)
    {
        var volume = Strength(voice.Source, voice.Volume) * (voice.Source.IsMusic ? MusicVolume : EffectVolume);
        return MathF.Sqrt(Math.Clamp(volume, 0, 1)) * Math.Min(1.5f, 1 + 0.1f * (voice.Times - 1));
    }

    private void MakeWay(Clip clip)
    {
        var count = 0;
        for (var i = voices.Count - 1; i >= 0; i--)
            if (voices[i] is { Begun: true, Loop: false } voice && voice.Clip == clip && ++count > MostOfOneClip)
                voice.Stop();
    }
}
