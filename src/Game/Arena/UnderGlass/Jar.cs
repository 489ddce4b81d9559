namespace Brivo.Arena;

/// <summary>The jar with its lawn, and what hangs in it.</summary>
internal static class Jar
{
    private static readonly Vault Glass = new(Half: 18, Bottom: -11, Shoulder: 1, Rise: 9.8f);

    public static SceneObject Build(float lawn) =>
        new("Jar")
        {
            new Sprite("glass-garden") { Order = -10 },
            new Sprite("glass-dome") { Order = 40 },
            Glass.Build(),
            new SceneObject("Lawn", Layer.Ground, new(0, lawn), tag: Tags.Ground) { new Box(2 * Glass.Half, 5) { At = new(0, -2.5f) } },
        };

    public static SceneObject Pencil(Vector2 at) =>
        new("Pencil", Layer.Ground, at, tag: Tags.Ground)
        {
            new Polygon(new(-4.3f, 0.4f), new(3.2f, 0.4f), new(4.3f, 0), new(3.2f, -0.4f), new(-4.3f, -0.4f)),
            new Sprite("pencil"),
            Thread(new(-2.8f, 0.4f), 7.6f),
            Thread(new(2.2f, 0.4f), 6.4f),
        };

    /// <summary>An acorn on a thread, to be hit.</summary>
    public static SceneObject Acorn(Vector2 at) =>
        new("Acorn", Layer.Loose, at)
        {
            new Body { Mass = 0.6f, AngularDrag = 0.8f },
            new Capsule(1.7f, 2.2f),
            new Hinge { Anchor = new(0, 8.4f) },
            new Sprite("acorn") { Size = new(1.9f, 2.4f), Order = -4 },
            Thread(new(0, 1.1f), 7.4f),
        };

    private static Sprite Thread(Vector2 foot, float length) =>
        new("white")
        {
            At = foot + new Vector2(0, length / 2),
            Size = new(0.07f, length),
            Tint = new(150, 120, 130),
            Order = -5,
        };
}
