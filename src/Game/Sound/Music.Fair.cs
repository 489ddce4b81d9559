/*
 * Composes the fair track in 20 bars with a waltz lilt: of 12 steps a bar, the bass takes 1 and 7
 * and the marimba chords 3, 5, 9 and 11. The constants for tune, bass and chords serve the first
 * and last sections, while the middle one has a harmony of its own, written out for eight bars. A
 * line that drops or gains a step would no longer line up with the others.
 */
using static Brivo.Sound.Band;

namespace Brivo.Sound;

public static partial class Music
{
    /// <summary>A barrel organ that goes round with the big wheel.</summary>
    public static readonly Clip Fair = new(
        "fair music",
        m =>
        {
            const string tune =
                "g5 - e5 - c5 - e5 - g5 - c6 - | b5 - a5 - . . e5 - a5 - . . | a5 - f5 - d5 - f5 - a5 - d6 - | b5 - - - g5 - f5 - d5 - . .";
            const string bass =
                "c2 - . . . . g2 - . . . . | a1 - . . . . e2 - . . . . | d2 - . . . . a2 - . . . . | g1 - . . . . d2 - . . . .";
            // Two notes are enough here because the bass supplies the root: e4+g4 over c2 makes a
            // C chord.
            const string chords =
                ". . e4+g4 . e4+g4 . . . e4+g4 . e4+g4 . | . . c4+e4 . c4+e4 . . . c4+e4 . c4+e4 . | . . f4+a4 . f4+a4 . . . f4+a4 . f4+a4 . | . . f4+b4 . f4+b4 . . . f4+b4 . f4+b4 .";

            m.Tempo = 96;
            m.Bars(
                8,
                (Bell, tune),
                (SoftBass, bass),
                (Marimba, chords),
                (Kick, "x . . . . . x . . . . ."),
                (Shaker, ". . x . x . . . x . x .")
            );
            // Long lines are joined from two strings. The first ends with a bar stroke; without
            // it, bars four and five would run together as one bar of 24 steps.
            m.Bars(
                8,
                (
                    Organ,
                    "a5 - f5 - c5 - f5 - a5 - c6 - | g5 - e5 - c5 - e5 - g5 - . . | b5 - g5 - d5 - g5 - b5 - d6 - | c6 - - - g5 - e5 - . . . . |"
                        + "a5 - f5 - c5 - f5 - a5 - c6 - | g5 - e5 - c5 - e5 - g5 - c6 - | a5 - f#5 - d5 - f#5 - a5 - d6 - | b5 - - - d6 - b5 - g5 - . ."
                ),
                (
                    SoftBass,
                    "f1 - . . . . c2 - . . . . | c2 - . . . . g2 - . . . . | g1 - . . . . d2 - . . . . | c2 - . . . . g2 - . . . . | f1 - . . . . c2 - . . . . | c2 - . . . . g2 - . . . . | d2 - . . . . a2 - . . . . | g1 - . . . . d2 - . . . ."
                ),
                (
                    Marimba,
                    ". . a4+c5 . a4+c5 . . . a4+c5 . a4+c5 . | . . g4+c5 . g4+c5 . . . g4+c5 . g4+c5 . | . . g4+b4 . g4+b4 . . . g4+b4 . g4+b4 . | . . g4+c5 . g4+c5 . . . g4+c5 . g4+c5 . |"
                        + ". . a4+c5 . a4+c5 . . . a4+c5 . a4+c5 . | . . g4+c5 . g4+c5 . . . g4+c5 . g4+c5 . | . . f#4+a4 . f#4+a4 . . . f#4+a4 . f#4+a4 . | . . g4+b4 . g4+b4 . . . g4+b4 . g4+b4 ."
                ),
                (Kick, "x . . . . . x . . . . ."),
                (Snare, ". . x? . x? . . . x? . x? .")
            );
            // Organ and bell share the tune, but only the organ follows the written holds, as the
            // bell's length is fixed. The crash spells out three silent bars so that it strikes
            // once.
            m.Bars(
                4,
                (Organ, tune),
                (Bell, tune),
                (SoftBass, bass),
                (Marimba, chords),
                (Kick, "x . . . . . x . . . . ."),
                (Clap, ". . . . . . x . . . . ."),
                (Crash, "x . . . | . | . | .")
            );
        }
    );
}
