/*
 * Composes the games track in 24 bars: two sections of eight with a lead tune, a quiet four, and a
 * four-bar build. The three constants follow the same chords, C, A minor, F and G, which is why
 * the sections can combine them; a changed bar in one calls for the same change in the others.
 */
using static Brivo.Sound.Band;

namespace Brivo.Sound;

public static partial class Music
{
    /// <summary>For everything that is more of a game than a fight: light feet and a tune to whistle.</summary>
    public static readonly Clip Games = new(
        "games music",
        m =>
        {
            // The last bar ends on b1 where the pattern would give d2, a half step below the c2 it
            // returns to.
            const string walk = "c2 . g2 . c2 . g2 . | a1 . e2 . a1 . e2 . | f1 . c2 . f1 . c2 . | g1 . d2 . g1 . b1 .";
            const string strings = "c4 e4 g4 e4 c5 g4 e4 g4 | a3 c4 e4 c4 a4 e4 c4 e4 | f4 a4 c5 a4 f5 c5 a4 c5 | g4 b4 d5 b4 g5 d5 b4 d5";
            const string bounce = "c5 . c5 e5 . g5 . e5 | a4 . a4 c5 . e5 . c5 | f4 . f4 a4 . c5 . a4 | g4 . g4 b4 . d5 f5 g5";

            m.Tempo = 126;
            m.Bars(
                8,
                (Kick, "x . x ."),
                (Snare, ". x . x"),
                (HiHat, ". x . x . x . x"),
                (Bass, walk),
                (Pluck, strings),
                (
                    Lead,
                    "g5 . e5 . c5 - . . | e5 . c5 . a4 - . . | a5 g5 f5 . c5 . f5 . | g5 - d5 . b4 . . . |"
                        + "g5 . e5 . c5 - e5 g5 | a5 . e5 . c5 - . . | f5 . a5 . c6 - a5 f5 | g5 - b5 - d6 - . ."
                )
            );
            // The crash needs its seven silent bars: a one-bar line would fit the section eight
            // times and strike in each bar.
            m.Bars(
                8,
                (Kick, "x . x ."),
                (Clap, ". x . x"),
                (Shaker, "x? x x! x x? x x! x"),
                (Crash, "x . . . | . | . | . | . | . | . | ."),
                (
                    Bass,
                    "f1 . c2 . f2 . c2 . | g1 . d2 . g2 . d2 . | e1 . b1 . e2 . b1 . | a1 . e2 . a2 . e2 . | f1 . c2 . f2 . c2 . | g1 . d2 . g2 . d2 . | c2 . g2 . c3 . g2 . | c2 . g2 . c3 b2 a2 g2"
                ),
                (Pad, "f3+a3+c4 | g3+b3+d4 | e3+g3+b3 | a3+c4+e4 | f3+a3+c4 | g3+b3+d4 | c4+e4+g4 | c4+e4+g4"),
                (
                    Lead,
                    "a5 - c6 - a5 f5 . . | b5 - d6 - b5 g5 . . | g5 - b5 - g5 e5 . . | a5 - - g5 e5 - . . |"
                        + "f5 . a5 . c6 . a5 . | g5 . b5 . d6 . b5 . | c6 - g5 . e5 . g5 . | c6 - - - . . . ."
                )
            );
            // Kick and snare drop out and the bass only holds the roots of walk, so that their
            // return in the next section is felt.
            m.Bars(
                4,
                (Marimba, bounce),
                (SoftBass, "c2 - - - | a1 - - - | f1 - - - | g1 - - -"),
                (Clap, "x . . x . . x ."),
                (Shaker, "x? x x! x x? x x! x")
            );
            // The snare waits two bars, then plays 4 soft hits and then 12, as the brackets hold
            // 2, 2, 4 and 4.
            m.Bars(
                4,
                (Marimba, bounce),
                (Bell, "g5 . . . e5 . . . | e5 . . . c5 . . . | a5 . . . f5 . . . | b5 . . . d6 . . ."),
                (Bass, walk),
                (Kick, "x x x x"),
                (Snare, ". | . | x? x? x? x? | [x? x?] [x x] [x x x x] [x! x! x! x!]")
            );
        }
    );
}
