namespace Brivo.Arena;

/// <summary>Where a new player starts: ledges to fight down from, and beyond each edge a mushroom that throws back who falls on it.</summary>
public sealed class Meadow() : ArenaPlan(21, "Meadow", "Đồng cỏ")
{
    public override IReadOnlyList<Vector2> Starts { get; } = [new(-7, 0), new(7, 0), new(-11.8f, 6.6f), new(11.8f, 7.6f)];

    public override Sky Sky { get; } = new(new(0.235f, 0.235f, 0.98f), new(0.588f, 0.588f, 0.627f));

    public override Limits Limits { get; } = new() { Left = -40, Right = 40 };

    public override SceneObject Build() =>
        new(Name)
        {
            Scenery.Night(new(28, 26, 110), foot: -2, height: 22),
            Scenery.Distant("meadow-sun", new(7, 7.5f), speed: 0.98f),
            Scenery.Haze(new(255, 150, 150, 190), foot: -6, height: 13, speed: 0.97f),
            Scenery.Ridge("meadow-far", foot: -4, height: 7, speed: 0.9f),
            Scenery.Ridge("meadow-near", foot: -5, height: 6.2f, speed: 0.8f),
            Scenery.Ridge("clouds", foot: -7, height: 6, speed: 0.6f),
            Ground.Island(GroundMaterial.Grass, 0, 0, 34, 9),
            Ground.Island(GroundMaterial.Grass, -11.8f, 6.6f, 7.5f, 1.5f),
            Ground.Island(GroundMaterial.Grass, 11.8f, 7.6f, 7.5f, 1.5f),
            Ground.Island(GroundMaterial.Grass, 0.5f, 13, 5, 1.3f),
            Mushroom.Build(-23, -2.4f),
            Mushroom.Build(23, -2.4f),
            Scenery.Drift("petal", size: 0.4f, angle: -168, speed: 5),
            Scenery.On("tuft", -12.3f, 0),
            Scenery.On("tuft", 1.8f, 0),
            Scenery.On("tuft", 9.2f, 0),
            Scenery.On("flowers", -2.6f, 0),
            Scenery.On("flowers", 12, 0),
            Scenery.On("tuft", -9.7f, 6.6f),
            Scenery.On("flowers", 9.9f, 7.6f),
            Scenery.On("tuft", 1.9f, 13),
        };
}
