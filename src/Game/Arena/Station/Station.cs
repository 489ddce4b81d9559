namespace Brivo.Arena;

/// <summary>Two tracks, one above the other, on which expresses pass: stand in their way, or ride on their roofs and jump off in time.</summary>
public sealed class Station() : ArenaPlan(19, "Night Express", "Tàu đêm")
{
    private const float Upper = 11.6f;

    public override IReadOnlyList<Vector2> Starts { get; } = [new(-8, 0), new(8, 0), new(-6, Upper), new(6, Upper)];

    public override Sky Sky { get; } = new(new(0.416f, 0, 0.388f), new(0.118f, 0.761f, 1), Moon.Full);

    public override Limits Limits { get; } =
        new()
        {
            Left = -85.6f,
            Right = 103.1f,
            Ceiling = 55.6f,
        };

    public override Clip? Music => Sound.Music.Night;

    public override bool IsForTwoDevices => true;

    public override SceneObject Build()
    {
        var (lowLamp, highLamp) = (Tracks.Lamp(new(0, 9.3f)), Tracks.Lamp(new(0, 17.5f)));
        var (low, high) = (
            Train.Build(0, new(64, 208, 196), lowLamp, rest: 50),
            Train.Build(Upper, new(255, 96, 140), highLamp, rest: 500)
        );
        return new(Name)
        {
            Scenery.Haze(new(255, 120, 190, 150), foot: -5, height: 15, speed: 0.98f),
            Scenery.Ridge("station-town-far", foot: -4.5f, height: 6.2f, speed: 0.93f),
            Scenery.Ridge("station-town", foot: -11.4f, height: 10, speed: 0.84f, Color.White),
            Scenery.Ridge("clouds", foot: -11, height: 4.5f, speed: 0.7f, new(92, 84, 190)),
            Hall.Build(new(0, 10)),
            Tracks.Low(),
            Tracks.High(Upper),
            Tracks.Canopy(-19, 6.2f),
            Tracks.Canopy(19, 6.2f),
            Tracks.SignalBridge(0, 18.6f),
            Tracks.Gauge(-1),
            Tracks.Gauge(1),
            low,
            high,
            lowLamp,
            highLamp,
            new SceneObject("Guard")
            {
                new StationSignals
                {
                    UpperTrain = high,
                    UpperShuttle = high.Need<Shuttle>(),
                    UpperDanger = high.Need<Train>().Danger,
                    UpperLamp = highLamp.Need<Sprite>(),
                    LowerTrain = low,
                    LowerShuttle = low.Need<Shuttle>(),
                    LowerDanger = low.Need<Train>().Danger,
                    LowerLamp = lowLamp.Need<Sprite>(),
                },
            },
            Scenery.On("station-lantern", -14, 0),
            Scenery.On("station-lantern", 14, 0),
            Scenery.On("luggage", -11.6f, 0),
            Scenery.On("luggage", 22.6f, 0),
            Scenery.Mist(new(106, 92, 208), -8.2f),
        };
    }
}
