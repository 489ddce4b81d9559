/*
 * Composes the night track in 24 bars: a four-bar opening, eight with the flute, eight busier ones
 * with the lead, and four that thin out again. The constants for bass, chords and drops spell the
 * same four chords, A minor, F, D minor and E, and all three return in the close.
 */
using static Brivo.Sound.Band;

namespace Brivo.Sound;

public static partial class Music
{
    /// <summary>Soft feet under the moon, where nobody sees who struck first.</summary>
    public static readonly Clip Night = new(
        "night music",
        m =>
        {
            const string bass = "a1 - . a1 . e2 a1 . | f1 - . f1 . c2 f1 . | d2 - . d2 . a2 d2 . | e1 - . e1 . b1 e2 .";
            const string chords = "a3+c4+e4 | f3+a3+c4 | d3+f3+a3 | e3+g#3+b3";
            const string drops = "e5 . a5 . c6 . a5 . | f5 . a5 . c6 . a5 . | d5 . f5 . a5 . f5 . | e5 . g#5 . b5 . g#5 .";

            m.Tempo = 104;
            m.Bars(4, (SoftBass, bass), (Pad, chords), (Bell, drops), (Kick, "x . . x . . . ."), (Shaker, "x? x x! x x? x x! x"));
            // The flute uses g#4 in bars four and eight because the E chord there is major; a
            // plain g would clash with the pad.
            m.Bars(
                8,
                (SoftBass, bass),
                (Pad, chords),
                (Kick, "x . . x . . . ."),
                (Clap, ". . . . x . . ."),
                (Shaker, "x? x x! x x? x x! x"),
                (
                    Flute,
                    "a5 - - e5 c5 - - . | . . a4 c5 f5 - e5 c5 | d5 - - a4 f4 - - . | . . e4 g#4 b4 - - . | a5 - - e5 c6 - - b5 | a5 - - f5 c5 - . . | d5 - f5 - a5 - f5 - | e5 - - - g#4 - b4 -"
                )
            );
            // Leaves the shared patterns for another harmony, so bass, pad and lead are written
            // out for eight bars. The last bass bar climbs e, g#, b toward the a that opens the
            // next section.
            m.Bars(
                8,
                (
                    Bass,
                    "f1 f1 . f1 f2 . f1 . | g1 g1 . g1 g2 . g1 . | a1 a1 . a1 a2 . a1 . | a1 a1 . a1 g1 . a1 . | f1 f1 . f1 f2 . f1 . | g1 g1 . g1 g2 . g1 . | e1 e1 . e1 e2 . e1 . | e1 e1 . e1 g#1 . b1 ."
                ),
                (Pad, "f3+a3+c4 | g3+b3+d4 | a3+c4+e4 | a3+c4+e4 | f3+a3+c4 | g3+b3+d4 | e3+g#3+b3 | e3+g#3+b3"),
                (Kick, "x . . x . . x ."),
                (Snare, ". . . . x . . ."),
                (HiHat, "x? x x? x x? x x? x"),
                (
                    Lead,
                    "c5 - - a4 f5 - e5 c5 | d5 - - b4 g5 - f5 d5 | e5 - - - c5 - a4 - | e5 - - - . . . . | c5 - - a4 f5 - a5 - | g5 - - d5 b4 - d5 - | e5 - - - g#5 - b5 - | e5 - - - . . . ."
                )
            );
            // The arp's last bar ends on e5 instead of g#4, which breaks its up-and-down figure
            // just before the end.
            m.Bars(
                4,
                (SoftBass, bass),
                (Bell, drops),
                (Arp, "a4 c5 e5 c5 a4 c5 e5 c5 | f4 a4 c5 a4 f4 a4 c5 a4 | d4 f4 a4 f4 d4 f4 a4 f4 | e4 g#4 b4 g#4 e4 g#4 b4 e5"),
                (Kick, "x . . .")
            );
        }
    );
}
