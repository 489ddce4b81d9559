namespace Brivo.Arena;

/// <summary>What one stands on high over the street.</summary>
internal static class Roofs
{
    public static SceneObject House(string drawing, float x, float top) =>
        new("House", Layer.Ground, new(x, top), tag: Tags.Ground)
        {
            new Polygon(
                new(-8, 0),
                new(8, 0),
                new(8, -1.2f),
                new(7.4f, -1.4f),
                new(7.4f, -16),
                new(-7.4f, -16),
                new(-7.4f, -1.4f),
                new(-8, -1.2f)
            ),
            new Sprite(drawing)
            {
                At = new(0, -6.9f),
                Tiled = true,
                Beyond = (0, 30),
            },
        };

    public static SceneObject Chimney(float x, float foot) =>
        new("Chimney", at: new(x, foot))
        {
            new Sprite("washing-chimney") { At = new(0, 1.75f), Order = -50 },
            new SceneObject("Smoke", at: new(0, 3.6f), turn: 80)
            {
                new Particles("puff")
                {
                    Rate = 1.6f,
                    Spread = 20,
                    Speed = (0.8f, 1.6f),
                    Life = (2, 3.5f),
                    Size = (0.6f, 1.1f),
                    Shrink = 2,
                    Order = -3,
                    Tint = new(255, 255, 255, 90),
                },
            },
        };

    public static SceneObject Awning(float x, float top) =>
        Ground.Board(x, top, 6.4f, new Sprite("washing-awning") { At = new(0, -3.65f), Order = -40 });
}
