/*
 * Each method adds one note of one instrument to the mix it is given, layering sources with And.
 * They share one signature, so a drum can stand wherever a tuned instrument can. The drums ignore
 * pitch and seconds and have fixed lengths, while the others follow both.
 */
namespace Brivo.Duel;

/// <summary>The instruments of the game's music.</summary>
internal static class Band
{
    public static void Kick(Mix mix, float pitch, float seconds) =>
        mix.Sine(0.2f, 180, 50).Drive(2).Volume(0.55f).And.Noise(0.02f).High(2500).Volume(0.5f);

    public static void Snare(Mix mix, float pitch, float seconds) =>
        mix.Noise(0.17f).High(1400).Room(0.12f).Volume(0.5f).And.Triangle(0.09f, 240, 170).Volume(0.5f);

    public static void Hat(Mix mix, float pitch, float seconds) => mix.Noise(0.05f).High(6500).Volume(0.34f);

    public static void Bell(Mix mix, float pitch, float seconds) => mix.Noise(0.28f).High(5500).Volume(0.26f);

    public static void Tom(Mix mix, float pitch, float seconds) => mix.Sine(0.3f, 150, 75).Drive(1.5f).Room(0.15f).Volume(0.7f);

    /// <summary>
    /// A saw whose low-pass closes from 1600 to 400, over a plain sine at the same pitch that is
    /// held a little longer.
    /// </summary>
    public static void Bass(Mix mix, float pitch, float seconds) =>
        mix.Saw(seconds, pitch).Low(1600, 400).Volume(0.42f).Hold(0.5f * seconds).And.Sine(seconds, pitch).Volume(0.22f).Hold(0.6f * seconds);

    /// <summary>Carries the tune.</summary>
    public static void Lead(Mix mix, float pitch, float seconds) =>
        mix.Square(seconds + 0.08f, pitch).Thick().High(300).Low(5200).Vibrato(5.5f, 0.12f).Hold(0.6f * seconds).Room(0.2f).Echo(0.32f, 0.25f).Volume(0.55f);

    /// <summary>
    /// Short notes still get 0.35 s of string: 0.1 becomes 0.35, while 0.5 stays 0.5.
    /// </summary>
    public static void Pluck(Mix mix, float pitch, float seconds) => mix.String(Math.Max(0.35f, seconds), pitch).High(250).Room(0.15f).Volume(0.9f);

    /// <summary>Broad chords behind everything.</summary>
    public static void Pad(Mix mix, float pitch, float seconds) =>
        mix.Saw(seconds + 0.2f, pitch).Thick(0.18f).High(250).Low(2200).Rise(0.12f).Hold(0.8f * seconds).Room(0.3f).Volume(0.16f);

    /// <summary>
    /// Here the low-pass opens from 900 to 4000, the reverse of the bass. The saw outlasts the note
    /// by 0.05 s.
    /// </summary>
    public static void Brass(Mix mix, float pitch, float seconds) =>
        mix.Saw(seconds + 0.05f, pitch).Thick(0.1f).High(200).Low(900, 4000).Rise(0.03f).Hold(0.6f * seconds).Room(0.25f).Volume(0.4f);
}
