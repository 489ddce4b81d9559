namespace Brivo.Runtime;

/// <summary>One sound that plays. The world steers it; a mixer reads it on a thread of its own.</summary>
internal sealed class Voice(SoundSource source, Clip clip, float volume, bool loop, double asked, float speed)
{
    private volatile bool stopped;

    public SoundSource Source { get; set; } = source;

    public Clip Clip { get; } = clip;

    /// <summary>When it was asked for, by the world's real clock.</summary>
    public double Asked { get; } = asked;

    public bool Loop { get; } = loop;

    public float Speed { get; } = speed;

    public float Volume { get; set; } = volume;

    public int Times { get; set; } = 1;

    public bool Begun { get; set; }

    /// <summary>What its samples are multiplied with.</summary>
    public float Gain { get; set; }

    public bool Stopped => stopped;

    public void Stop() => stopped = true;

    public bool Lasts(double now) => !stopped && (Loop || now < Asked + Clip.Length);
}
