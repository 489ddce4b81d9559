namespace Brivo.Arena;

/// <summary>Inside a pinball table that plays by itself: flippers, bumpers and plungers throw everybody about, and a steel ball is on its way.</summary>
public sealed class Pinball() : ArenaPlan(31, "Pinball", "Bắn bi")
{
    public override IReadOnlyList<Vector2> Starts { get; } = [new(-12, 0), new(12, 0), new(-14, 7.6f), new(14, 7.6f)];

    public override Sky Sky { get; } = new(new(0.298f, 0.063f, 0.275f), new(1, 0.314f, 0.392f));

    public override bool IsForTwoDevices => true;

    public override float WordsHeight => -110;

    public override bool HasScoreboard => true;

    public override SceneObject Build()
    {
        var points = PinballScore.Build(new(0, 8.6f));
        var score = points.Need<PinballScore>();
        var (left, right, middle) = (Target("spinner", new(-14, 7.2f)), Target("spinner", new(14, 7.2f)), Target("fader", new(0, 4.6f)));
        middle.LocalScale = new(0.77f);
        middle.Add(new OneWay());
        return new(Name)
        {
            Scenery.Ridge("arcade", foot: -20.2f, height: 17, speed: 0.8f, Color.White),
            PinballTable.Build(),
            points,
            Flipper.Build(-1, score),
            Flipper.Build(1, score),
            Bumper.Build(new(0, 18), score),
            Bumper.Build(new(-6.8f, 13.4f), score),
            Bumper.Build(new(6.8f, 13.4f), score),
            Rail(-14.8f, 15.4f),
            Rail(14.8f, 15.4f),
            Plunger.Build(-21.75f),
            Plunger.Build(21.75f),
            left,
            right,
            middle,
            new SceneObject("Targets")
            {
                new TrapPlatforms
                {
                    Left = left,
                    Right = right,
                    Middle = middle,
                },
            },
            SteelBall.Build(new(3, 23)),
        };
    }

    private static SceneObject Target(string drawing, Vector2 at) =>
        new SceneObject("Target", Layer.Ground, at, tag: Tags.Ground) { new Box(6.4f, 0.8f), new Sprite(drawing) }.Moved();

    /// <summary>Tilts to both sides.</summary>
    private static SceneObject Rail(float x, float y) =>
        new SceneObject("Rail", Layer.Ground, new(x, y), tag: Tags.Ground) { new Capsule(5.4f, 0.5f), new Sprite("pinball-rail") }.Moved(
            new PendulumSwing { DegreesPerStep = 0.25f }
        );
}
