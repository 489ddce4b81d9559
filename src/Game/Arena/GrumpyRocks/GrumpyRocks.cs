namespace Brivo.Arena;

/// <summary>Three rocks in a bad mood stamp on a mesa, one after the other. Under them is no place to stay; on top of them one rides up.</summary>
public sealed class GrumpyRocks() : ArenaPlan(4, "Grumpy Rocks", "Đá cau có")
{
    private static readonly GroundMaterial Sandstone = new("#fff0c0", "#f6c068", "#cf7a50", "#7c3a3e");

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-6, 0), new(6, 0), new(-18.5f, 0), new(18.5f, 0)];

    public override Sky Sky { get; } = new(new(0, 0.447f, 1), new(0.804f, 0.921f, 0.996f));

    public override bool IsForTwoDevices => true;

    public override SceneObject Build() =>
        new(Name)
        {
            Scenery.Haze(new(255, 240, 200, 230), foot: -7, height: 19, speed: 0.99f),
            Scenery.Distant("desert-sun", new(-9, 8), speed: 0.98f),
            Scenery.Ridge("buttes-far", foot: -4.4f, height: 6.2f, speed: 0.92f, new(240, 168, 150)),
            Scenery.Ridge("buttes-near", foot: -6, height: 5.6f, speed: 0.8f, new(226, 128, 96)),
            Vultures(new(4, 15)),
            Mesa.Foot(),
            Mesa.Build(),
            Ground.Island(Sandstone, -19.4f, 10, 5, 1.6f),
            Ground.Island(Sandstone, 19.4f, 10, 5, 1.6f),
            Ground.Island(Sandstone, -26.4f, -2, 10, 4),
            Ground.Island(Sandstone, 26.4f, -2, 10, 4),
            Rock.Build("rock-gruff", -12, new(204, 143, 111), firstDrop: 1),
            Rock.Build("rock-toothy", 0, new(185, 159, 143), firstDrop: 2),
            Rock.Build("rock-mossy", 12, new(200, 121, 97), firstDrop: 3),
            Tumbleweed.Build(),
            Mesa.Cactus(-20.6f, 0),
            Mesa.Cactus(20.4f, 0),
            Mesa.Cactus(-18, 10),
        };

    /// <summary>They circle over whoever fights here.</summary>
    private static SceneObject Vultures(Vector2 at) =>
        new("Vultures", at: at)
        {
            new SidewaysParallax { Speed = 40 },
            new SceneObject("Circle")
            {
                new TurningScenery { Speed = -24 },
                new SceneObject("First", at: new(0, 2.6f))
                {
                    new Sprite("vulture") { SortLayer = -10, Order = -960 },
                },
                new SceneObject("Second", at: new(0, -2), turn: 180)
                {
                    new Sprite("vulture")
                    {
                        Size = new(1.5f, 0.6f),
                        SortLayer = -10,
                        Order = -960,
                    },
                },
            },
        };
}
