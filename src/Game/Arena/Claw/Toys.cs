namespace Brivo.Arena;

/// <summary>What there is to win.</summary>
internal static class Toys
{
    /// <summary>It sits on the floor, and its head is a step.</summary>
    public static SceneObject Bear(float x) =>
        new("Bear", Layer.Ground, new(x, 0), tag: Tags.Ground)
        {
            new Polygon(new(-2, 4.2f), new(2, 4.2f), new(2.8f, 3), new(2.6f, 1), new(3, 0), new(-3, 0), new(-2.6f, 1), new(-2.8f, 3)),
            new Sprite("claw-bear") { At = new(0, 2.3f), Order = -1 },
        };

    public static SceneObject Shelf(float x, float top) =>
        Ground.Board(x, top, 7.4f, new Sprite("claw-shelf") { At = new(0, -0.5f), Order = -10 });

    public static SceneObject Duck(Vector2 at, Claw claw) => Loose("claw-duck", at, claw, new Capsule(2.6f, 2.2f));

    public static SceneObject Ball(Vector2 at, Claw claw) => Loose("claw-ball", at, claw, new Circle(1));

    private static SceneObject Loose(string drawing, Vector2 at, Claw claw, Collider shape)
    {
        (shape.Bounce, shape.Friction) = (0.6f, 0.6f);
        return new("Toy", Layer.Loose, at)
        {
            new Body { Mass = 0.7f, AngularDrag = 1 },
            shape,
            new Sprite(drawing) { Order = 1 },
            new Toy { Claw = claw },
        };
    }
}
