namespace Brivo.Editor;

/// <summary>What the drawing board sounds like.</summary>
public static class EditorSounds
{
    public static readonly Clip PlaceBegins = new(
        "editor place",
        s => s.Triangle(0.05f, 420, 520).And.Noise(0.02f).High(2500).Volume(0.3f)
    );
    public static readonly Clip PlaceEnds = new(
        "editor placed",
        s => s.Triangle(0.08f, 330, 250).Drive(2).And.Noise(0.05f).Low(900).Volume(0.7f)
    );
    public static readonly Clip Select = new("editor select", s => s.Triangle(0.05f, 880).And.Triangle(0.07f, 1180).At(0.03f).Volume(0.7f));
    public static readonly Clip Nothing = new("editor nothing", s => s.Triangle(0.09f, 300, 230).Low(1400));
    public static readonly Clip Zoom = new("editor zoom", s => s.Sine(0.09f, 500, 760).And.Noise(0.04f).Band(2200).Volume(0.4f));
    public static readonly Clip Flip = new(
        "editor flip",
        s => s.Noise(0.14f).Band(900, 2600).Rise(0.04f).And.Sine(0.1f, 500, 820).At(0.03f).Volume(0.6f)
    );
    public static readonly Clip Erase = new("editor erase", s => s.Noise(0.16f).Band(2400, 700).And.Triangle(0.1f, 380, 190).Volume(0.5f));
    public static readonly Clip Test = new(
        "editor test",
        s => s.Triangle(0.07f, 523).And.Triangle(0.07f, 659).At(0.06f).And.Triangle(0.2f, 880).At(0.12f).Room(0.15f)
    );
    public static readonly Clip Saved = new(
        "editor saved",
        s => s.Metal(0.3f, 1568).Volume(0.6f).And.Metal(0.4f, 2093).At(0.08f).Room(0.15f)
    );
}
