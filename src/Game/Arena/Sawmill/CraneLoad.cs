/*
 * Build takes a board from Timber and turns it into a load that swings from a point high above it,
 * with a rope from Line to either end.
 */
namespace Brivo.Arena;

/// <summary>A bundle of boards on the hook of a crane; it swings, and it is the way up.</summary>
internal static class CraneLoad
{
    private const float Rope = 11,
        Half = 4.4f;

    public static SceneObject Build(float x, float top)
    {
        var load = Timber.Build(0, -Rope, 2 * Half + 0.4f, 1);
        // Box and sprite take over the offset (0, -11.5) before the object itself moves up to the
        // hook. The swing then turns about the hook, not about the boards.
        load.Need<Box>().At = load.LocalPosition;
        load.Need<Sprite>().At = load.LocalPosition;
        load.Name = "Load";
        load.LocalPosition = new(x, top);
        load.Add(Line(-Half));
        load.Add(Line(Half));
        return new("Crane")
        {
            new Sprite("mill-crane") { At = new(x + 9.5f, top - 9.2f), Order = -160 },
            load.Moved(new PendulumSwing { DegreesPerStep = 0.07f }),
        };
    }

    private static Line Line(float end)
    {
        var rope = new Line
        {
            InWorld = false,
            Width = 0.16f,
            StartColour = new(224, 180, 120),
            EndColour = new(190, 140, 96),
            Order = -131,
        };
        rope.Points.AddRange([Vector2.Zero, new(end, -Rope)]);
        return rope;
    }
}
