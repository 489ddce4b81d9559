/*
 * Composes the paper track in 20 bars: four of marimba, bass and shaker alone, eight with drums
 * and a plucked reply, and eight with the flute over a new harmony. The constants for tune and
 * bass belong to the first two sections and move together through C, A minor, F and G.
 */
using static Brivo.Sound.Band;

namespace Brivo.Sound;

public static partial class Music
{
    /// <summary>Drawn with a soft pencil, and a little crooked.</summary>
    public static readonly Clip Paper = new(
        "paper music",
        m =>
        {
            const string tune = "c5 . e5 g5 . e5 c5 . | a4 . c5 e5 . c5 a4 . | f4 . a4 c5 . a4 f5 . | d5 . b4 g4 . b4 d5 .";
            // Root and fifth in turn, except that the last bar ends on b1, which leads up to c2.
            const string bass = "c2 - . . g2 . c2 . | a1 - . . e2 . a1 . | f1 - . . c2 . f1 . | g1 - . . d2 . b1 .";

            m.Tempo = 108;
            m.Bars(4, (Marimba, tune), (SoftBass, bass), (Shaker, "[x x] . x . [x x] . x ."));
            // A lone dot rests for a whole bar. The pluck's e5 f5 at the end of bar two are a
            // pickup to the g5 that starts bar three.
            m.Bars(
                8,
                (Marimba, tune),
                (SoftBass, bass),
                (Kick, "x . . . . . x ."),
                (Clap, ". . . . x . . ."),
                (Shaker, "[x x] . x . [x x] . x ."),
                (Pluck, ". | . . . . . . e5 f5 | g5 - e5 . c5 . . . | . . d5 e5 d5 . b4 .")
            );
            // The flute leaves the first two steps of the odd bars empty, so the marimba is heard
            // to start them.
            m.Bars(
                8,
                (
                    Marimba,
                    "a4 . c5 f5 . c5 a4 . | g4 . c5 e5 . c5 g4 . | f4 . a4 d5 . a4 f4 . | g4 . b4 d5 . f5 d5 . | a4 . c5 f5 . c5 a4 . | g4 . c5 e5 . c5 g4 . | g4 . b4 d5 . b4 g4 . | c5 . e5 g5 . e5 c5 ."
                ),
                (
                    SoftBass,
                    "f1 - . . c2 . f1 . | c2 - . . g2 . c2 . | d2 - . . a2 . d2 . | g1 - . . d2 . g1 . | f1 - . . c2 . f1 . | c2 - . . g2 . c2 . | g1 - . . d2 . g1 . | c2 - . . g2 . c2 ."
                ),
                (
                    Flute,
                    ". . f5 . a5 - g5 f5 | e5 - . . c5 - . . | . . d5 . f5 - e5 d5 | b4 - . . g4 - . . | . . f5 . a5 - c6 a5 | g5 - . . e5 - . . | . . d5 . g5 - f5 d5 | c5 - - - . . . ."
                ),
                (Kick, "x . . x . . x ."),
                (Clap, ". . . . x . . ."),
                (HiHat, ". x . x . x . x")
            );
        }
    );
}
