/*
 * Holds ready-made clips, each a name and a recipe that fills a mix. The effects stack tones and
 * noise directly, where two numbers after the length make a pitch slide from the first to the
 * second. LevelUp, Win and Lose are tiny pieces instead: they set tempo and volume first, then let
 * Mix.Bars play Band instruments from written notes. The names differ from clip to clip, and a new
 * one should too.
 */
namespace Brivo.Sound;

/// <summary>The sounds that every match and menu shares; a weapon's own stand beside the weapon.</summary>
public static class CommonSounds
{
    public static readonly Clip Jump = new(
        "jump",
        s => s.Sine(0.22f, 170, 520).Drive(2).And.Noise(0.26f).Band(500, 2600).Rise(0.04f).Volume(0.7f)
    );

    public static readonly Clip Shield = new(
        "shield",
        s =>
            s.Sine(0.7f, 420, 630)
                .Ring(1.5f, 0.5f)
                .Thick(0.2f)
                .Rise(0.05f)
                .Hold(0.2f)
                .Room(0.2f)
                .And.Noise(0.5f)
                .Band(3000, 6000, 3)
                .Rise(0.1f)
                .Volume(0.3f)
    );

    /// <summary>
    /// Three variants of one hit, told apart mainly by their slides: 230 to 70, 190 to 55 and 270
    /// to 90. Each has its own name, so they stay distinct clips.
    /// </summary>
    public static readonly Clip[] BodyBlows =
    [
        new("body blow", s => s.Sine(0.16f, 230, 70).Drive(3).And.Noise(0.06f).Band(1300, 600).Volume(0.8f)),
        new("body blow low", s => s.Sine(0.2f, 190, 55).Drive(3).And.Noise(0.08f).Band(1000, 450).Volume(0.8f)),
        new("body blow sharp", s => s.Sine(0.14f, 270, 90).Drive(2).And.Noise(0.05f).Band(2100, 900).Volume(0.9f)),
    ];

    public static readonly Clip HeadBlow = new(
        "head blow",
        s => s.Triangle(0.12f, 620, 240).Drive(3).And.Noise(0.05f).Band(3200, 1400).And.Sine(0.2f, 180, 60).Drive(2).Volume(0.8f)
    );

    /// <summary>
    /// The last noise starts at 0.05 seconds and lasts 0.25, so it rattles on until 0.3, after the
    /// first thud of 0.14 has ended.
    /// </summary>
    public static readonly Clip WallBlow = new(
        "wall blow",
        s =>
            s.Noise(0.14f)
                .Low(1500, 300)
                .Drive(2)
                .Room(0.2f)
                .And.Triangle(0.1f, 310, 150)
                .And.Noise(0.25f)
                .At(0.05f)
                .Band(2600, 1400, 4)
                .Volume(0.25f)
    );

    /// <summary>
    /// A block body is needed because the recipe also sets the volume of the whole mix; the Volume
    /// calls in the chain weigh single layers.
    /// </summary>
    public static readonly Clip Knockout = new(
        "knockout",
        s =>
        {
            s.Volume = 1.6f;
            s.Sine(0.9f, 190, 34)
                .Drive(4)
                .And.Noise(0.12f)
                .Low(5000, 900)
                .And.Metal(1.6f, 196)
                .Room(0.5f)
                .Volume(0.7f)
                .And.Saw(1, 392, 98)
                .Thick()
                .Low(2400, 300)
                .Volume(0.5f);
        }
    );

    public static readonly Clip Click = new("click", s => s.Triangle(0.06f, 1100, 620).And.Noise(0.012f).High(4000).Volume(0.5f));

    public static readonly Clip Beep = new("beep", s => s.Triangle(0.09f, 1320).Hold(0.03f).And.Sine(0.09f, 2640).Volume(0.3f));

    /// <summary>
    /// The second tone starts at 0.14, just after the first ends at 0.12, so two separate buzzes
    /// are heard, the second a fourth lower (208 to 156).
    /// </summary>
    public static readonly Clip Wrong = new(
        "wrong",
        s => s.Square(0.12f, 208).Hold(0.06f).Low(1600).And.Square(0.26f, 156).At(0.14f).Hold(0.12f).Low(1400)
    );

    /// <summary>
    /// The higher ring and the triangle an octave below it (3140 and 1570) enter together at 0.07,
    /// while the first ring still sounds; that delay makes the two-step chime.
    /// </summary>
    public static readonly Clip Coin = new(
        "coin",
        s => s.Metal(0.25f, 2350).Volume(0.8f).And.Metal(0.55f, 3140).At(0.07f).Room(0.15f).And.Triangle(0.3f, 1570).At(0.07f).Volume(0.5f)
    );

    public static readonly Clip Ready = new(
        "ready",
        s =>
            s.Saw(0.3f, 220)
                .Thick()
                .Hold(0.12f)
                .Low(3000, 1200)
                .Room(0.15f)
                .And.Saw(0.3f, 330)
                .Hold(0.12f)
                .Low(2600, 1200)
                .Volume(0.6f)
                .And.Sine(0.25f, 150, 50)
                .Drive(2)
                .Volume(0.6f)
    );

    /// <summary>
    /// Answers Ready an octave higher: 440 and 660 against 220 and 330, the same fifth, but held
    /// longer.
    /// </summary>
    public static readonly Clip Go = new(
        "go",
        s =>
            s.Saw(0.8f, 440)
                .Thick(0.15f)
                .Hold(0.25f)
                .Low(4500, 1400)
                .Room(0.25f)
                .And.Saw(0.8f, 660)
                .Thick(0.15f)
                .Hold(0.25f)
                .Low(4000, 1400)
                .Volume(0.6f)
                .And.Sine(0.4f, 180, 42)
                .Drive(3)
                .Volume(0.7f)
                .And.Noise(0.7f)
                .High(5000)
                .Room(0.3f)
                .Volume(0.35f)
    );

    public static readonly Clip LevelUp = new(
        "level up",
        m =>
        {
            (m.Tempo, m.Volume) = (150, 1.5f);
            // A bracketed group shares one step, so the bell's run of four and the pair after it
            // fill two of the bar's four steps, and the chord lands on the third together with the
            // pad.
            m.Bars(
                1,
                (Band.Bell, "[c5 e5 g5 c6] [e6 g6] c7+g6 -"),
                (Band.Marimba, "[c5 e5 g5 c6] [e6 g6] c7 -"),
                (Band.Pad, ". . c4+e4+g4? -")
            );
        }
    );

    public static readonly Clip Win = new(
        "win",
        m =>
        {
            (m.Tempo, m.Volume) = (132, 1.8f);
            m.Bars(
                2,
                (Band.Brass, "[g4+b4 g4+b4 g4+b4] c5+e5 - [. d5+f5] | e5+g5+c6 - - -"),
                (Band.Bass, "[g2 g2 g2] c3 - g2 | c2 - - -"),
                (Band.Snare, "[x x x] x! . [x? x] | x! . . ."),
                (Band.Kick, ". x . x | x . . ."),
                (Band.Crash, ". . . . | x . . .")
            );
        }
    );

    public static readonly Clip Lose = new(
        "lose",
        m =>
        {
            (m.Tempo, m.Volume) = (100, 1.8f);
            // The bass sinks by half steps, c3 b2 a#2 a2, under falling chords; bar two stops on
            // one held chord over e2 with a single kick.
            m.Bars(
                2,
                (Band.Brass, "[e4+g4 .] [d#4+f#4 .] [d4+f4 .] [. c4+eb4] | b3+d4+g#4 - - -"),
                (Band.Bass, "c3 b2 a#2 a2 | e2 - - -"),
                (Band.Kick, ". . . . | x . . .")
            );
        }
    );
}
