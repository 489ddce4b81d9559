namespace Brivo.Runtime;

/// <summary>A tune as it is played: each second is made while the one before is heard, so it begins at once and takes little room.</summary>
internal sealed class TunePlayback
{
    private const int Stretch = Samples.Rate;

    /// <summary>How long a note may sound beyond its time.</summary>
    private const int RingsOut = 4 * Samples.Rate;

    private const int MostNotes = 40;

    private readonly Mix tune;
    private readonly bool loop;
    private readonly Reverb reverb = new();

    /// <summary>Tunes repeat themselves: the notes that were played last are kept, the latest at the end.</summary>
    private readonly OrderedDictionary<(Instrument, float, float), Mix> notes = [];

    /// <summary>What sounds in the stretch that comes, and the frame at which it began.</summary>
    private readonly List<(Mix Sound, Mix.Note Note, int At)> ringing = [];

    private Samples heard = new(new short[2 * Stretch], Stretch);
    private Samples coming = new(new short[2 * Stretch], Stretch);
    private Task making;
    private int next;

    /// <summary>The frame at which the tune's round began, seen from the stretch that comes.</summary>
    private int begin;

    public TunePlayback(Mix tune, bool loop)
    {
        (this.tune, this.loop) = (tune, loop);
        making = Task.Run(Make);
    }

    /// <summary>The last note has rung out.</summary>
    public bool Over { get; private set; }

    /// <summary>The next second; none if it isn't ready.</summary>
    public Samples? Next(bool patient)
    {
        if (patient)
            making.GetAwaiter().GetResult();
        else if (!making.IsCompletedSuccessfully)
            return null;
        (heard, coming) = (coming, heard);
        Over = !loop && begin + Frame(tune.Length) + RingsOut < 0;
        making = Task.Run(Make);
        return heard;
    }

    private static int Frame(float seconds) => (int)(seconds * Samples.Rate);

    private void Make()
    {
        while (next < tune.Notes.Count && begin + Frame(tune.Notes[next].Start) is var at and < Stretch)
        {
            ringing.Add((Sound(tune.Notes[next]), tune.Notes[next], at));
            if (++next == tune.Notes.Count && loop)
            {
                begin += Frame(tune.Length) - Frame(tune.LoopStart);
                next = tune.Notes.FindIndex(note => note.Start >= tune.LoopStart);
            }
        }
        using var bus = new Bus(Stretch);
        bus.Stretch(Stretch);
        for (var i = 0; i < ringing.Count; i++)
        {
            var (sound, note, began) = ringing[i];
            sound.Play(bus, began, note.Volume);
            ringing[i] = (sound, note, began - Stretch);
        }
        ringing.RemoveAll(static one => one.At + Frame(one.Note.Seconds) + RingsOut < 0);
        reverb.Answer(bus);
        Mastering.Stretch(tune, bus, coming);
        begin -= Stretch;
    }

    private Mix Sound(Mix.Note note)
    {
        var key = (note.Instrument, note.Pitch, note.Seconds);
        if (!notes.Remove(key, out var sound))
        {
            if (notes.Count == MostNotes)
                notes.RemoveAt(0);
            sound = new Mix { Tempo = tune.Tempo };
            note.Instrument(sound, note.Pitch, note.Seconds);
        }
        notes.Add(key, sound);
        return sound;
    }
}
