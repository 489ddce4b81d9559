/*
 * Build sets a ring of paddles from Paddle around a solid disc and turns them as one object, so
 * wheel and paddles keep their places to each other.
 */
namespace Brivo.Arena;

/// <summary>The wheel that drives the mill; its paddles lift whoever steps on them.</summary>
internal static class WaterWheel
{
    private const int Paddles = 8;

    public static SceneObject Build(Vector2 hub) =>
        new SceneObject("Water wheel", Layer.Ground, hub, tag: Tags.Ground)
        {
            new Circle(4.4f),
            new Sprite("mill-wheel"),
            Enumerable.Range(0, Paddles).Select(Paddle),
        }.Moved(new DelayedTurn { DegreesPerStep = 0.3f });

    private static Box Paddle(int number)
    {
        var turn = number * 360f / Paddles;
        var (sin, cos) = MathF.SinCos(MathHelper.ToRadians(turn));
        // A paddle spans 4.2 to 6.4 from the hub and so overlaps the disc of 4.4. Number 2 sits at
        // (0, 5.3), turned 90 degrees.
        return new(2.2f, 0.44f) { At = 5.3f * new Vector2(cos, sin), Angle = turn };
    }
}
