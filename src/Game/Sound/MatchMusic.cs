using static Brivo.Sound.Band;

namespace Brivo.Sound;

/// <summary>The music of the matches, by track number.</summary>
public static class MatchMusic
{
    private const string Back = ". . x . . . x .", Eighths = "x x x x x x x x";

    /// <summary>0 duels, 1 brawls, 2 games and battle modes, 3 boss fights, 4 survival, 5 to 8 arenas with music of their own: over the clouds, on the road, on paper, at the fair.</summary>
    private static readonly Clip[] Tracks =
    [
        Music.Duel,
        new("brawl music", s =>
        {
            s.Tempo = 152;
            s.Bars(8,
                (Kick, "x . x . . x . x"), (Snare, ". . x . . . x [x x]"), (Hat, Eighths),
                (Bass, "d2 d2 . d2 f2 . d2 c2 | d2 d2 . d2 a2 . g2 f2 | bb1 bb1 . bb1 d2 . bb1 a1 | c2 c2 . c2 e2 . g2 c2"),
                (Brass, "d4+f4+a4 . . d4+f4+a4 . . . . | d4+f4+a4 . . . . . c4+e4+g4 . | bb3+d4+f4 . . bb3+d4+f4 . . . . | c4+e4+g4 - . . c4+e4+g4 . . ."),
                (Lead, ". . . . a4 g4 f4 e4 | d4 - . . a4 c5 d5 . | . . . . f5 e5 d5 c5 | e5 - - . g4 . . ."));
            s.Bars(8,
                (Kick, "x . . . x . . ."), (Snare, Back), (Hat, "[x x] x [x x] x [x x] x [x x] x"),
                (Bass, "g1 . g2 . g1 . g2 . | a1 . a2 . a1 . a2 . | bb1 . bb2 . bb1 . bb2 . | a1 . a2 . c#2 . e2 ."),
                (Pad, "g3+bb3+d4 - | a3+c4+e4 - | bb3+d4+f4 - | a3+c#4+e4 -"),
                (Lead, "d5 . bb4 d5 g5 - f5 . | e5 . c5 e5 a5 - g5 . | f5 - d5 . bb4 . d5 . | c#5 - e5 - a5 - . ."));
        }),
        new("games music", s =>
        {
            s.Tempo = 126;
            s.Bars(8,
                (Kick, "x . . . x . . ."), (Snare, Back), (Hat, ". x . x . x . x"),
                (Bass, "c2 . g2 . c2 . g2 . | a1 . e2 . a1 . e2 . | f1 . c2 . f1 . c2 . | g1 . d2 . g1 . b1 ."),
                (Pluck, "c4 e4 g4 e4 c5 g4 e4 g4 | a3 c4 e4 c4 a4 e4 c4 e4 | f4 a4 c5 a4 f5 c5 a4 c5 | g4 b4 d5 b4 g5 d5 b4 d5"),
                (Lead, "g5 . e5 . c5 - . . | e5 . c5 . a4 - . . | a5 g5 f5 . c5 . f5 . | g5 - d5 . b4 . . ."));
        }),
        new("boss music", s =>
        {
            s.Tempo = 116;
            s.Bars(2, (Tom, "x . . x . . x . | x . x x [x x] [x x] x x"), (Brass, "e2+e3 - - - - - - - | f2+f3 - - - e2+e3 - - -"));
            s.LoopFromHere();
            s.Bars(8,
                (Kick, "x x . x . x . ."), (Snare, ". . . . x . . [x x]"), (Ride, "x . x . x . x ."),
                (Bass, "e1 e1 e2 e1 f1 f1 f2 f1 | e1 e1 e2 e1 d1 d1 d2 d1 | e1 e1 e2 e1 g1 g1 g2 g1 | f1 f1 f2 f1 b1 b1 b2 b1"),
                (Brass, "e3+b3+e4 - - . f3+c4+f4 - - . | e3+b3+e4 - - . d3+a3+d4 - - . | e3+b3+e4 - - . g3+d4+g4 - - . | f3+c4+f4 - - . b3+d#4+f#4 - - ."));
            s.Bars(8,
                (Kick, "x . x . x . x ."), (Snare, Back), (Tom, ". . . . . . x x"),
                (Bass, "a1 a1 a1 a1 a1 a1 a1 a1 | g1 g1 g1 g1 g1 g1 g1 g1 | f1 f1 f1 f1 f1 f1 f1 f1 | e1 e1 e1 e1 b1 b1 b1 b1"),
                (Pad, "a3+c4+e4 - | g3+b3+d4 - | f3+a3+c4 - | e3+g#3+b3 -"),
                (Lead, "e5 - - c5 a4 - . . | d5 - - b4 g4 - . . | c5 - - a4 f4 - a4 c5 | b4 - - - d#5 - f#5 -"));
        }),
        new("survival music", s =>
        {
            s.Tempo = 168;
            s.Bars(16,
                (Kick, "x . . x x . . ."), (Snare, Back), (Hat, Eighths),
                (Bass, "b1 b1 b1 b1 b1 b1 d2 d2 | a1 a1 a1 a1 a1 a1 c#2 c#2 | g1 g1 g1 g1 g1 g1 b1 b1 | f#1 f#1 f#1 f#1 a#1 a#1 c#2 c#2"),
                (Pluck, "b3 d4 f#4 d4 b3 d4 f#4 b4 | a3 c#4 e4 c#4 a3 c#4 e4 a4 | g3 b3 d4 b3 g3 b3 d4 g4 | f#3 a#3 c#4 a#3 f#3 a#3 c#4 f#4"),
                (Lead, ". . . . . . . . | . . . . . . . . | . . . . . . . . | . . . . f#4 a#4 c#5 e5 | d5 - - . b4 . d5 . | c#5 - - . a4 . c#5 . | b4 - - . g4 . b4 . | a#4 - - - c#5 - f#5 -"));
        }),
        new("cloud music", s =>
        {
            s.Tempo = 96;
            s.Bars(8,
                (Kick, "x . . . . . x ."), (Snare, ". . . . x . . ."), (Hat, ". x . x . x . x"),
                (Bass, "d2 - - . a2 . d2 . | b1 - - . f#2 . b1 . | g1 - - . d2 . g1 . | a1 - - . e2 . a1 ."),
                (Pad, "d4+f#4+a4 - | b3+d4+f#4 - | g3+b3+d4 - | a3+c#4+e4 -"),
                (Pluck, "a4 d5 f#5 d5 a5 f#5 d5 f#5 | f#4 b4 d5 b4 f#5 d5 b4 d5 | d4 g4 b4 g4 d5 b4 g4 b4 | e4 a4 c#5 a4 e5 c#5 a4 c#5"));
        }),
        new("road music", s =>
        {
            s.Tempo = 112;
            s.Bars(8,
                (Kick, "x . x . x . x ."), (Clap, Back), (Hat, "[. x] x [. x] x [. x] x [. x] [x x]"),
                (Bass, "[a1 a1] [a2 a1] [a1 a1] [a2 a1] [a1 a1] [a2 a1] [a1 a1] [a2 c2] | [f1 f1] [f2 f1] [f1 f1] [f2 f1] [f1 f1] [f2 f1] [f1 f1] [f2 a1] | [c2 c2] [c3 c2] [c2 c2] [c3 c2] [c2 c2] [c3 c2] [c2 c2] [c3 b1] | [g1 g1] [g2 g1] [g1 g1] [g2 g1] [g1 g1] [g2 g1] [g1 b1] [d2 g2]"),
                (Pad, "a3+c4+e4 - | f3+a3+c4 - | e3+g3+c4 - | g3+b3+d4 -"),
                (Arp, "a4 c5 e5 a5 e5 c5 a4 e5 | f4 a4 c5 f5 c5 a4 f4 c5 | g4 c5 e5 g5 e5 c5 g4 e5 | g4 b4 d5 g5 d5 b4 g4 d5"));
            s.Bars(8,
                (Kick, "x . x . x . x ."), (Snare, Back), (OpenHat, ". x . x . x . x"),
                (Bass, "f1 f1 f2 f1 f1 f1 f2 f1 | g1 g1 g2 g1 g1 g1 g2 g1 | a1 a1 a2 a1 a1 a1 a2 a1 | e1 e1 e2 e1 e1 e1 g1 g#1"),
                (Pad, "f3+a3+c4 - | g3+b3+d4 - | a3+c4+e4 - | e3+g#3+b3 -"),
                (Lead, "a4 - - c5 - - f5 - | e5 - d5 - b4 - - d5 | c5 - - - a4 - c5 e5 | d5 - b4 - g#4 - - -"));
        }),
        new("paper music", s =>
        {
            s.Tempo = 108;
            s.Bars(8,
                (Kick, "x . . . . . x ."), (Clap, ". . . . x . . ."), (Shaker, "[x x] . x . [x x] . x ."),
                (SoftBass, "c2 - . . g2 . c2 . | a1 - . . e2 . a1 . | f1 - . . c2 . f1 . | g1 - . . d2 . b1 ."),
                (Marimba, "c5 . e5 g5 . e5 c5 . | a4 . c5 e5 . c5 a4 . | f4 . a4 c5 . a4 f5 . | d5 . b4 g4 . b4 d5 ."),
                (Pluck, ". . . . . . . . | . . . . . . e5 f5 | g5 - e5 . c5 . . . | . . d5 e5 d5 . b4 ."));
        }),
        new("fair music", s =>
        {
            s.Tempo = 96;
            s.Bars(8,
                (Kick, "x . . . . . x . . . . ."), (Shaker, ". . x . x . . . x . x ."),
                (SoftBass, "c2 - . . . . g2 - . . . . | a1 - . . . . e2 - . . . . | d2 - . . . . a2 - . . . . | g1 - . . . . d2 - . . . ."),
                (Marimba, ". . e4+g4 . e4+g4 . . . e4+g4 . e4+g4 . | . . c4+e4 . c4+e4 . . . c4+e4 . c4+e4 . | . . f4+a4 . f4+a4 . . . f4+a4 . f4+a4 . | . . f4+b4 . f4+b4 . . . f4+b4 . f4+b4 ."),
                (Bell, "g5 - e5 - c5 - e5 - g5 - c6 - | b5 - a5 - . . e5 - a5 - . . | a5 - f5 - d5 - f5 - a5 - d6 - | b5 - - - g5 - f5 - d5 - . ."));
        }),
    ];

    /// <summary>The references of the tracks, by number.</summary>
    public static string[] References { get; } = [.. Tracks.Select(track => track.Name)];

    public static Clip Duel => Tracks[0];


    public static void Register(Assets assets)
    {
        foreach (var track in Tracks)
            assets.Add(track.Name, () => track);
    }
}
