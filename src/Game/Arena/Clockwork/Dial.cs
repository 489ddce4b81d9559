namespace Brivo.Arena;

/// <summary>The face of the clock. One can stand on its long hand, and its pendulum sweeps the large wheel.</summary>
internal static class Dial
{
    private const float HandLength = 6.1f;

    public static SceneObject Build(Vector2 middle) =>
        new("Dial", at: middle)
        {
            new SceneObject("Face") { new Sprite("clock-face") { Order = -250 } },
            new SceneObject("Short hand", turn: 130) { new Sprite("hand-short") { Order = -249 } },
            Pendulum(),
            new SceneObject("Long hand", Layer.Ground, turn: 180, tag: Tags.Ground)
            {
                new Polygon(
                    new(-1, 0.24f),
                    new(-1, -0.24f),
                    new(HandLength - 1.5f, -0.4f),
                    new(HandLength, 0),
                    new(HandLength - 1.5f, 0.4f)
                ),
                new Sprite("hand-long"),
            }.Moved(new SlowTurn()),
        };

    private static SceneObject Pendulum()
    {
        var bob = new Circle(1.24f) { At = new(0, -7.4f) };
        var pendulum = new SceneObject("Pendulum", Layer.Ground, tag: Tags.Wall)
        {
            bob,
            new Sprite("pendulum") { Order = -1 },
            new PendulumSwing { DegreesPerStep = 0.5f },
            new Ticking(),
        }.Moved();
        // It knocks people about, and drags nobody along.
        (bob.Friction, bob.Bounce) = (0, 0.8f);
        return pendulum;
    }
}
