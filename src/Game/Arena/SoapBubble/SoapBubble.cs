namespace Brivo.Arena;

/// <summary>Inside a soap bubble over a garden. Its skin throws back whoever touches it, and a hummingbird is curious what is in it.</summary>
public sealed class SoapBubble() : ArenaPlan(22, "Soap Bubble", "Bong bóng")
{
    public override IReadOnlyList<Vector2> Starts { get; } = [new(-3.4f, 0), new(3.4f, 0), new(-12.4f, 5), new(12.4f, 5)];

    public override Sky Sky { get; } = new(new(0.235f, 0.235f, 0.98f), new(0.784f, 0.784f, 0.824f));

    public override bool Closed => true;

    public override SceneObject Build() =>
        new(Name)
        {
            Scenery.Haze(new(255, 236, 190, 190), foot: -8, height: 20, speed: 0.99f),
            Scenery.Distant("garden-sun", new(13, 12), speed: 0.98f),
            Scenery.Ridge("garden-far", foot: -16, height: 18, speed: 0.93f, Color.White),
            Scenery.Ridge("garden-near", foot: -18, height: 20, speed: 0.75f, Color.White),
            Scenery.Drift("small-bubble", size: 2.4f, angle: 62, speed: 1.6f),
            BubbleSkin.Build(),
            Leaf("bubble-leaf", 0, 0, 11),
            Leaf("bubble-petal", -12.4f, 5, 6),
            Leaf("bubble-petal", 12.4f, 5, 6),
            Leaf("bubble-petal", 0, 10.4f, 6),
            Hummingbird.Build(),
        };

    private static SceneObject Leaf(string drawing, float x, float top, float width) =>
        Ground.Board(x, top, width, new(drawing) { At = new(0, -0.4f) });
}
