namespace Brivo.Runtime;

/// <summary>Where sounds come from: one clip of its own, which can loop, and any number of short sounds over it.</summary>
public sealed class SoundSource : Component
{
    private Voice? own;

    /// <summary>What <see cref="Play"/> plays.</summary>
    public Clip? Clip { get; set; }

    /// <summary>0 to 1, of all that this source plays, also while it plays.</summary>
    public float Volume { get; set; } = 1;

    public bool Loop { get; set; }

    /// <summary>Follows the volume of the music, and changes from one piece to the next softly.</summary>
    public bool IsMusic { get; set; }

    /// <summary>Begins with <see cref="Component.OnEnable"/>.</summary>
    public bool PlayOnEnable { get; set; }

    /// <summary>Its own clip sounds.</summary>
    public bool Playing => own != null && own.Lasts(World.Time.Real);

    /// <summary>Plays its own clip from the beginning.</summary>
    public void Play()
    {
        Stop();
        if (Clip != null)
            own = World.Sounds.Start(this, Clip, 1, Loop);
    }

    /// <summary>Ends its own clip; short sounds ring out.</summary>
    public void Stop()
    {
        own?.Stop();
        own = null;
    }

    /// <summary>Plays a short sound over whatever else plays.</summary>
    public void PlayOnce(Clip? clip, float volume = 1)
    {
        if (clip != null && volume > 0)
            World.Sounds.StartOnce(this, clip, volume);
    }

    protected internal override void OnEnable()
    {
        if (PlayOnEnable)
            Play();
    }

    protected internal override void OnDisable() => Stop();
}
