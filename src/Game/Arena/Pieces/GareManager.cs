namespace Brivo.Arena;

/// <summary>Watches over a station with two tracks: red lamps while a train is near, and a danger zone on the track that it takes.</summary>
public sealed class GareManager : Component
{
    /// <summary>Steps before the end of a way at which its danger begins.</summary>
    private const int DangerSteps = 900;

    private const float Near = 80;

    private static readonly Color Alarm = new(255, 0, 0, 77);
    private static readonly Color Clear = new(0, 51, 0, 77);

    public required SceneObject Train1 { get; init; }

    public required SceneObject Train2 { get; init; }

    public required Sprite AlarmeHaut { get; init; }

    public required Sprite AlarmeBas { get; init; }

    public required SceneObject ZoneDangeHaut { get; init; }

    public required SceneObject ZoneDangeBas { get; init; }

    public required MovibleObject TainHaut { get; init; }

    public required MovibleObject TainBas { get; init; }

    // In steps, since a frame may cover none or several of them.
    protected override void OnStep()
    {
        Guard(TainHaut, ZoneDangeHaut);
        Guard(TainBas, ZoneDangeBas);
    }

    protected override void OnFrame()
    {
        AlarmeHaut.Tint = Lamp(Train1);
        AlarmeBas.Tint = Lamp(Train2);
    }

    private static void Guard(MovibleObject train, SceneObject zone)
    {
        var (left, all) = train.state switch
        {
            1 => (train.time1Actual, train.time1Max),
            2 => (train.time2Actual, train.time2Max),
            _ => (0, 0),
        };
        if (left == DangerSteps)
            zone.Active = true;
        else if (left == all)
            zone.Active = false;
    }

    private static Color Lamp(SceneObject train) => MathF.Abs(train.Position.X) <= Near ? Alarm : Clear;
}
