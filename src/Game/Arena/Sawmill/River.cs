/*
 * Build layers two moving strips of waves, a body of water and a zone that hurts with the Splash
 * sound, all placed relative to the given surface.
 */
using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>The mill race: it tears along whoever falls in, and throws him out bruised.</summary>
internal static class River
{
    private static readonly HitSounds Splash = new()
    {
        Hit =
        [
            new(
                "mill race",
                s =>
                    s.Noise(0.5f)
                        .Band(500, 2200)
                        .Rise(0.02f)
                        .And.Sine(0.25f, 150, 520)
                        .Volume(0.7f)
                        .And.Noise(0.7f)
                        .At(0.1f)
                        .Band(1200, 500)
                        .Volume(0.5f)
            ),
        ],
    };

    /// <summary>
    /// The far waves, at order -135, go behind what is drawn near 0, while the depth at 50 and the
    /// near waves at 51 cover it, so a fallen fighter appears to be in the water.
    /// </summary>
    public static SceneObject Build(float surface) =>
        new("River", at: new(0, surface))
        {
            Sea.Waves("mill-river-far", new(4, 0.5f), height: 1.6f, speed: 3, order: -135),
            Sea.Waves("mill-river", Vector2.Zero, height: 1.6f, speed: 5.5f, order: 51),
            Sea.Inside("mill-river-depth", top: -0.3f, order: 50),
            Sea.Zone(Splash, Sea.Drops()),
        };
}
