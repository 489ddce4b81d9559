namespace Brivo.Arena;

/// <summary>A stepped temple sinks into the lava, and the fight climbs with it from step to step, until only the top is left.</summary>
public sealed class Volcano() : ArenaPlan(20, "Volcano", "Núi lửa")
{
    public override IReadOnlyList<Vector2> Starts { get; } = [new(-5.9f, 6), new(5.9f, 6), new(-10.7f, 3), new(10.7f, 3)];

    public override Sky Sky { get; } = new(new(0.161f, 0.133f, 0.133f), new(0.784f, 0.588f, 0.588f));

    public override bool IsForTwoDevices => true;

    public override SceneObject Build() =>
        new(Name)
        {
            Scenery.Haze(new(255, 150, 110, 200), foot: -6, height: 16, speed: 0.99f),
            Scenery.Under(new(110, 63, 92), top: -6.4f, speed: 0.97f),
            Mountain.Build(),
            Scenery.Ridge("volcano-teeth", foot: -6.4f, height: 6, speed: 0.9f, Color.White),
            Scenery.Haze(new(255, 130, 70, 150), foot: -8, height: 9, speed: 0.85f),
            Scenery.Ridge("volcano-palms", foot: -20.4f, height: 20, speed: 0.75f, Color.White),
            Temple.Build(),
            Totem.Build(-26, 0.4f),
            Totem.Build(26, 0.4f),
            Lava.Build(-2.2f),
            Scenery.Drift("volcano-spark", size: 0.4f, angle: 75, speed: 4),
        };
}
