namespace Brivo.Arena;

/// <summary>No ground stays where it is: two turtles with islands on their backs swim apart and back together over a storm, and balloons lift the deck between them.</summary>
public sealed class DriftingIslands() : ArenaPlan(1, "Drifting Islands", "Đảo trôi")
{
    private const float Middle = 2.6f;

    private static readonly GroundMaterial Gold = new("#ffe9a0", "#ff9f4a", "#74408e", "#35195a");

    public override IReadOnlyList<Vector2> Starts { get; } = [new(Middle - 3.6f, 4), new(Middle + 3.6f, 4), new(-16, 0), new(21.2f, 0)];

    public override Sky Sky { get; } = new(new(0.3f, 0.2f, 0.6f), new(0, 0.63f, 0.58f));

    public override bool IsForTwoDevices => true;

    public override SceneObject Build()
    {
        var (left, right) = (Turtle.Build(-15, 1), Turtle.Build(20.21f, -1));
        return new(Name)
        {
            Scenery.Haze(new(190, 255, 214, 150), foot: -6, height: 16, speed: 0.98f),
            Scenery.Ridge("isles-far", foot: 0, height: 7, speed: 0.93f, new(92, 112, 196)),
            Scenery.Ridge("cloud-towers", foot: -6, height: 5.6f, speed: 0.85f, new(158, 176, 240)),
            Scenery.Ridge("clouds", foot: -10, height: 6, speed: 0.65f, new(134, 148, 224)),
            StormSea.Build(-8),
            left,
            right,
            new SceneObject("Tide")
            {
                new SlidingPlatforms { Left = left, Right = right },
            },
            BalloonDeck.Build(Middle, 4),
            Ground.Island(Gold, -8.4f, 11.5f, 5.4f, 1.8f),
            Ground.Island(Gold, 13.6f, 12.5f, 5.4f, 1.8f),
            Scenery.Drift("isles-feather", size: 0.5f, angle: 12, speed: 4),
        };
    }
}
