/*
 * Parses a score into notes whose times are counted in bars from its beginning. Read cuts the text
 * into bars and the bars into words; ReadSteps shares a bar's time among its steps and calls
 * itself for bracketed groups; ReadStep turns one word into notes. Notes are added in the order of
 * the text, and a hold lengthens notes already in the list.
 */
using System.Globalization;

namespace Brivo.Runtime;

/// <summary>Notes read from text; <see cref="Mix.Bars"/> tells how it is written.</summary>
internal sealed class MusicScore
{
    private readonly List<Note> notes = [];

    /// <param name="Start">In bars, like the length.</param>
    /// <param name="Pitch">In hertz; 0 for a beat.</param>
    public readonly record struct Note(float Start, float Length, float Pitch, float Volume);

    public IReadOnlyList<Note> Notes => notes;

    public int Bars { get; private set; }

    public static MusicScore Read(string text)
    {
        var score = new MusicScore();
        foreach (var bar in text.Split('|'))
        {
            var words = bar.Replace("[", " [ ").Replace("]", " ] ").Split(' ', StringSplitOptions.RemoveEmptyEntries);
            // An empty bar still counts, as a silent one, so even an empty text gives one bar.
            score.ReadSteps(words, score.Bars++, 1);
        }
        return score;
    }

    private void ReadSteps(ReadOnlySpan<string> words, float start, float length)
    {
        // Steps are counted first because each one's length depends on their number: in "c4 [x x]"
        // the note gets 1/2 and each beat 1/4.
        var steps = 0;
        for (var i = 0; i < words.Length; i = EndOfStep(words, i))
            steps++;
        for (var i = 0; i < words.Length; start += length / steps)
        {
            var end = EndOfStep(words, i);
            if (words[i] == "[")
                ReadSteps(words[(i + 1)..(end - 1)], start, length / steps);
            else
                ReadStep(words[i], start, length / steps);
            i = end;
        }
    }

    private void ReadStep(string word, float start, float length)
    {
        if (word == ".")
            return;
        if (word == "-")
        {
            // Looks for notes by where they end, so a whole chord is held, also across a bar line;
            // after a rest nothing matches. The tolerance absorbs rounding from divided lengths.
            for (var i = 0; i < notes.Count; i++)
                if (Math.Abs(notes[i].Start + notes[i].Length - start) < 1e-4f)
                    notes[i] = notes[i] with { Length = notes[i].Length + length };
            return;
        }
        var volume = word[^1] switch
        {
            '!' => 1.4f,
            '?' => 0.55f,
            _ => 1f,
        };
        foreach (var name in word.TrimEnd('!', '?').Split('+'))
            notes.Add(new Note(start, length, name == "x" ? 0 : Pitch(name), volume));
    }

    private static int EndOfStep(ReadOnlySpan<string> words, int start)
    {
        // Counts nesting, so that an inner ']' doesn't end the outer group. A plain word ends at
        // once.
        var open = 0;
        for (var i = start; i < words.Length; i++)
        {
            open +=
                words[i] == "[" ? 1
                : words[i] == "]" ? -1
                : 0;
            if (open == 0)
                return i + 1;
        }
        throw new FormatException("A '[' in the score has no ']'.");
    }

    /// <summary>c4 is the middle c, a4 has 440 hertz; # raises by a semitone and b lowers.</summary>
    internal static float Pitch(string name)
    {
        // Blanks stand for the semitones between the letters, which makes the index the distance
        // from c: d is 2, f is 5, a is 9.
        var step = name.Length < 2 ? -1 : "c d ef g a b".IndexOf(name[0]);
        var shift =
            name.Length == 3
                ? name[1] switch
                {
                    '#' => 1,
                    'b' => -1,
                    _ => 99,
                }
                : 0;
        if (
            step < 0
            || name[0] == ' '
            || shift == 99
            || !int.TryParse(name.AsSpan(name.Length - 1), CultureInfo.InvariantCulture, out var octave)
        )
            throw new FormatException($"'{name}' is no note.");
        // Counted from a4. For eb5 the step is 4 and the shift -1, so the exponent is 1 - 6/12 and
        // the result about 622 hertz.
        return 440 * MathF.Pow(2, octave - 4 + (step + shift - 9) / 12f);
    }
}
