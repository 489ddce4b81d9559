namespace Brivo.Arena;

/// <summary>The middle of the hive: a broad comb to fight on, with the nest and its bees under it.</summary>
internal static class Nest
{
    public static SceneObject Build(float top) =>
        new("Nest", Layer.Ground, new(0, top), tag: Tags.Ground)
        {
            new Polygon(new(-5.5f, 0), new(5.5f, 0), new(6.5f, -1.1f), new(5.4f, -2.3f), new(-5.4f, -2.3f), new(-6.5f, -1.1f))
            {
                Friction = 0.8f,
            },
            new Sprite("hive-core") { At = new(0, -1.45f) },
            new Sprite("hive-nest") { At = new(0, -5.4f), Order = -140 },
            new SceneObject("Bees", at: new(0, -5))
            {
                Swarm(3.4f, 80, order: -139),
                Swarm(4.6f, 55, order: -141),
                Swarm(5.8f, 42, order: -139),
            },
        };

    private static Particles Swarm(float radius, float speed, int order) =>
        new("hive-bee")
        {
            Attached = true,
            Aligned = true,
            Radius = radius,
            Orbit = speed,
            Rate = 1.2f,
            Burst = 3,
            Life = (5, 9),
            Speed = (0.05f, 0.2f),
            Size = (0.4f, 0.6f),
            Order = order,
            Colours = new((0, Color.Transparent), (0.1f, Color.White), (0.9f, Color.White), (1, Color.Transparent)),
        };
}
