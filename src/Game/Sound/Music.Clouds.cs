/*
 * Composes the cloud track in 20 bars: a four-bar opening, eight bars with the flute tune, and
 * eight over a rising bass. The first two sections share the constants for strings, bass and
 * chords, which have to agree bar by bar. No loop mark is set.
 */
using static Brivo.Sound.Band;

namespace Brivo.Sound;

public static partial class Music
{
    /// <summary>Far above everything, with much air around a flute.</summary>
    public static readonly Clip Clouds = new(
        "cloud music",
        m =>
        {
            const string strings =
                "a4 d5 f#5 d5 a5 f#5 d5 f#5 | f#4 b4 d5 b4 f#5 d5 b4 d5 | d4 g4 b4 g4 d5 b4 g4 b4 | e4 a4 c#5 a4 e5 c#5 a4 c#5";
            // Root and fifth of the matching chord: d2 and a2 under D, b1 and f#2 under B minor.
            const string bass = "d2 - - . a2 . d2 . | b1 - - . f#2 . b1 . | g1 - - . d2 . g1 . | a1 - - . e2 . a1 .";
            const string chords = "d4+f#4+a4 | b3+d4+f#4 | g3+b3+d4 | a3+c#4+e4";

            m.Tempo = 96;
            m.Bars(4, (Pluck, strings), (Bass, bass), (Pad, chords), (Kick, "x . . . . . x ."), (HiHat, ". x . x . x . x"));
            // The flute's eight bars run once while the four-bar patterns beneath go round twice.
            m.Bars(
                8,
                (Pluck, strings),
                (Bass, bass),
                (Pad, chords),
                (Kick, "x . . . . . x ."),
                (Snare, ". . . . x . . ."),
                (HiHat, ". x . x . x . x"),
                (
                    Flute,
                    "f#5 - - - a5 - - f#5 | d5 - - - . . e5 f#5 | g5 - - - b5 - - g5 | e5 - - - . . . . | f#5 - - - a5 - - d6 | b5 - - - a5 - f#5 - | g5 - - f#5 e5 - d5 - | e5 - - - - - . ."
                )
            );
            // The bell is written out for eight bars, rests included, so that it sounds only in
            // bars five, six and eight; its last run, a c# e a, spells the closing chord.
            m.Bars(
                8,
                (Bass, "e2 - - . b2 . e2 . | f#2 - - . c#3 . f#2 . | g2 - - . d3 . g2 . | a2 - - . e3 . a2 ."),
                (Pad, "e4+g4+b4 | f#4+a4+c#5 | g4+b4+d5 | a4+c#5+e5"),
                (Kick, "x . . x . . x ."),
                (Clap, ". . . . x . . ."),
                (Shaker, "x? x x! x x? x x! x"),
                (Flute, "b5 - g5 e5 | a5 - f#5 c#5 | b5 - d6 b5 | c#6 - a5 . | b5 - g5 e5 | a5 - f#5 c#5 | d5 e5 f#5 g5 | a5 - - ."),
                (Bell, ". . . . | . . . . | . . . . | . . . . | . . . [b5 e6] | . . . [c#6 f#6] | . . . . | . . [a5 c#6] [e6 a6]")
            );
        }
    );
}
