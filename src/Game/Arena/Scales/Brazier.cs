/*
 * Build sets a bowl, a trigger box that burns and throws, and three plumes from Flames at one
 * place. The plumes are only for show; the harm comes from the box alone. The sparks are handed to
 * the KillZone and also added to the scene under an object of their own.
 */
using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A temple fire. It burns whom the scales have weighed down to it, and throws him up.</summary>
internal static class Brazier
{
    /// <summary>
    /// With this foot the burning box reaches from y -5.5 to -3.1. A pan lowered by one guest stops
    /// at -2.9, just above it, while one at its deepest, -5, is well inside. A change here or to
    /// the depths in Balance shifts that border.
    /// </summary>
    private const float Foot = -5.8f;

    private static readonly HitSounds Burns = new()
    {
        Hit =
        [
            new(
                "temple fire",
                s =>
                    s.Noise(0.6f)
                        .Band(700, 2600)
                        .Rise(0.02f)
                        .Drive(2)
                        .And.Sine(0.3f, 200, 80)
                        .Drive(3)
                        .And.Noise(0.4f)
                        .At(0.1f)
                        .High(3000)
                        .Volume(0.3f)
            ),
        ],
    };

    public static SceneObject Build(float x)
    {
        var sparks = new Particles("ember")
        {
            Speed = (5, 16),
            Gravity = 1,
            Life = (0.5f, 1.1f),
            Size = (0.3f, 0.7f),
            SortLayer = 10,
        };
        return new("Brazier", at: new(x, Foot))
        {
            new Sprite("scales-bowl") { At = new(0, 0.2f), Order = -20 },
            new SceneObject("Fire", Layer.Lava, new(0, 1.5f), tag: Tags.Hazard)
            {
                new Box(9, 2.4f) { IsTrigger = true },
                new KillZone
                {
                    ThrowDirection = new(0, 0.13f),
                    Harm = 0.12f,
                    HitSounds = Burns,
                    Spray = sparks,
                },
            },
            new SceneObject("Sparks") { sparks },
            Flames(-2.9f, 0.9f),
            Flames(0, 1.2f),
            Flames(2.9f, 0.9f),
        };
    }

    /// <summary>
    /// The turn of 90 degrees points the spray upwards. Size scales only the particles, so the
    /// middle plume, at 1.2, has bigger flames but not more of them.
    /// </summary>
    private static SceneObject Flames(float x, float size) =>
        new("Flames", at: new(x, 0.6f), turn: 90)
        {
            new Particles("scales-flame")
            {
                Rate = 16,
                Spread = 50,
                Speed = (2, 5),
                Life = (0.4f, 0.9f),
                Size = (0.9f * size, 1.9f * size),
                Shrink = 0.2f,
                Aligned = true,
                Order = 8,
            },
        };
}
