namespace Brivo.Arena;

/// <summary>A giant flower under the hive that throws back up whoever falls on it.</summary>
internal static class Daisy
{
    private const float Width = 16.4f;

    /// <param name="throws">See <see cref="Springy.Throw"/>.</param>
    public static SceneObject Build(float x, float top, float size, Vector2 throws)
    {
        var head = new SceneObject("Head")
        {
            new Sprite("hive-flower")
            {
                At = new(0, -0.4f),
                Size = new Vector2(Width, 3.7f) * size,
                Order = -1,
            },
        };
        return new("Daisy", Layer.Ground, new(x, top), tag: Tags.Ground)
        {
            new Polygon(
                new(-Width * 0.44f * size, -0.4f),
                new(-Width * 0.2f * size, 0),
                new(Width * 0.2f * size, 0),
                new(Width * 0.44f * size, -0.4f),
                new(0, -1.2f)
            ),
            new Springy { Cap = head, Throw = throws },
            new Sprite("hive-stem") { At = new(0.2f, -9.5f), Order = -2 },
            head,
        };
    }
}
