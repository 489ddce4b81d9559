namespace Brivo.Arena;

/// <summary>What stands around the hanging deck.</summary>
internal static class Dock
{
    /// <summary>It juts out, so that nobody is caught between its wall and the deck.</summary>
    public static SceneObject Quay(int side, float top)
    {
        var quay = new SceneObject("Quay", Layer.Ground, new(side * 18.6f, top), tag: Tags.Ground)
        {
            new Polygon(new(-5, 0), new(5, 0), new(5, -1.4f), new(2.6f, -2.6f), new(2.6f, -9), new(-5, -9)),
            new Sprite("harbour-quay") { At = new(0, -4.5f) },
        };
        quay.LocalScale = new(-side, 1);
        return quay;
    }

    public static SceneObject Container(string drawing, float x, float top) =>
        new("Container", Layer.Ground, new(x, top - 1.4f), tag: Tags.Ground) { new Box(4.4f, 2.8f), new Sprite(drawing) };

    /// <summary>The arm of a small crane: a way up.</summary>
    public static SceneObject Arm(float x, float top) =>
        Ground.Board(
            x,
            top,
            7,
            new Sprite("harbour-arm")
            {
                At = new(0, -4.6f),
                FlipX = x > 0,
                Order = -60,
            }
        );

    public static SceneObject Barrel(Vector2 at) =>
        new("Barrel", Layer.Loose, at)
        {
            new Body { Mass = 1.6f, AngularDrag = 0.2f },
            new Circle(0.95f) { Friction = 0.7f, Bounce = 0.2f },
            new Sprite("harbour-barrel") { Order = 1 },
        };
}
