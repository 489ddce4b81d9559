/*
 * Describes the scales arena: Build puts the moving Balance between a fixed plinth in the middle
 * and a fire under each pan, with clouds below that catch whoever falls. The backdrop layers are
 * given falling speeds, from 0.99 for the haze to 0.8 for the nearest clouds, for a sense of
 * depth.
 */
using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>Golden scales over a temple fire: the pan with more fighters on it sinks into the flames.</summary>
public sealed class Scales() : ArenaPlan(24, "Scales", "Cán cân")
{
    private const float Clouds = -7.4f;

    private static readonly Color Cloud = new(226, 232, 255);

    private static readonly HitSounds Wind = new()
    {
        Hit = [new("wind throws back", s => s.Noise(0.8f).Band(400, 2400).Rise(0.15f).And.Sine(0.6f, 300, 800).Rise(0.2f).Volume(0.3f))],
    };

    /// <summary>
    /// The pans cover x 5 to 23 on either side, so each has two of the places, and filling all four
    /// leaves the scales level.
    /// </summary>
    public override IReadOnlyList<Vector2> Starts { get; } = [new(-11.5f, 0), new(11.5f, 0), new(-16.5f, 0), new(16.5f, 0)];

    public override Sky Sky { get; } = new(new(0.235f, 0.235f, 0.98f), new(0.784f, 0.784f, 0.824f));

    public override SceneObject Build() =>
        new(Name)
        {
            Scenery.Haze(new(255, 244, 214, 190), foot: -6, height: 16, speed: 0.99f),
            Scenery.Distant("scales-rays", new(0, 9.4f), speed: 0.98f),
            Scenery.Ridge("clouds", foot: -3.5f, height: 6, speed: 0.95f, new(206, 214, 250)),
            Scenery.Ridge("scales-temples", foot: -5.4f, height: 8, speed: 0.9f, Color.White),
            Scenery.Ridge("clouds", foot: -8, height: 6, speed: 0.8f, new(216, 224, 252)),
            Balance.Build(),
            new SceneObject("Plinth", Layer.Ground, tag: Tags.Ground)
            {
                new Polygon(new(-4.6f, 0), new(4.6f, 0), new(4.6f, -0.9f), new(2.4f, -9), new(-2.4f, -9), new(-4.6f, -0.9f)),
                new Sprite("scales-plinth") { At = new(0, -4.9f), Size = new(9.4f, 10) },
            },
            Brazier.Build(-14),
            Brazier.Build(14),
            new SceneObject("Sea of clouds", at: new(0, Clouds)) { Sea.Clouds(Cloud, middle: -1.6f), Sea.Zone(Wind, Sea.Puffs()) },
            Scenery.Drift("isles-feather", size: 0.5f, angle: -150, speed: 2),
        };
}
