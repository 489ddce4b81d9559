namespace Brivo.Arena;

/// <summary>A giant mushroom that throws whoever touches it up and back to the middle of the arena.</summary>
internal static class Mushroom
{
    public static SceneObject Build(float x, float top)
    {
        var cap = new SceneObject("Cap")
        {
            new Sprite("mushroom") { At = new(0, 1), Order = -1 },
        };
        return new("Mushroom", Layer.Ground, new(x, top - 2.2f), tag: Tags.Ground)
        {
            new Polygon(new(-3.1f, 0.4f), new(3.1f, 0.4f), new(2.4f, 1.4f), new(1, 2.1f), new(-1, 2.1f), new(-2.4f, 1.4f)),
            new Springy { Cap = cap },
            new Sprite("mushroom-stem") { At = new(0, -7.5f), Order = -2 },
            cap,
        };
    }
}
