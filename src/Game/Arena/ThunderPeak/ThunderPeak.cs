using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A summit in a thunderstorm. Lightning strikes the mast, unless somebody is higher up than it.</summary>
public sealed class ThunderPeak() : ArenaPlan(25, "Thunder Peak", "Đỉnh sấm")
{
    private static readonly GroundMaterial Slate = new("#e2ecff", "#8ea0d4", "#454f86", "#1d2148") { CoverHangs = false };

    private static readonly HitSounds Gust = new()
    {
        Hit =
        [
            new(
                "gorge throws back",
                s => s.Noise(1).Band(300, 1500).Rise(0.25f).Room(0.3f).And.Sine(0.7f, 180, 420).Rise(0.2f).Volume(0.3f)
            ),
        ],
    };

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-7, 0), new(7, 0), new(-17.6f, 2.2f), new(17.6f, 2.2f)];

    public override Sky Sky { get; } = new(new(0.7f, 0.7f, 0.7f), new(0.4f, 0.4f, 0.8f));

    public override SceneObject Build() =>
        new(Name)
        {
            Scenery.Distant("peak-whirl", new(0, 9.6f), speed: 0.97f),
            Scenery.Ridge("peak-far", foot: -7, height: 13, speed: 0.94f, Color.White),
            Scenery.Ridge("peak-near", foot: -11, height: 14, speed: 0.82f, Color.White),
            Thunderstorm.Build(mast: 9.4f),
            new SceneObject("Summit", Layer.Ground, tag: Tags.Ground)
            {
                new Polygon(
                    new(-20, 2.2f),
                    new(-15.4f, 2.2f),
                    new(-11, 0),
                    new(11, 0),
                    new(15.4f, 2.2f),
                    new(20, 2.2f),
                    new(18.3f, -2),
                    new(15.4f, -10),
                    new(-15.4f, -10),
                    new(-18.3f, -2)
                ),
                new Sprite("peak-summit") { At = new(0, -3.9f) },
            },
            Ground.Island(Slate, -8.4f, 9, 5.6f, 1.5f),
            Ground.Island(Slate, 8.4f, 9, 5.6f, 1.5f),
            Scenery.On("peak-cairn", -19, 2.2f),
            Scenery.On("peak-cairn", 8.6f, 0),
            Scenery.On("peak-flags", 18.6f, 2.2f),
            Scenery.Mist(new(122, 130, 206), top: -7.4f),
            new SceneObject("Gorge", at: new(0, -9.5f)) { Sea.Zone(Gust, Sea.Puffs()) },
            Downpour.Build(),
        };
}
