/*
 * Describes one arena: a straight slope falling to the right, with two firs, a yeti near its upper
 * end and a snowy valley below. On turns an x into a point on the slope's surface, and the ground
 * polygon, the starts, the trees and the yeti all take their height from it. Changing Middle or
 * FallPerUnit therefore moves them together, but the slope's sprite and the valley have fixed
 * positions and must be adjusted by hand.
 */
using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A steep slope of snow. From its top a yeti rolls snowballs down, and they grow on their way.</summary>
public sealed class YetiSlope() : ArenaPlan(5, "Yeti Slope", "Dốc người tuyết")
{
    /// <summary>
    /// The surface drops 0.18 for each unit to the right: from 6.36 at x = -22 to -1.56 at x = 22.
    /// </summary>
    private const float HalfWidth = 22,
        FallPerUnit = 0.18f;

    /// <summary>
    /// Height of the surface at x = 0, from which On subtracts the fall.
    /// </summary>
    private const float Middle = 2.4f;

    /// <summary>
    /// Handed to the valley's zone in Build, together with the flakes.
    /// </summary>
    private static readonly HitSounds DeepSnow = new()
    {
        Hit =
        [
            new(
                "deep snow",
                s =>
                    s.Noise(0.35f)
                        .Low(1200, 300)
                        .Rise(0.02f)
                        .And.Sine(0.25f, 150, 60)
                        .Volume(0.7f)
                        .And.Noise(0.5f)
                        .At(0.08f)
                        .High(4000)
                        .Volume(0.2f)
            ),
        ],
    };

    /// <summary>
    /// Heights follow from On: -14.6 gives 5.028 and 15.4 gives -0.372. The x values are not in
    /// ascending order, so sorting them would change which index gets which place.
    /// </summary>
    public override IReadOnlyList<Vector2> Starts { get; } = [On(-14.6f), On(4), On(-3), On(15.4f)];

    public override Sky Sky { get; } = new(new(0.278f, 0.49f, 0.996f), new(0.784f, 0.784f, 0.824f));

    /// <summary>
    /// The yeti's feet go 2.3 units in from the upper edge, at x = -19.7 and a height of about
    /// 5.95. The polygon's lower corners are drawn in by 0.6 on both sides, which makes the ends
    /// lean inwards towards the bottom.
    /// </summary>
    public override SceneObject Build() =>
        new(Name)
        {
            Scenery.Haze(new(255, 255, 255, 190), foot: -8, height: 16, speed: 0.99f),
            Scenery.Distant("slope-sun", new(9, 9.5f), speed: 0.98f),
            Scenery.Ridge("slope-alps", foot: -9, height: 16, speed: 0.94f, Color.White),
            Scenery.Ridge("slope-woods", foot: -14, height: 14, speed: 0.82f, Color.White),
            new SceneObject("Slope", Layer.Ground, tag: Tags.Ground)
            {
                new Polygon(On(-HalfWidth), On(HalfWidth), new(HalfWidth - 0.6f, -9), new(-HalfWidth + 0.6f, -9)) { Friction = 0.5f },
                new Sprite("slope") { At = new(0, -1.25f) },
            },
            Fir(-8.4f),
            Fir(9.6f),
            Yeti.Build(On(-HalfWidth + 2.3f)),
            new SceneObject("Valley", at: new(0, -8.4f))
            {
                Sea.Waves("slope-drifts", new(3, 0.5f), height: 2.4f, speed: 0, order: -30),
                Sea.Waves("slope-drifts", new(9, 0), height: 2.4f, speed: 0, order: 50),
                Sea.Inside("white", top: -1.7f, order: 50, new(226, 236, 255)),
                Sea.Zone(
                    DeepSnow,
                    new Particles("slope-flake")
                    {
                        Speed = (5, 14),
                        Spread = 140,
                        Gravity = 1,
                        Life = (0.5f, 1.1f),
                        Size = (0.3f, 0.8f),
                        Order = 52,
                    }
                ),
            },
            Scenery.Drift("slope-flake", size: 0.4f, angle: -60, speed: 3),
        };

    /// <summary>The ground at a place.</summary>
    private static Vector2 On(float x) => new(x, Middle - FallPerUnit * x);

    /// <summary>A tree whose snowy boughs hold whoever lands on them.</summary>
    private static SceneObject Fir(float x) =>
        new("Fir", at: On(x))
        {
            new Sprite("slope-fir") { At = new(0, 7), Order = -50 },
            Ground.Board(0, 4.6f, 8.4f),
            Ground.Board(0, 9.4f, 5.6f),
        };
}
