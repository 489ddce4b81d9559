namespace Brivo.Arena;

/// <summary>A tower with a dome, from which a telescope follows the sky. Its gallery is solid.</summary>
internal static class Observatory
{
    private const float Width = 15;

    public static SceneObject Build(float gallery) =>
        new("Observatory", at: new(0, gallery))
        {
            new Sprite("observatory") { At = new(0, -0.5f), Order = -170 },
            new SceneObject("Telescope", at: new(0.45f, 3.2f))
            {
                new Sprite("telescope") { Order = -169 },
                new Sway { Degrees = 14, Seconds = 23 },
            },
            new SceneObject("Lamp", at: new(0, 6.6f))
            {
                new Sprite("observatory-lamp") { Order = -168 },
                new Blink(),
            },
            new SceneObject("Gallery", Layer.Ground, tag: Tags.Ground)
            {
                new Polygon(new(-Width / 2, 0), new(Width / 2, 0), new(Width / 2 - 0.4f, -0.7f), new(0.4f - Width / 2, -0.7f)),
                new Sprite("observatory-deck") { At = new(0, -0.4f) },
            },
        };
}
