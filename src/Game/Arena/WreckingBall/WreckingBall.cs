namespace Brivo.Arena;

/// <summary>In a house that is being pulled down. The ball swings through it again and again, and each time there is less to stand on.</summary>
public sealed class WreckingBall() : ArenaPlan(36, "Wrecking Ball", "Bóng phá dỡ")
{
    private const float First = 6.6f,
        Second = 13.2f;

    /// <summary>From the middle to the pieces of a floor.</summary>
    private static readonly float[] Places = [8.2f, 11.4f, 14.6f, 17.8f];

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-8, 0), new(8, 0), new(-18.3f, First), new(18.3f, First)];

    public override Sky Sky { get; } = new(new(0, 0.4f, 0), new(0.8f, 0.8f, 0.8f));

    public override Limits Limits { get; } = new() { Ceiling = 65 };

    public override SceneObject Build() =>
        new(Name)
        {
            Scenery.Night(new(70, 118, 150), foot: -14, height: 18),
            Scenery.Haze(new(255, 226, 170, 170), foot: -8, height: 18, speed: 0.98f),
            Scenery.Ridge("wreck-town", foot: -5, height: 12, speed: 0.9f, Color.White),
            Ruin.Wall(-1),
            Ruin.Wall(1),
            Ruin.Street(),
            Places.SelectMany(x =>
                (SceneObject[])
                    [Brickwork.Build(-x, First), Brickwork.Build(x, First), Brickwork.Build(-x, Second), Brickwork.Build(x, Second)]
            ),
            SwingingBall.Build(new(0, 25), length: 19.6f),
        };
}
