using Brivo.Arena;

namespace Brivo.Games;

/// <summary>Between two masts high over the city a crane lets houses fall, a few rooms at a time.</summary>
public sealed class BuildingSite() : ArenaPlan(Arenas.OfGame, "Building Site", "Công trường")
{
    private const float MastDistance = Skyline.Columns * Skyline.Size / 2;

    /// <summary>No tower grows as high as the masts.</summary>
    private const float Masts = 400;

    private const float LaserHeight = -6,
        CraneHeight = 12;

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-8, 0), new(8, 0), new(-4, 0), new(4, 0)];

    public override Sky Sky { get; } = new(new(0.16f, 0.13f, 0.45f), new(1, 0.56f, 0.5f), Moon.Full);

    public override Limits Limits { get; } = Limits.None;

    public override bool Closed => true;

    public override SceneObject Build() =>
        new(Name)
        {
            Scenery.Haze(new(255, 196, 150, 190), foot: -8, height: 17, speed: 0.99f),
            Scenery.Ridge("city-far", foot: -7, height: 7.6f, speed: 0.92f, Color.White),
            Scenery.Ridge("city-near", foot: -9, height: 6.4f, speed: 0.78f, Color.White),
            new SceneObject("Foundation", Layer.Ground, tag: Tags.Ground)
            {
                new Box(2 * MastDistance + 8, 12) { At = new(0, -6), Friction = 0.6f },
                new Sprite("tower-foundation")
                {
                    At = new(0, -6),
                    Size = new(2 * MastDistance + 5, 12),
                    Tiled = true,
                    SortLayer = -1,
                },
            },
            Mast(-1),
            Mast(1),
            Games.Crane.Build(CraneHeight),
            Laser(),
        };

    private static SceneObject Mast(int side) =>
        new("Mast", Layer.Ground, new(side * MastDistance, Masts / 2 - 20), tag: Tags.Wall)
        {
            new Box(6, Masts) { At = new(side * 3, 0), Friction = 0 },
            new Sprite("tower-mast")
            {
                At = new(side * 1.1f, 0),
                Size = new(2.2f, Masts),
                Tiled = true,
                Order = 3,
            },
        };

    private static SceneObject Laser()
    {
        var sparks = new Particles("ray")
        {
            Aligned = true,
            Speed = (8, 30),
            Size = (0.7f, 1.6f),
            Drag = 5,
            Tint = new(255, 120, 120),
            SortLayer = 10,
        };
        return new("Laser", at: new(0, LaserHeight))
        {
            new Sprite("white")
            {
                At = new(0, -20),
                Size = new(2 * MastDistance, 40),
                Tint = new(120, 0, 50, 150),
                Order = 30,
            },
            new Sprite("tower-laser") { Size = new(2 * MastDistance, 1.4f), Order = 31 },
            new Sprite("tower-lamp") { At = new(-MastDistance - 0.4f, 0), Order = 32 },
            new Sprite("tower-lamp")
            {
                At = new(MastDistance + 0.4f, 0),
                FlipX = true,
                Order = 32,
            },
            new SceneObject("Sparks") { sparks },
            new TowerLaser { Sparks = sparks },
        };
    }
}
