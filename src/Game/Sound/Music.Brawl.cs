/*
 * Composes the brawl track: a two-bar opening, then 24 bars in four sections after the loop mark.
 * The tempo is set before any bars are written, and the Bars calls stand in playing order. The
 * first two sections carry the riff and its answer; the last two share one harmony, first thin and
 * then building up to the repeat.
 */
using static Brivo.Sound.Band;

namespace Brivo.Sound;

public static partial class Music
{
    /// <summary>Three and more at once: a riff that stumbles and gets up again.</summary>
    public static readonly Clip Brawl = new(
        "brawl music",
        m =>
        {
            // Breaks up the chords of the next constant bar by bar: f4 bb4 d5 runs over bb3+d4+f4.
            // Both serve the last two sections, so a changed bar in one needs the same change in
            // the other.
            const string rising =
                "f4 bb4 d5 bb4 f5 d5 bb4 d5 | g4 c5 e5 c5 g5 e5 c5 e5 | a4 d5 f5 d5 a5 f5 d5 f5 | a4 c#5 e5 c#5 a5 e5 c#5 e5";
            const string chords = "bb3+d4+f4 | c4+e4+g4 | d4+f4+a4 | a3+c#4+e4";

            m.Tempo = 152;
            m.Bars(
                2,
                (Tom, "x . x? x . x? x . | x . x? x [x x] [x x] x! x!"),
                (Bass, "d2 d2 . d2 f2 . d2 c2 | d2 d2 . d2 a2 . c3 c#3"),
                (Crash, "x . . . | .")
            );
            m.LoopFromHere();
            // In bars one and three the brass hits steps one and four and the lead answers from
            // step five, so they do not cover each other.
            m.Bars(
                8,
                (Kick, "x . x . . x . x"),
                (Snare, ". . x . . . x [x x]"),
                (HiHat, "x x x x x x x x"),
                (Bass, "d2 d2 . d2 f2 . d2 c2 | d2 d2 . d2 a2 . g2 f2 | bb1 bb1 . bb1 d2 . bb1 a1 | c2 c2 . c2 e2 . g2 c2"),
                (
                    Brass,
                    "d4+f4+a4 . . d4+f4+a4 . . . . | d4+f4+a4 . . . . . c4+e4+g4 . | bb3+d4+f4 . . bb3+d4+f4 . . . . | c4+e4+g4 - . . c4+e4+g4 . . ."
                ),
                (Lead, ". . . . a4 g4 f4 e4 | d4 - . . a4 c5 d5 . | . . . . f5 e5 d5 c5 | e5 - - . g4 . . .")
            );
            m.Bars(
                8,
                (Kick, "x . . . x . . ."),
                (Snare, ". . x . . . x ."),
                (HiHat, "[x x] x [x x] x [x x] x [x x] x"),
                (Bass, "g1 . g2 . g1 . g2 . | a1 . a2 . a1 . a2 . | bb1 . bb2 . bb1 . bb2 . | a1 . a2 . c#2 . e2 ."),
                (Pad, "g3+bb3+d4 | a3+c4+e4 | bb3+d4+f4 | a3+c#4+e4"),
                (Lead, "d5 . bb4 d5 g5 - f5 . | e5 . c5 e5 a5 - g5 . | f5 - d5 . bb4 . d5 . | c#5 - e5 - a5 - . .")
            );
            // Held bass notes and a sparse kick make room for the build that follows on the same
            // harmony.
            m.Bars(
                4,
                (Arp, rising),
                (Pad, chords),
                (Bass, "bb1 - - - | c2 - - - | d2 - - - | a1 - - -"),
                (Kick, "x . . . . . x ."),
                (Clap, ". . . . x . . .")
            );
            // The snare grows from silence to 2, 4 and 12 hits a bar, with marks going from ? to
            // !. The bass ends on c#2 and e2, which pull toward the d2 at the loop mark.
            m.Bars(
                4,
                (Arp, rising),
                (Pad, chords),
                (Lead, "d5 - f5 - | e5 - g5 - | f5 - a5 - | a5 - c#6 e6"),
                (Bass, "bb1 bb1 bb2 bb1 bb1 bb2 bb1 bb2 | c2 c2 c3 c2 c2 c3 c2 c3 | d2 d2 d3 d2 d2 d3 d2 d3 | a1 a1 a2 a1 a1 a2 c#2 e2"),
                (Kick, "x x x x"),
                (Snare, ". | x? . x? . | x? x? x? x? | [x? x?] [x x] [x x x x] [x! x! x! x!]")
            );
        }
    );
}
