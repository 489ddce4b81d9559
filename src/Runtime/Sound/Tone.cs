namespace Brivo.Runtime;

/// <summary>One layer of a sound. It starts with a snap and dies away over its length, unless it is told otherwise.</summary>
/// <remarks>Pitches are in hertz, times in seconds. Filters, drive and tremble work in the order in which they are written.</remarks>
public sealed class Tone
{
    private readonly List<Action<float[]>> shaping = [];
    private readonly Func<Oscillator, float[]> wave;
    private readonly float seconds;
    private Oscillator oscillator;

    /// <summary>Once it has been played: notes come again.</summary>
    private float[]? samples;

    private float rise = 0.002f;
    private float hold;
    private float start;
    private float volume = 1;
    private float side;
    private float room;
    private (float After, float Share) echo;

    internal Tone(Mix mix, Func<Oscillator, float[]> wave, float seconds, float from, float to)
    {
        And = mix;
        this.wave = wave;
        this.seconds = seconds;
        oscillator = new Oscillator((int)(seconds * Samples.Rate), from, to);
    }

    /// <summary>Back to the mix, for the next layer.</summary>
    public Mix And { get; }

    internal float End => start + seconds;

    /// <summary>Begins some seconds into the sound.</summary>
    public Tone At(float begin) => Set(ref start, begin);

    /// <summary>How loud it seems against the other layers; each is as loud as the next without this.</summary>
    public Tone Volume(float share) => Set(ref volume, share);

    /// <summary>Swells up first.</summary>
    public Tone Rise(float time) => Set(ref rise, Math.Max(0.002f, time));

    /// <summary>Stays at its full strength before it dies away.</summary>
    public Tone Hold(float time) => Set(ref hold, time);

    /// <summary>From −1, left, to 1, right.</summary>
    public Tone Pan(float place) => Set(ref side, Math.Clamp(place, -1, 1));

    /// <summary>How much of it rings on in a room.</summary>
    public Tone Room(float share) => Set(ref room, share);

    /// <summary>Comes again and again, each time by a share softer.</summary>
    public Tone Echo(float after, float share) => Set(ref echo, (Math.Max(0.01f, after), Math.Clamp(share, 0, 0.8f)));

    /// <summary>The pitch swings.</summary>
    public Tone Vibrato(float rate, float semitones) =>
        Set(ref oscillator, oscillator with { VibratoRate = rate, VibratoDepth = semitones });

    /// <summary>Two more of it, a little higher and lower, make it broad.</summary>
    public Tone Thick(float semitones = 0.12f) => Set(ref oscillator, oscillator with { Detune = semitones });

    /// <summary>Bends the wave by another one, whose pitch stands in a ratio to its own: bells, growls and clangs.</summary>
    public Tone Ring(float ratio, float depth) => Set(ref oscillator, oscillator with { RingRatio = ratio, RingDepth = depth });

    /// <summary>Lets through what is below a pitch, which may slide to another.</summary>
    public Tone Low(float below, float? slideTo = null, float edge = 0.7f) => Filter(FilterKind.Low, below, slideTo, edge);

    /// <summary>Lets through what is above a pitch.</summary>
    public Tone High(float above, float? slideTo = null, float edge = 0.7f) => Filter(FilterKind.High, above, slideTo, edge);

    /// <summary>Lets through what is around a pitch; with a sharp edge, from 5 up, it whistles.</summary>
    public Tone Band(float around, float? slideTo = null, float edge = 1.5f) => Filter(FilterKind.Band, around, slideTo, edge);

    /// <summary>Overdrives it, from 1, warm, to 10, torn.</summary>
    public Tone Drive(float amount)
    {
        shaping.Add(samples =>
        {
            for (var i = 0; i < samples.Length; i++)
                samples[i] = MathF.Tanh(samples[i] * amount);
        });
        return this;
    }

    /// <summary>The strength swings.</summary>
    public Tone Tremble(float rate, float depth = 0.7f)
    {
        shaping.Add(samples =>
        {
            for (var i = 0; i < samples.Length; i++)
                samples[i] *= 1 - depth * (0.5f - 0.5f * MathF.Cos(MathF.Tau * rate * i / Samples.Rate));
        });
        return this;
    }

    /// <param name="at">The frame of the bus at which the sound begins that this is a layer of.</param>
    internal void Play(Bus bus, int at, float loudness)
    {
        samples ??= Make();
        var (left, right) = (MathF.Cos((side + 1) * MathF.PI / 4), MathF.Sin((side + 1) * MathF.PI / 4));
        for (var (again, begin) = (1f, start); again > 0.03f; again *= echo.Share, begin += echo.After)
        {
            var gain = volume * again * loudness;
            bus.Add(samples, at + (int)(begin * Samples.Rate), left * gain, right * gain, room * gain);
        }
    }

    private float[] Make()
    {
        var made = wave(oscillator);
        DieAway(made);
        foreach (var shape in shaping)
            shape(made);
        EndSoftly(made);
        var gain = 1 / Math.Max(LoudnessMeter.Loudness(made), 1e-6f);
        for (var i = 0; i < made.Length; i++)
            made[i] *= gain;
        return made;
    }

    private void DieAway(float[] samples)
    {
        var (up, full) = (rise * Samples.Rate, (rise + hold) * Samples.Rate);
        var rest = Math.Max(1, samples.Length - full);
        for (var i = 0; i < samples.Length; i++)
            if (i < up)
                samples[i] *= i / up;
            else if (i > full)
            {
                var left = Math.Max(0, 1 - (i - full) / rest);
                samples[i] *= left * left * left;
            }
    }

    /// <summary>A filter may still ring when the time is over.</summary>
    private static void EndSoftly(float[] samples)
    {
        var length = Math.Min(samples.Length, Samples.Rate / 200);
        for (var i = 1; i <= length; i++)
            samples[^i] *= (i - 1f) / length;
    }

    private Tone Filter(FilterKind pass, float from, float? to, float edge)
    {
        shaping.Add(samples => new Filter(pass, edge).Run(samples, from, to ?? from));
        return this;
    }

    private Tone Set<T>(ref T field, T value)
    {
        field = value;
        return this;
    }
}
