/*
 * Builds the instruments from layers on a Mix: a method adds its sound to the mix it is given and
 * keeps no state. The methods share one signature so that pieces can hand them to Mix.Bars by
 * name, each paired with a line of notes. Drums ignore pitch and seconds because their tone and
 * length are fixed, while instruments such as Bass and Lead stretch with seconds. And begins a
 * further layer with settings of its own.
 */
namespace Brivo.Sound;

/// <summary>The instruments of the game's music.</summary>
internal static class Band
{
    public static void Kick(Mix m, float pitch, float seconds) =>
        m.Sine(0.3f, 165, 46).Drive(2).Volume(0.75f).And.Noise(0.012f).High(2500).Volume(0.3f);

    public static void Snare(Mix m, float pitch, float seconds) =>
        m.Noise(0.2f).Band(2300, 1600, 0.6f).Room(0.15f).Volume(0.75f).And.Triangle(0.13f, 260, 170).Volume(0.45f);

    public static void Clap(Mix m, float pitch, float seconds)
    {
        // Three bursts make one clap. They start at 0, 0.011 and 0.022 seconds; the first two last
        // 0.02 and the third 0.16, so they overlap slightly and end at about 0.18, room aside.
        for (var hand = 0; hand < 3; hand++)
            m.Noise(hand == 2 ? 0.16f : 0.02f).At(hand * 0.011f).Band(1500, 1100, 1.2f).Room(0.2f).Pan(0.15f).Volume(0.45f);
    }

    public static void HiHat(Mix m, float pitch, float seconds) => m.Noise(0.045f).High(8500).Pan(0.3f).Volume(0.4f);

    public static void OpenHiHat(Mix m, float pitch, float seconds) => m.Noise(0.2f).High(7500).Pan(0.3f).Volume(0.25f);

    public static void Ride(Mix m, float pitch, float seconds) => m.Noise(0.28f).High(5500).Pan(0.3f).Volume(0.26f);

    public static void Crash(Mix m, float pitch, float seconds) =>
        m.Noise(1.8f).High(4500).Room(0.2f).Pan(-0.2f).Volume(0.4f).And.Metal(1.2f, 520).High(2500).Volume(0.15f);

    public static void Shaker(Mix m, float pitch, float seconds) =>
        m.Noise(0.07f).Rise(0.025f).Band(7000, null, 1).Pan(-0.35f).Volume(0.45f);

    public static void Tom(Mix m, float pitch, float seconds) => m.Sine(0.3f, 150, 75).Drive(1.5f).Room(0.15f).Volume(0.7f);

    public static void Bass(Mix m, float pitch, float seconds) =>
        m.Saw(seconds, pitch)
            .Hold(0.6f * seconds)
            .Low(2000, 480, 1.1f)
            .Volume(0.42f)
            .And.Sine(seconds, pitch)
            .Hold(0.7f * seconds)
            .Volume(0.1f);

    /// <summary>Round and quiet, for calm pieces.</summary>
    public static void SoftBass(Mix m, float pitch, float seconds) =>
        m.Triangle(seconds + 0.05f, pitch).Hold(0.5f * seconds).Low(900).Volume(0.5f);

    /// <summary>
    /// The saw carries the note and a square an octave below fills it out: a pitch of 440 gives
    /// 220. The echo is three quarters of m.Beat, so it keeps step with the tempo.
    /// </summary>
    public static void Lead(Mix m, float pitch, float seconds) =>
        m.Saw(seconds + 0.08f, pitch)
            .Thick(0.13f)
            .Hold(0.75f * seconds)
            .Vibrato(5.5f, 0.12f)
            .Low(5200, 2200)
            .Room(0.15f)
            .Echo(0.75f * m.Beat, 0.28f)
            .Volume(0.62f)
            .And.Square(seconds + 0.05f, pitch / 2)
            .Hold(0.6f * seconds)
            .Low(1800)
            .Volume(0.25f);

    public static void Brass(Mix m, float pitch, float seconds) =>
        m.Saw(seconds + 0.15f, pitch).Thick(0.1f).Rise(0.02f).Hold(0.8f * seconds).Low(1400, 3200).Room(0.2f).Volume(0.5f);

    public static void Arp(Mix m, float pitch, float seconds) =>
        m.Square(0.28f, pitch).Low(3800, 600, 1.2f).Pan(-0.3f).Echo(0.75f * m.Beat, 0.35f).Volume(0.3f);

    /// <summary>
    /// Notes shorter than 0.35 seconds are stretched to that, so a 0.1 second note can still ring;
    /// one of 0.5 seconds keeps its length.
    /// </summary>
    public static void Pluck(Mix m, float pitch, float seconds) =>
        m.String(Math.Max(0.35f, seconds), pitch).High(250).Room(0.15f).Volume(0.8f);

    public static void Marimba(Mix m, float pitch, float seconds) =>
        m.Sine(0.6f, pitch).Room(0.15f).Volume(0.8f).And.Sine(0.12f, pitch * 3.93f).Volume(0.4f).And.Noise(0.01f).High(2000).Volume(0.15f);

    /// <summary>
    /// The length is 1.1 seconds whatever the notes ask for, so a written hold does not lengthen
    /// it.
    /// </summary>
    public static void Bell(Mix m, float pitch, float seconds) => m.Sine(1.1f, pitch).Ring(3.5f, 0.22f).Room(0.25f).Pan(0.25f).Volume(0.4f);

    /// <summary>
    /// The breath noise is filtered around the octave above, 880 for a pitch of 440, and ends 0.12
    /// seconds before the tone.
    /// </summary>
    public static void Flute(Mix m, float pitch, float seconds) =>
        m.Triangle(seconds + 0.12f, pitch)
            .Rise(0.05f)
            .Hold(0.75f * seconds)
            .Vibrato(5, 0.15f)
            .Room(0.3f)
            .Echo(1.5f * m.Beat, 0.2f)
            .Volume(0.6f)
            .And.Noise(seconds)
            .Rise(0.03f)
            .Band(pitch * 2, null, 6)
            .Volume(0.1f);

    public static void Organ(Mix m, float pitch, float seconds) =>
        m.Square(seconds + 0.06f, pitch)
            .Thick(0.08f)
            .Rise(0.02f)
            .Hold(0.85f * seconds)
            .Low(2600)
            .Vibrato(6, 0.12f)
            .Room(0.2f)
            .Volume(0.35f)
            .And.Sine(seconds + 0.06f, pitch * 2)
            .Hold(0.85f * seconds)
            .Tremble(6, 0.3f)
            .Volume(0.25f);

    /// <summary>Broad chords behind everything.</summary>
    public static void Pad(Mix m, float pitch, float seconds)
    {
        m.Saw(seconds + 0.4f, pitch).Thick(0.16f).Rise(0.18f).Hold(0.8f * seconds).Low(1900).High(250).Room(0.3f).Pan(-0.6f).Volume(0.1f);
        // The same note 0.3 percent sharper, 441.32 for 440, on the opposite side; the small
        // difference is what makes the chord wide. Both layers outlast the note by 0.4 seconds, so
        // neighbouring chords blend.
        m.Saw(seconds + 0.4f, pitch * 1.003f)
            .Thick(0.12f)
            .Rise(0.22f)
            .Hold(0.8f * seconds)
            .Low(2200)
            .High(250)
            .Room(0.3f)
            .Pan(0.6f)
            .Volume(0.1f);
    }
}
