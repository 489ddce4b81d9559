/*
 * Composes the road track in 16 bars: two sections of eight, in which four-bar harmonies go round
 * twice over a kick on four even steps. The first section is driven by bass and arp, the second by
 * the lead.
 */
using static Brivo.Sound.Band;

namespace Brivo.Sound;

public static partial class Music
{
    /// <summary>A straight road at night, and all lights are green.</summary>
    public static readonly Clip Road = new(
        "road music",
        m =>
        {
            m.Tempo = 112;
            // Eight pairs make 16 bass notes a bar. Counted in the same sixteenths, the hi-hat
            // plays 2 3 6 7 10 11 14 15 and 16, leaving 1, 5, 9 and 13 to the kick.
            m.Bars(
                8,
                (Kick, "x x x x"),
                (Clap, ". x . x"),
                (HiHat, "[. x] x [. x] x [. x] x [. x] [x x]"),
                (
                    Bass,
                    "[a1 a1] [a2 a1] [a1 a1] [a2 a1] [a1 a1] [a2 a1] [a1 a1] [a2 c2] | [f1 f1] [f2 f1] [f1 f1] [f2 f1] [f1 f1] [f2 f1] [f1 f1] [f2 a1] |"
                        + "[c2 c2] [c3 c2] [c2 c2] [c3 c2] [c2 c2] [c3 c2] [c2 c2] [c3 b1] | [g1 g1] [g2 g1] [g1 g1] [g2 g1] [g1 g1] [g2 g1] [g1 b1] [d2 g2]"
                ),
                (Pad, "a3+c4+e4 | f3+a3+c4 | e3+g3+c4 | g3+b3+d4"),
                (Arp, "a4 c5 e5 a5 e5 c5 a4 e5 | f4 a4 c5 f5 c5 a4 f4 c5 | g4 c5 e5 g5 e5 c5 g4 e5 | g4 b4 d5 g5 d5 b4 g4 d5")
            );
            // The bass slows to eight notes a bar, and its closing g1 g#1 climb by half steps
            // toward the a1 that begins the first section.
            m.Bars(
                8,
                (Kick, "x x x x"),
                (Snare, ". x . x"),
                (OpenHiHat, ". x . x . x . x"),
                (Bass, "f1 f1 f2 f1 f1 f1 f2 f1 | g1 g1 g2 g1 g1 g1 g2 g1 | a1 a1 a2 a1 a1 a1 a2 a1 | e1 e1 e2 e1 e1 e1 g1 g#1"),
                (Pad, "f3+a3+c4 | g3+b3+d4 | a3+c4+e4 | e3+g#3+b3"),
                (Lead, "a4 - - c5 - - f5 - | e5 - d5 - b4 - - d5 | c5 - - - a4 - c5 e5 | d5 - b4 - g#4 - - -")
            );
        }
    );
}
