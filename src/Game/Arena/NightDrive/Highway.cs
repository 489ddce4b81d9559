using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>The road that races along below. Whoever touches it is flung back onto the next roof.</summary>
internal static class Highway
{
    private static readonly HitSounds Asphalt = new()
    {
        Hit =
        [
            new(
                "asphalt burns",
                s => s.Noise(0.45f).Band(1500, 500).Drive(3).Tremble(31).And.Saw(0.4f, 720, 380).Thick().Low(2600).Volume(0.5f)
            ),
        ],
    };

    public static SceneObject Build(float surface) =>
        new("Highway", at: new(0, surface))
        {
            Sea.Waves("drive-rail", new(0, 0.95f), height: 1.3f, speed: 38, order: -205),
            Sea.Waves("drive-road", new(0, -0.9f), height: 4, speed: 38, order: -200),
            Sea.Inside("white", top: -3.8f, order: -199, new(27, 15, 54)),
            Sea.Zone(
                Asphalt,
                new Particles("ray")
                {
                    Aligned = true,
                    Speed = (10, 30),
                    Spread = 80,
                    Size = (0.5f, 1.3f),
                    Gravity = 1.4f,
                    Tint = new(255, 190, 90),
                    SortLayer = 10,
                },
                harm: 0.09f
            ),
        };
}
