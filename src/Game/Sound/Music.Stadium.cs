/*
 * Composes the stadium track: a two-bar opening of bare stamps and claps, then 20 bars after the
 * loop mark in sections of eight, eight and four. The two rhythm constants run through the opening
 * and the first and last sections, while the middle one changes to a straight beat under the lead.
 */
using static Brivo.Sound.Band;

namespace Brivo.Sound;

public static partial class Music
{
    /// <summary>What the stands stamp, clap and sing.</summary>
    public static readonly Clip Stadium = new(
        "stadium music",
        m =>
        {
            // The stamps fall on steps 1, 2, 5 and 6 and the claps on 3 and 7, so they interlock
            // and never coincide. The snare borrows the clap line too, so an edit reaches both.
            const string stamp = "x x . . x x . .",
                clap = ". . x . . . x .";

            m.Tempo = 120;
            m.Bars(2, (Tom, stamp), (Kick, stamp), (Clap, clap));
            // Repeats start here with the brass tune; the bare stamping above stays an
            // introduction.
            m.LoopFromHere();
            m.Bars(
                8,
                (Tom, stamp),
                (Kick, stamp),
                (Clap, clap),
                (Snare, clap),
                (
                    Brass,
                    "g4 - g4 b4 d5 - b4 - | . . g4 b4 d5 - . . | e5 - d5 - c5 - e5 - | d5 - - - . . . . | g4 - g4 b4 d5 - b4 - | . . b4 d5 g5 - . . | f#5 - e5 - d5 - a4 - | g4 - - - . . d5 d5"
                ),
                (
                    Bass,
                    "g1 . . . g1 . b1 d2 | g1 . . . g1 . b1 d2 | c2 . . . c2 . e2 g2 | d2 . . . d2 . c2 a1 | g1 . . . g1 . b1 d2 | e1 . . . e1 . g1 b1 | d2 . . . d2 . f#2 a2 | g1 . . . g1 . b1 d2"
                )
            );
            // The crash strikes in bars one and five, where the harmony returns to C. The last
            // bass bar walks d2 c2 a1 down to the g1 of the next section.
            m.Bars(
                8,
                (Kick, "x x x x"),
                (Snare, ". x . x"),
                (OpenHiHat, ". x . x . x . x"),
                (Crash, "x . . . | . | . | . | x . . . | . | . | ."),
                (
                    Lead,
                    "e5 - g5 - c6 - b5 a5 | b5 - g5 - d5 - . . | c5 - e5 - a5 - g5 e5 | f#5 - a5 - d5 - . . | e5 - g5 - c6 - d6 c6 | b5 - - - g5 - . . | a5 - f#5 - d5 - f#5 - | a5 - - - d5 d5 e5 f#5"
                ),
                (Pad, "c4+e4+g4 | g3+b3+d4 | a3+c4+e4 | d4+f#4+a4 | c4+e4+g4 | g3+b3+d4 | d4+f#4+a4 | d4+f#4+a4"),
                (
                    Bass,
                    "c2 c2 c3 c2 c2 c3 c2 c3 | g1 g1 g2 g1 g1 g2 g1 g2 | a1 a1 a2 a1 a1 a2 a1 a2 | d2 d2 d3 d2 d2 d3 d2 d3 | c2 c2 c3 c2 c2 c3 c2 c3 | g1 g1 g2 g1 g1 g2 g1 g2 | d2 d2 d3 d2 d2 d3 d2 d3 | d2 d2 d3 d2 d2 d2 c2 a1"
                )
            );
            // The snare waits three bars and then fills the fourth with 12 hits, over a D chord
            // that leads back to the G at the loop mark.
            m.Bars(
                4,
                (Tom, stamp),
                (Kick, stamp),
                (Clap, clap),
                (Snare, ". | . | . | [x? x?] [x x] [x x x x] [x! x! x! x!]"),
                (Bass, "g1 - - - | g1 - - - | c2 - - - | d2 - - -"),
                (Organ, "g4+b4+d5 - - . | g4+b4+d5 - - . | g4+c5+e5 - - . | a4+d5+f#5 - - .")
            );
        }
    );
}
