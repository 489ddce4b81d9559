namespace Brivo.Runtime;

/// <summary>Plays one note of an instrument into a mix, with the words that sounds are written in.</summary>
/// <param name="pitch">In hertz; 0 for a beat without pitch.</param>
/// <param name="seconds">How long the note lasts in the score; it may ring on.</param>
public delegate void Instrument(Mix mix, float pitch, float seconds);

/// <summary>What a recipe writes into: tones that sound together, and notes in bars.</summary>
public sealed class Mix
{
    private readonly List<Tone> tones = [];
    private readonly List<Note> notes = [];
    private float bars;
    private float loopStart;

    /// <summary>Beats in a minute.</summary>
    public float Tempo { get; set; } = 120;

    /// <summary>Seconds of one beat, so that echoes can keep time.</summary>
    public float Beat => 60 / Tempo;

    /// <summary>How loud all of it is against other clips: what is rare and matters may be louder.</summary>
    public float Volume { get; set; } = 1;

    /// <summary>In the order in which they begin.</summary>
    internal List<Note> Notes => notes;

    internal float Length =>
        notes.Count > 0 ? bars
        : tones.Count == 0 ? 0
        : tones.Max(static tone => tone.End);

    internal float LoopStart => loopStart;

    /// <summary>A pure tone that slides from one pitch, in hertz, to another.</summary>
    public Tone Sine(float seconds, float from, float? to = null) => Add(static how => how.Run(Waveform.Sine), seconds, from, to ?? from);

    /// <summary>Soft and hollow.</summary>
    public Tone Triangle(float seconds, float from, float? to = null) =>
        Add(static how => how.Run(Waveform.Triangle), seconds, from, to ?? from);

    /// <summary>Hollow and buzzing.</summary>
    public Tone Square(float seconds, float from, float? to = null) =>
        Add(static how => how.Run(Waveform.Square), seconds, from, to ?? from);

    /// <summary>Bright and buzzing.</summary>
    public Tone Saw(float seconds, float from, float? to = null) => Add(static how => how.Run(Waveform.Saw), seconds, from, to ?? from);

    public Tone Noise(float seconds) => Add(Oscillator.Noise, seconds, 0, 0);

    /// <summary>A struck piece of metal.</summary>
    public Tone Metal(float seconds, float pitch) => Add(Oscillator.Metal, seconds, pitch, pitch).Hold(0.6f * seconds);

    /// <summary>A plucked string.</summary>
    public Tone String(float seconds, float pitch) => Add(Oscillator.String, seconds, pitch, pitch).Hold(0.6f * seconds);

    /// <summary>Adds bars of four beats. A part that is shorter starts over until they are full.</summary>
    /// <remarks>
    /// <c>|</c> parts bars; the steps in a bar share its time evenly. A step is a note (<c>c4 f#3 eb5</c>), several at once (<c>a3+c4+e4</c>),
    /// a beat (<c>x</c>), a rest (<c>.</c>), the note before held on (<c>-</c>) or smaller steps (<c>[x x x]</c>).
    /// <c>!</c> behind a note makes it louder, <c>?</c> softer.
    /// </remarks>
    public Mix Bars(int count, params (Instrument Instrument, string Score)[] parts)
    {
        var bar = 4 * Beat;
        foreach (var (instrument, text) in parts)
        {
            var score = MusicScore.Read(text);
            for (var round = 0; round < count; round += score.Bars)
                foreach (var note in score.Notes)
                    if (round + note.Start < count)
                        notes.Add(new(instrument, note.Pitch, note.Length * bar, bars + (round + note.Start) * bar, note.Volume));
        }
        notes.Sort(static (one, other) => one.Start.CompareTo(other.Start));
        bars += count * bar;
        return this;
    }

    /// <summary>What came before is the intro: loops return to this place.</summary>
    public Mix LoopFromHere()
    {
        loopStart = bars;
        return this;
    }

    internal void Play(Bus bus, int at = 0, float loudness = 1)
    {
        foreach (var tone in tones)
            tone.Play(bus, at, loudness);
    }

    private Tone Add(Func<Oscillator, float[]> wave, float seconds, float from, float to)
    {
        var tone = new Tone(this, wave, seconds, from, to);
        tones.Add(tone);
        return tone;
    }

    /// <param name="Pitch">In hertz; 0 for a beat without pitch.</param>
    /// <param name="Start">In seconds, like the length.</param>
    internal readonly record struct Note(Instrument Instrument, float Pitch, float Seconds, float Start, float Volume);
}
