/*
 * Composes the boss track as a recipe for Mix: a two-bar opening, then 20 bars in three sections
 * after the loop mark. Upright strokes part the bars of a line, and lines shorter than their
 * section go evenly into its length. The static using lets the Band instruments be passed by bare
 * name.
 */
using static Brivo.Sound.Band;

namespace Brivo.Sound;

public static partial class Music
{
    /// <summary>Something large is coming, and it is in no hurry.</summary>
    public static readonly Clip Boss = new(
        "boss music",
        m =>
        {
            m.Tempo = 116;
            m.Bars(2, (Tom, "x . . x . . x . | x . x x [x x] [x x] x x"), (Brass, "e2+e3 - - - - - - - | f2+f3 - - - e2+e3 - - -"));
            // The mark stands after the opening so that repeats skip it; placed higher, the tom
            // roll would return in every round.
            m.LoopFromHere();
            m.Bars(
                8,
                (Kick, "x x . x . x . ."),
                (Snare, ". . . . x . . [x x]"),
                (Ride, "x . x . x . x ."),
                (Bass, "e1 e1 e2 e1 f1 f1 f2 f1 | e1 e1 e2 e1 d1 d1 d2 d1 | e1 e1 e2 e1 g1 g1 g2 g1 | f1 f1 f2 f1 b1 b1 b2 b1"),
                (
                    Brass,
                    "e3+b3+e4 - - . f3+c4+f4 - - . | e3+b3+e4 - - . d3+a3+d4 - - . | e3+b3+e4 - - . g3+d4+g4 - - . | f3+c4+f4 - - . b3+d#4+f#4 - - ."
                )
            );
            // The last bar holds two pad chords, E and then B, and the bass changes at the same
            // half bar, so edit both together.
            m.Bars(
                8,
                (Kick, "x . x . x . x ."),
                (Snare, ". . x . . . x ."),
                (Tom, ". . . . . . x x"),
                (Bass, "a1 a1 a1 a1 a1 a1 a1 a1 | g1 g1 g1 g1 g1 g1 g1 g1 | f1 f1 f1 f1 f1 f1 f1 f1 | e1 e1 e1 e1 b1 b1 b1 b1"),
                (Pad, "a3+c4+e4 | g3+b3+d4 | f3+a3+c4 | e3+g#3+b3 d#3+f#3+b3"),
                (Lead, "e5 - - c5 a4 - . . | d5 - - b4 g4 - . . | c5 - - a4 f4 - a4 c5 | b4 - - - d#5 - f#5 -")
            );
            // The tom fill and the B chord of bar four lead back to the low e that opens the loop.
            m.Bars(
                4,
                (Tom, "x . . x? . . x . | x . . x? . . x . | x . . x? . . x . | x . x x [x x] [x x] x! x!"),
                (Pad, "e3+g3+b3 | c3+e3+g3 | a3+c4+e4 | b3+d#4+f#4"),
                (Bass, "e1 - - - | c2 - - - | a1 - - - | b1 - - -"),
                (Bell, "b5 . g5 . e5 . g5 . | c6 . g5 . e5 . g5 . | c6 . a5 . e5 . a5 . | b5 . f#5 . d#5 . f#5 .")
            );
        }
    );
}
