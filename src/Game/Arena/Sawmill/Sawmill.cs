/*
 * Describes the sawmill arena: where fighters start, its sky, and the scene that Build puts
 * together from the other builders and a few small props. The places are plain numbers that depend
 * on one another, so moving the bench, an island or the river means checking what stands on it or
 * reaches into it. Drawing depth comes from the Order values of the sprites.
 */
namespace Brivo.Arena;

/// <summary>A mill at work in the night: a saw runs through the bench on which the fight is, and a keg of powder rolls about until it goes off.</summary>
public sealed class Sawmill() : ArenaPlan(14, "Sawmill", "Xưởng cưa")
{
    private static readonly GroundMaterial Needles = new("#a8d890", "#4f8a58", "#4a3430", "#1f1524");

    /// <summary>
    /// The first two stand on the bench, which spans x -15 to 15, and the other two on the islands
    /// beyond its ends.
    /// </summary>
    public override IReadOnlyList<Vector2> Starts { get; } = [new(-6, 0), new(6, 0), new(-17.2f, 0), new(17.2f, 0)];

    public override Sky Sky { get; } = new(new(0.085f, 0.085f, 0.085f), new(0.161f, 0.482f, 0.726f), Moon.Half);

    public override bool IsForTwoDevices => true;

    /// <summary>
    /// Height 0 is the common floor: the bench and both islands have their tops there. The logs
    /// have radius 1.3, so two rest at y 1.3 and touch, 2.6 apart, and the third sits in the hollow
    /// between them at 1.3 + 2.25 = 3.55. The second timber stands on the first, 1.8 + 1.8 = 3.6,
    /// which is also the ground of the owl.
    /// </summary>
    public override SceneObject Build() =>
        new(Name)
        {
            Scenery.Haze(new(120, 190, 230, 120), foot: -8, height: 16, speed: 0.98f),
            Scenery.Ridge("mill-forest-far", foot: -4.4f, height: 7, speed: 0.93f, new(44, 104, 146)),
            Scenery.Ridge("mill-forest-near", foot: -7, height: 10, speed: 0.8f, new(30, 76, 112)),
            Trestle(),
            new SceneObject("Mill", at: new(-34, 0.3f)) { new Sprite("mill-house") { Order = -180 } },
            WaterWheel.Build(new(-38, -1.5f)),
            CraneLoad.Build(0, 20.6f),
            Timber.Build(0, 0, 30, 1.3f),
            Ground.Island(Needles, -21, 0, 12, 18),
            Ground.Island(Needles, 21, 0, 12, 18),
            Log(-25, 1.3f),
            Log(-22.4f, 1.3f),
            Log(-23.7f, 3.55f),
            Timber.Build(23, 1.8f, 7, 1.8f),
            Timber.Build(23.8f, 3.6f, 5, 1.8f),
            BenchSaw.Build(reach: 11),
            Keg.Build(new(0, 1)),
            Post(-15.6f, 0),
            Post(19.2f, 0),
            River.Build(-7),
            Owl(24.6f, 3.6f),
            Scenery.Drift("sawdust", size: 0.16f, angle: 160, speed: 1.6f),
        };

    private static SceneObject Log(float x, float y) =>
        new("Log", Layer.Ground, new(x, y), tag: Tags.Ground) { new Circle(1.3f), new Sprite("log-end") };

    /// <summary>
    /// The eyes are an object of their own because Blink squeezes the whole object it belongs to;
    /// on the owl it would flatten the bird.
    /// </summary>
    private static SceneObject Owl(float x, float ground) =>
        new("Owl", at: new(x, ground))
        {
            new Sprite("mill-owl") { Order = -122 },
            new SceneObject("Eyes", at: new(0, 1.28f))
            {
                new Sprite("mill-owl-eyes") { Order = -121 },
                new Blink(),
            },
        };

    private static SceneObject Post(float x, float ground) =>
        new("Post", at: new(x, ground))
        {
            new Sprite("mill-post") { Order = -131 },
            new SceneObject("Lantern", at: new(1.3f, 7.2f))
            {
                new Sprite("mill-lantern") { Order = -130 },
                new Sway { Degrees = 7, Seconds = 3.4f },
            },
        };

    private static SceneObject Trestle() =>
        new("Trestle")
        {
            new Sprite("mill-trestle")
            {
                // As wide as the bench, and tall enough to reach from just under its top, at y -1,
                // to -15, far below the river's surface at -7.
                At = new(0, -8),
                Size = new(30, 14),
                Tiled = true,
                Order = -140,
            },
        };
}
