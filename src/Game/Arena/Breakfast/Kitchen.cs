using Brivo.Weapons;

namespace Brivo.Arena;

/// <summary>What is on the table, and over it.</summary>
internal static class Kitchen
{
    public static SceneObject Table() =>
        new("Table", Layer.Ground, tag: Tags.Ground)
        {
            new Polygon(new(-23, 0), new(23, 0), new(23, -1.2f), new(21, -2), new(-21, -2), new(-23, -1.2f)),
            new Sprite("kitchen-table") { At = new(0, -3.9f) },
        };

    public static SceneObject Shelf(float x, float top) => Ground.Board(x, top, 9, new Sprite("kitchen-shelf") { Order = -30 });

    /// <summary>Whoever gets it first is larger from then on.</summary>
    public static SceneObject Muffin(Vector2 at) =>
        new("Muffin", at: at)
        {
            new Body { Kind = BodyKind.Kinematic },
            new Circle(0.7f) { IsTrigger = true },
            new Sprite("kitchen-muffin") { Order = 2 },
            new GrowthPickUp(),
        };

    /// <summary>Beside the table, for whoever leaves it.</summary>
    public static SceneObject Chair(int side) =>
        new("Chair", Layer.Ground, new(side * 26.9f, -4), tag: Tags.Ground)
        {
            new Box(7.2f, 1.2f) { At = new(0, -0.6f) },
            new Box(1, 5.6f) { At = new(side * 3.1f, 2.8f) },
            new Sprite("kitchen-chair") { FlipX = side < 0 },
        };

    /// <summary>A pile of pancakes, a step lower on the inner side.</summary>
    public static SceneObject Pancakes(float x) =>
        new("Pancakes", Layer.Ground, new(x, 0), tag: Tags.Ground)
        {
            new Polygon(
                new(-3.6f, 0),
                new(-3.7f, 1.8f),
                new(-2.8f, 2),
                new(-2.6f, 4),
                new(2.6f, 4),
                new(3, 2),
                new(3.7f, 1.8f),
                new(3.6f, 0)
            ),
            new Sprite("kitchen-pancakes") { At = new(0, 2.35f) },
        };

    /// <summary>Keeps most people on the table.</summary>
    public static SceneObject Cereal(string drawing, float x) =>
        new("Cereal", Layer.Ground, new(x, 2.8f), tag: Tags.Ground) { new Box(2.8f, 5.6f), new Sprite(drawing) };

    public static SceneObject Jelly(float x)
    {
        var jelly = new SceneObject("Body")
        {
            new Sprite("kitchen-jelly") { At = new(0, 1.35f), Order = 1 },
        };
        return new("Jelly", Layer.Ground, new(x, 0), tag: Tags.Ground)
        {
            new Polygon(new(-2.5f, 0), new(-1.9f, 2), new(-1.4f, 2.4f), new(1.4f, 2.4f), new(1.9f, 2), new(2.5f, 0)),
            new Springy { Cap = jelly, Throw = new(0, 14) },
            jelly,
        };
    }
}
