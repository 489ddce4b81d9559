using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>How weapons sound when they hit, by what they are made of.</summary>
public static class Materials
{
    public static readonly HitSounds Steel = new()
    {
        Clash =
        [
            new(
                "steel clash high",
                s => s.Metal(0.7f, 1900).Room(0.2f).And.Metal(0.5f, 2750).Volume(0.6f).And.Noise(0.03f).High(3000).Volume(0.7f)
            ),
            new(
                "steel clash",
                s => s.Metal(0.8f, 1350).Room(0.2f).And.Metal(0.5f, 2200).Volume(0.5f).And.Noise(0.04f).High(2500).Volume(0.7f)
            ),
            new("steel scrape", s => s.Noise(0.22f).Band(2600, 4800, 6).And.Metal(0.6f, 1600).Volume(0.7f).Room(0.2f)),
        ],
        Hit =
        [
            new("cut", s => s.Noise(0.14f).Band(2800, 700).And.Sine(0.14f, 170, 60).Drive(2).Volume(0.8f)),
            new("deep cut", s => s.Noise(0.18f).Band(2000, 500).And.Sine(0.2f, 130, 45).Drive(3)),
        ],
    };

    public static readonly HitSounds Wood = new()
    {
        Clash =
        [
            new("wood knock", s => s.Triangle(0.12f, 420, 300).Drive(2).And.Noise(0.04f).Band(1500).Volume(0.7f).And.Sine(0.15f, 210, 150)),
            new("wood crack", s => s.Noise(0.06f).Band(2200, 900).And.Triangle(0.14f, 330, 220).Drive(3)),
        ],
        Hit = [new("wood thump", s => s.Sine(0.2f, 190, 55).Drive(3).And.Noise(0.06f).Low(1400).Volume(0.7f))],
    };

    public static readonly HitSounds Heavy = new()
    {
        Clash =
        [
            new("anvil", s => s.Metal(0.9f, 640).Drive(2).Room(0.25f).And.Sine(0.2f, 120, 60).Volume(0.8f)),
            new("iron clank", s => s.Metal(0.6f, 880).Drive(2).Room(0.2f).And.Noise(0.05f).Low(2500).Volume(0.8f)),
        ],
        Hit =
        [
            new("heavy blow", s => s.Sine(0.3f, 150, 38).Drive(4).And.Noise(0.1f).Low(1200, 300).And.Noise(0.03f).High(2000).Volume(0.3f)),
            new("crunch", s => s.Sine(0.25f, 180, 42).Drive(4).And.Noise(0.16f).Band(900, 300).Drive(3).Volume(0.7f)),
        ],
    };

    public static readonly HitSounds Soft = new()
    {
        Clash = [new("pat", s => s.Sine(0.12f, 240, 110).Drive(2).And.Noise(0.04f).Low(1800).Volume(0.5f))],
        Hit =
        [
            new("punch", s => s.Sine(0.17f, 220, 60).Drive(3).And.Noise(0.05f).Band(1700, 700).Volume(0.9f)),
            new("slap", s => s.Noise(0.08f).Band(2400, 1100).And.Sine(0.14f, 200, 80).Drive(2)),
        ],
    };
}
