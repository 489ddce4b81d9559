namespace Brivo.Arena;

/// <summary>A wooden deck that two balloons lift and lower.</summary>
internal static class BalloonDeck
{
    /// <param name="top">Where its ground begins.</param>
    public static SceneObject Build(float x, float top)
    {
        var deck = new SceneObject("Deck", Layer.Ground, new(0, -7), tag: Tags.Ground)
        {
            new Box(10.8f, 0.5f) { At = new(0, 0.58f) },
            new Polygon(new(-4.9f, 0.4f), new(-4.2f, -0.8f), new(4.2f, -0.8f), new(4.9f, 0.4f)),
            new Sprite("isles-deck"),
            Balloon(-4.6f, 7),
            Balloon(4.6f, -6),
        }.Moved(new Lift());
        return new("Lift", at: new(x, top + 7 - 0.83f)) { deck };
    }

    private static SceneObject Balloon(float x, float lean) =>
        new("Balloon", at: new(x, 0.8f), turn: lean)
        {
            new Sprite("isles-balloon") { Order = -90 },
            new Sway { Degrees = 2.5f, Seconds = 6 },
        };
}
