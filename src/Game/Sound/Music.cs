using static Brivo.Sound.Band;

namespace Brivo.Sound;

/// <summary>The pieces that play under menus and matches.</summary>
public static partial class Music
{
    /// <summary>Warm and bouncing; a tune for choosing hats.</summary>
    public static readonly Clip Menu = new(
        "menu music",
        m =>
        {
            const string tune =
                "c5 . a4 c5 . f5 . e5 | d5 . b4 d5 . g5 . f5 | e5 . b4 e5 . g5 - - | c5 - b4 - a4 - . . |"
                + "c5 . a4 c5 . f5 . e5 | d5 . b4 d5 . g5 . a5 | g5 - e5 - c5 - e5 - | g5 - - - . . . .";
            const string answer =
                "a5 - - g5 e5 - c5 - | b4 - - e5 g5 - e5 - | f5 - - e5 c5 - a4 - | c5 - d5 - e5 - - - |"
                + "a5 - - g5 e5 - c5 - | b4 - - e5 g5 - b5 - | a5 - g5 - f5 - d5 - | e5 - d5 - . g4 a4 b4";
            const string roots =
                "f2 . . f2 . f2 c3 . | g2 . . g2 . g2 d3 . | e2 . . e2 . e2 b2 . | a2 . . a2 . a2 e3 . |"
                + "f2 . . f2 . f2 c3 . | g2 . . g2 . g2 d3 . | c3 . . c3 . c3 g2 . | c3 . . c3 . b2 a2 g2";
            const string chords = "f3+a3+c4+e4 | g3+b3+d4 | e3+g3+b3+d4 | a3+c4+e4 | f3+a3+c4+e4 | g3+b3+d4 | c4+e4+g4 | c4+e4+g4";
            const string lowRoots =
                "a2 . . a2 . a2 e3 . | e2 . . e2 . e2 b2 . | f2 . . f2 . f2 c3 . | c3 . . c3 . c3 g2 . |"
                + "a2 . . a2 . a2 e3 . | e2 . . e2 . e2 b2 . | d3 . . d3 . d3 a2 . | g2 . . g2 . g2 a2 b2";
            const string lowChords = "a3+c4+e4 | e3+g3+b3 | f3+a3+c4 | c4+e4+g4 | a3+c4+e4 | e3+g3+b3 | d3+f3+a3+c4 | g3+b3+d4";

            m.Tempo = 106;
            m.Bars(8, (Marimba, tune), (SoftBass, roots), (Pad, chords), (Shaker, "x? x x! x x? x x! x"), (Kick, "x? . . x? . . x? ."));
            m.Bars(
                8,
                (Marimba, tune),
                (SoftBass, roots),
                (Pad, chords),
                (Shaker, "x? x x! x x? x x! x"),
                (Kick, "x? . . x? . . x? ."),
                (Clap, ". x . x"),
                (Bell, "[. . e6 c6] . . . | [. . d6 b5] . . . | . . . . | . . [e6 c6] . | . . . . | . . . . | [. g5] [c6 e6] g6 . | .")
            );
            m.Bars(
                8,
                (Lead, answer),
                (SoftBass, lowRoots),
                (Pad, lowChords),
                (HiHat, ". x . x . x . x"),
                (Kick, "x? . . x? . . x? ."),
                (Clap, ". x . x"),
                (
                    Arp,
                    "a4 c5 e5 c5 a4 c5 e5 c5 | g4 b4 e5 b4 g4 b4 e5 b4 | a4 c5 f5 c5 a4 c5 f5 c5 | g4 c5 e5 c5 g4 c5 e5 c5 |"
                        + "a4 c5 e5 c5 a4 c5 e5 c5 | g4 b4 e5 b4 g4 b4 e5 b4 | a4 d5 f5 d5 a4 d5 f5 d5 | g4 b4 d5 b4 g4 b4 d5 b4"
                )
            );
            m.Bars(
                4,
                (Bell, "f5 a5 c6 e6 c6 a5 c6 . | g5 b5 d6 g6 d6 b5 d6 . | e5 g5 b5 e6 b5 g5 b5 . | a5 c6 e6 a6 g6 e6 c6 ."),
                (SoftBass, "f2 - - - | g2 - - - | e2 - - - | a2 - - -"),
                (Pad, chords),
                (Shaker, "x? x x! x x? x x! x")
            );
        }
    );

    /// <summary>Four to the floor under a tune that wants to win.</summary>
    public static readonly Clip Duel = new(
        "duel music",
        m =>
        {
            const string hook =
                "e5 - . e5 d5 e5 . g5 | a5 - - g5 e5 - d5 - | e5 - . e5 d5 e5 . c5 | d5 - - - . b4 c5 d5 |"
                + "e5 - . e5 d5 e5 . g5 | a5 - - c6 b5 - a5 - | g5 - e5 - c5 - e5 - | e5 - - - g#4 b4 e5 g#5";
            const string lift =
                "a5 - - - c6 - b5 a5 | g5 - - - . e5 g5 a5 | b5 - - - d6 - c6 b5 | a5 - - - . - . . |"
                + "a5 - - - c6 - b5 a5 | g5 - - - . e5 g5 c6 | b5 - a5 - g#5 - a5 - | b5 - - - e5 g#5 b5 e6";
            const string drive =
                "a1 a1 a2 a1 a1 a2 a1 g1 | f1 f1 f2 f1 f1 f2 f1 f2 | c2 c2 c3 c2 c2 c3 c2 b1 | g1 g1 g2 g1 g1 g2 g1 g2 |"
                + "a1 a1 a2 a1 a1 a2 a1 g1 | f1 f1 f2 f1 f1 f2 f1 f2 | c2 c2 c3 c2 g1 g1 g2 g1 | e1 e1 e2 e1 e1 e2 g#1 b1";
            const string climb =
                "f1 f1 f2 f1 f1 f2 f1 f2 | c2 c2 c3 c2 c2 c3 c2 c3 | g1 g1 g2 g1 g1 g2 g1 g2 | a1 a1 a2 a1 a1 a2 a1 g1 |"
                + "f1 f1 f2 f1 f1 f2 f1 f2 | c2 c2 c3 c2 c2 c3 c2 c3 | e1 e1 e2 e1 e1 e2 e1 e2 | e1 e1 e2 e1 e1 e2 g#1 b1";
            const string chords = "a3+c4+e4 | f3+a3+c4 | c4+e4+g4 | g3+b3+d4 | a3+c4+e4 | f3+a3+c4 | c4+e4+g4 | e3+g#3+b3";
            const string highChords = "f3+a3+c4 | c4+e4+g4 | g3+b3+d4 | a3+c4+e4 | f3+a3+c4 | c4+e4+g4 | e3+g#3+b3 | e3+g#3+b3";
            const string a = "a4 e4 c5 e4 a4 e4 c5 e5 a4 e4 c5 e4 a4 e4 c5 e5",
                f = "a4 f4 c5 f4 a4 f4 c5 f5 a4 f4 c5 f4 a4 f4 c5 f5",
                c = "g4 e4 c5 e4 g4 e4 c5 e5 g4 e4 c5 e4 g4 e4 c5 e5",
                g = "g4 d4 b4 d4 g4 d4 b4 d5 g4 d4 b4 d4 g4 d4 b4 d5",
                e = "g#4 e4 b4 e4 g#4 e4 b4 e5 g#4 e4 b4 e4 g#4 e4 b4 e5";
            const string run = $"{a} | {f} | {c} | {g} | {a} | {f} | {c} | {e}";

            m.Tempo = 144;
            m.Bars(
                2,
                (Bass, "a1 . . a1 . . a1 . | a1 a1 a1 a1 c2 c2 d2 e2"),
                (Crash, "x . . . | ."),
                (Kick, "x . . . | x x x x"),
                (Snare, ". | [x? x?] [x? x] [x x x] [x! x! x! x!]"),
                (Pad, "a3+e4 | a3+c4+e4")
            );
            m.LoopFromHere();
            m.Bars(
                8,
                (Lead, hook),
                (Bass, drive),
                (Kick, "x x x x"),
                (Snare, ". x . x"),
                (HiHat, ". x . x . x . x"),
                (Crash, "x . . . | . | . | . | . | . | . | .")
            );
            m.Bars(
                8,
                (Lead, hook),
                (Bass, drive),
                (Arp, run),
                (Kick, "x x x x"),
                (Snare, ". x . x | . x . x | . x . x | . x . [x x? x x]"),
                (HiHat, "x? x x? x x? x x? x"),
                (Pad, chords)
            );
            m.Bars(
                8,
                (Lead, lift),
                (Bass, climb),
                (Pad, highChords),
                (Kick, "x x x x"),
                (Clap, ". x . x"),
                (Snare, ". x . x"),
                (OpenHiHat, ". x . x . x . x"),
                (Crash, "x . . . | . | . | . | . | . | . | .")
            );
            m.Bars(
                4,
                (Arp, run),
                (Bass, "a1 - - - | f1 - - - | c2 - - - | g1 - - -"),
                (Kick, "x . . ."),
                (HiHat, "x? x x? x x? x x? x"),
                (Pad, chords)
            );
            m.Bars(
                4,
                (Arp, run),
                (Bass, drive),
                (Kick, "x x x x | x x x x | x x x x | [x x] [x x] [x x x x] ."),
                (Pad, chords),
                (Snare, ". | . | x? x? x? x? | [x? x?] [x x] [x x x x] [x! x! x! x!]")
            );
        }
    );
}
