namespace Brivo.Arena;

/// <summary>Watches over a station with two tracks: red lamps while a train is near, and a danger zone on the track that it takes.</summary>
public sealed class StationSignals : Component
{
    /// <summary>Steps before the end of a way at which its danger begins.</summary>
    private const int DangerSteps = 900;

    private const float Near = 80;

    private static readonly Color Alarm = new(255, 0, 0, 77);
    private static readonly Color Clear = new(0, 51, 0, 77);

    public required SceneObject UpperTrain { get; init; }

    public required SceneObject LowerTrain { get; init; }

    public required Sprite UpperLamp { get; init; }

    public required Sprite LowerLamp { get; init; }

    public required SceneObject UpperDanger { get; init; }

    public required SceneObject LowerDanger { get; init; }

    public required Shuttle UpperShuttle { get; init; }

    public required Shuttle LowerShuttle { get; init; }

    // In steps, since a frame may cover none or several of them.
    protected override void OnStep()
    {
        Guard(UpperShuttle, UpperDanger);
        Guard(LowerShuttle, LowerDanger);
    }

    protected override void OnFrame()
    {
        UpperLamp.Tint = Lamp(UpperTrain);
        LowerLamp.Tint = Lamp(LowerTrain);
    }

    private static void Guard(Shuttle train, SceneObject zone)
    {
        var (left, all) = train.Phase switch
        {
            ShuttlePhase.FirstWay => (train.FirstStepsLeft, train.FirstSteps),
            ShuttlePhase.SecondWay => (train.SecondStepsLeft, train.SecondSteps),
            _ => (0, 0),
        };
        if (left == DangerSteps)
            zone.Active = true;
        else if (left == all)
            zone.Active = false;
    }

    private static Color Lamp(SceneObject train) => MathF.Abs(train.Position.X) <= Near ? Alarm : Clear;
}
