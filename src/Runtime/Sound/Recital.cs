namespace Brivo.Runtime;

/// <summary>A tune as it is played: each second is made while the one before is heard, so it begins at once and takes little room.</summary>
internal sealed class Recital
{
    private const int Stretch = Samples.Rate;
    private const int RingsOut = 4 * Samples.Rate;
    private const int MostNotes = 64;

    private readonly Mix tune;
    private readonly bool loop;
    private readonly Bus bus = new();
    private readonly Room room = new();

    /// <summary>Tunes repeat themselves: each different note is made once, until there are too many to keep.</summary>
    private readonly Dictionary<(Instrument, float, float), Mix> notes = [];

    private Samples heard = new(new short[2 * Stretch], Stretch);
    private Samples coming = new(new short[2 * Stretch], Stretch);
    private Task making;
    private int next;

    /// <summary>The frame at which the tune's round began, seen from the stretch that comes.</summary>
    private int begin;

    public Recital(Mix tune, bool loop)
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
        bus.Stretch(Stretch);
        while (next < tune.Notes.Count && begin + Frame(tune.Notes[next].Start) is var at and < Stretch)
        {
            Play(tune.Notes[next], at);
            if (++next == tune.Notes.Count && loop)
            {
                begin += Frame(tune.Length) - Frame(tune.LoopStart);
                next = tune.Notes.FindIndex(note => note.Start >= tune.LoopStart);
            }
        }
        room.Answer(bus, Stretch);
        Mastering.Stretch(tune, bus, coming);
        bus.Drop(Stretch);
        begin -= Stretch;
    }

    private void Play(Mix.Note note, int at)
    {
        var key = (note.Instrument, note.Pitch, note.Seconds);
        if (!notes.TryGetValue(key, out var sound))
        {
            if (notes.Count == MostNotes)
                notes.Clear();
            notes[key] = sound = new Mix { Tempo = tune.Tempo };
            note.Instrument(sound, note.Pitch, note.Seconds);
        }
        sound.Play(bus, at, note.Volume);
    }
}
