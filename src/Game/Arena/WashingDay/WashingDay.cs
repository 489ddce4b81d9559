namespace Brivo.Arena;

/// <summary>Over the roofs of a town. The washing lines between them throw up whoever lands on them, and the neighbours have had enough of the noise.</summary>
public sealed class WashingDay() : ArenaPlan(26, "Washing Day", "Ngày phơi đồ")
{
    private const float Left = 0,
        Right = 1.2f;

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-12, Left), new(12, Right), new(-19, Left), new(19, Right)];

    public override Sky Sky { get; } = new(new(0.2f, 0.4f, 0.85f), new(0.78f, 0.78f, 0.82f));

    public override SceneObject Build() =>
        new(Name)
        {
            Scenery.Distant("washing-sun", new(-13, 13), speed: 0.98f),
            Scenery.Ridge("washing-clouds", foot: 3, height: 7, speed: 0.96f, Color.White),
            Scenery.Ridge("washing-town", foot: -6, height: 11, speed: 0.9f, Color.White),
            Neighbours.Build(),
            Roofs.House("washing-house-left", -17, Left),
            Roofs.House("washing-house-right", 17, Right),
            WashingLine.Build("washing-sheets", new(0, -1.6f), width: 17.4f, throws: 15),
            WashingLine.Build("washing-shirts", new(0, 8), width: 10, throws: 13),
            Roofs.Chimney(-23.4f, Left),
            Roofs.Chimney(23.4f, Right),
            Roofs.Awning(-14.6f, 7.4f),
            Roofs.Awning(14.6f, 8.4f),
        };
}
