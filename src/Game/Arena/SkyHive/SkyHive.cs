namespace Brivo.Arena;

/// <summary>A bees' nest in the night sky: its cells travel around it on a ring and carry whoever stands on them, and a hornet guards the middle.</summary>
public sealed class SkyHive() : ArenaPlan(13, "Sky Hive", "Tổ ong trên mây")
{
    private const float Floor = 5,
        Radius = 14;

    private static readonly Vector2 Middle = new(0, 7);

    public override IReadOnlyList<Vector2> Starts { get; } =
    [new(-3.5f, Floor), new(3.5f, Floor), Middle + new Vector2(-Radius, Comb.Top), Middle + new Vector2(Radius, Comb.Top)];

    public override Sky Sky { get; } = new(new(0.008f, 0.294f, 0.576f), new(0.427f, 0.518f, 1), Moon.Full);

    public override bool IsForTwoDevices => true;

    public override SceneObject Build() =>
        new(Name)
        {
            Scenery.Haze(new(255, 190, 120, 90), foot: -8, height: 15, speed: 0.98f),
            Scenery.Ridge("hive-flowers-far", foot: -6.5f, height: 6.2f, speed: 0.93f, new(118, 140, 236)),
            Scenery.Ridge("clouds", foot: -9.5f, height: 6, speed: 0.9f, new(96, 112, 222)),
            Scenery.Ridge("hive-flowers-near", foot: -12, height: 7.6f, speed: 0.75f, new(74, 88, 196)),
            Scenery.Ridge("clouds", foot: -14, height: 6, speed: 0.6f, new(66, 76, 184)),
            Nest.Build(Floor),
            CellRing.Build(Middle, Radius),
            Hornet.Build(new(0, Floor + 9.7f), radius: 9),
            Comb.Broken(new(-24, 7.5f), turn: 0),
            Comb.Broken(new(24, 7.5f), turn: 30),
            Daisy.Build(0, -11, size: 1, new(-9, 21)),
            Daisy.Build(-35, -8.5f, size: 0.7f, new(11, 18)),
            Daisy.Build(35, -8.5f, size: 0.7f, new(11, 18)),
            Swarm.Build(-13.2f),
            Scenery.Drift("pollen", size: 0.4f, angle: 60, speed: 1.4f),
        };
}
