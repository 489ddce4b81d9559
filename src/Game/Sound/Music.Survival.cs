/*
 * Composes the survival track in 32 bars: sixteen that set up the chase, eight with a new harmony,
 * four without kick or snare, and four that build up again. The strings constant returns in all
 * sections but the second and ties them to one harmony. No loop mark is set.
 */
using static Brivo.Sound.Band;

namespace Brivo.Sound;

public static partial class Music
{
    /// <summary>Runs, and never looks back.</summary>
    public static readonly Clip Survival = new(
        "survival music",
        m =>
        {
            // Each bar breaks up one chord and ends an octave above its first note, b3 to b4 for
            // example. The basses played with it follow the same roots, b, a, g and f#, so change
            // them together.
            const string strings =
                "b3 d4 f#4 d4 b3 d4 f#4 b4 | a3 c#4 e4 c#4 a3 c#4 e4 a4 | g3 b3 d4 b3 g3 b3 d4 g4 | f#3 a#3 c#4 a#3 f#3 a#3 c#4 f#4";

            m.Tempo = 168;
            // The eight-bar lead goes round twice and the four-bar strings four times. The lead
            // rests until the middle of bar four, so the rhythm stands alone first.
            m.Bars(
                16,
                (Kick, "x . . x x . . ."),
                (Snare, ". . x . . . x ."),
                (HiHat, "x x x x x x x x"),
                (Bass, "b1 b1 b1 b1 b1 b1 d2 d2 | a1 a1 a1 a1 a1 a1 c#2 c#2 | g1 g1 g1 g1 g1 g1 b1 b1 | f#1 f#1 f#1 f#1 a#1 a#1 c#2 c#2"),
                (Pluck, strings),
                (
                    Lead,
                    ". | . | . | . . . . f#4 a#4 c#5 e5 | d5 - - . b4 . d5 . | c#5 - - . a4 . c#5 . | b4 - - . g4 . b4 . | a#4 - - - c#5 - f#5 -"
                )
            );
            // The bar stroke that ends the first bass string keeps bars four and five apart once
            // the two strings are joined.
            m.Bars(
                8,
                (Kick, "x . x . x . x ."),
                (Snare, ". . x . . . x ."),
                (OpenHiHat, ". x . x . x . x"),
                (Crash, "x . . . | . | . | . | x . . . | . | . | ."),
                (
                    Bass,
                    "g1 g1 g2 g1 g1 g2 g1 g2 | a1 a1 a2 a1 a1 a2 a1 a2 | b1 b1 b2 b1 b1 b2 b1 b2 | b1 b1 b2 b1 a1 a1 a2 a1 |"
                        + "g1 g1 g2 g1 g1 g2 g1 g2 | a1 a1 a2 a1 a1 a2 a1 a2 | f#1 f#1 f#2 f#1 f#1 f#2 f#1 f#2 | f#1 f#1 f#2 f#1 a#1 a#1 c#2 e2"
                ),
                (Pad, "g3+b3+d4 | a3+c#4+e4 | b3+d4+f#4 | b3+d4+f#4 | g3+b3+d4 | a3+c#4+e4 | f#3+a#3+c#4 | f#3+a#3+c#4"),
                (Lead, "b4 - d5 g5 | a5 - e5 c#5 | f#5 - d5 b4 | f#5 - - . | b5 - g5 d5 | c#6 - a5 e5 | a#5 - f#5 c#5 | f#5 a#5 c#6 e6")
            );
            // Toms and held roots replace the full beat, which gives the last section something to
            // build from.
            m.Bars(4, (Pluck, strings), (Tom, "x . x? x . x? x ."), (Bass, "b1 - - - | a1 - - - | g1 - - - | f#1 - - -"));
            // The snare plays 2, 2, 4 and then 12 hits, while the bass ends on a#1, c#2 and e2,
            // pulling toward the b1 of the opening.
            m.Bars(
                4,
                (Pluck, strings),
                (Kick, "x x x x"),
                (Bass, "b1 . b1 . b1 . b1 . | a1 . a1 . a1 . a1 . | g1 . g1 . g1 . g1 . | f#1 f#1 f#1 f#1 a#1 a#1 c#2 e2"),
                (Snare, "x? . x? . | x? . x? . | x? x? x? x? | [x? x?] [x x] [x x x x] [x! x! x! x!]")
            );
        }
    );
}
