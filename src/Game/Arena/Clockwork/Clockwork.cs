namespace Brivo.Arena;

/// <summary>The works of a tower clock. Its wheels are the ground: they carry everybody along, and between them nobody should put a foot.</summary>
public sealed class Clockwork() : ArenaPlan(9, "Clockwork", "Bánh răng")
{
    public override IReadOnlyList<Vector2> Starts { get; } = [new(-9.23f, 1.36f), new(9.23f, 1.36f), new(-19, 1), new(19, 1)];

    public override Sky Sky { get; } = new(new(0.235f, 0.235f, 0.98f), new(0.784f, 0.784f, 0.824f), Moon.Full);

    public override bool IsForTwoDevices => true;

    public override SceneObject Build() =>
        new(Name)
        {
            Scenery.Haze(new(214, 200, 255, 210), foot: -6, height: 17, speed: 0.99f),
            Scenery.Ridge("city-far", foot: -5, height: 7.6f, speed: 0.92f, Color.White),
            Scenery.Haze(new(190, 170, 255, 120), foot: -9, height: 12, speed: 0.88f),
            Scenery.Ridge("city-near", foot: -6, height: 6.4f, speed: 0.78f, Color.White),
            ClockWheels.Idle(new(-14.5f, -6), 1),
            ClockWheels.Idle(new(14.8f, -7), -1),
            Dial.Build(new(0, 10.4f)),
            ClockWheels.Build(),
            ClockTower.Balcony(-18.8f, 1),
            ClockTower.Balcony(18.8f, 1),
            ClockTower.Bracket(-14.5f, 7.6f),
            ClockTower.Bracket(14.5f, 7.6f),
            Scenery.Mist(new(92, 88, 190), -11),
        };
}
