using Brivo.Arena;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>What comes towards the riders, and when: trains from the start, then barriers among them, and behind the last of these the finish.</summary>
/// <remarks>Its object is always at the end of the picture.</remarks>
public sealed class Timetable : Component
{
    private const int MostBarriers = 11,
        MostTrains = 21;

    /// <summary>In seconds.</summary>
    private static readonly (float Least, float Most) FirstTrain = (4, 5),
        ToTrain = (2, 3),
        FirstBarrier = (12, 14),
        ToBarrier = (1, 3);

    /// <summary>Units a second that riders make on the whole, held up by all that.</summary>
    private const float Pace = 18;

    /// <summary>So far beyond the picture each begins.</summary>
    private const float BarrierDistance = 20,
        TrainDistance = 45;

    /// <summary>It stands just behind the last barrier.</summary>
    private const float GateDistance = 25;

    /// <summary>What must lie between two barriers. While riders are held up, all the others wait.</summary>
    private const float Gap = 20;

    /// <summary>What must be free on both sides of a new barrier.</summary>
    private const float Room = 4;

    private static readonly Clip Horn = new(
        "metro horn",
        s => s.Saw(0.5f, 311).Thick().Hold(0.8f).Low(1600).And.Saw(0.5f, 392).Thick().Hold(0.8f).Low(1600).Volume(0.6f)
    );

    private readonly Queue<double> barriers = new();
    private double nextTrain,
        end,
        delay;
    private int trains;
    private float lastBarrier;

    /// <summary>Nothing comes any more, and the gate stands.</summary>
    public bool IsOver { get; private set; }

    /// <summary>Where the race ends; until it is over, where it would if nobody were held up any more.</summary>
    public float Finish { get; private set; } = Metro.Longest;

    /// <summary>A track is free at a place, and on both sides of it.</summary>
    public static bool IsFree(float x, float lane)
    {
        var (physics, ground) = (World.Current.Physics, Layer.Mask(Layer.Ground));
        // A ray that begins inside a train doesn't meet it.
        return physics.Point(new(x, lane), ground) == null && physics.Ray(new(x - Room, lane), Vector2.UnitX, 2 * Room, ground) == null;
    }

    protected override void OnStart()
    {
        nextTrain = In(FirstTrain);
        for (var time = In(FirstBarrier); barriers.Count < MostBarriers; time += Draw(ToBarrier))
            barriers.Enqueue(time);
        end = barriers.Last();
    }

    protected override void OnStep()
    {
        if (IsOver || Referee.Instance!.IsOver)
            return;
        var edge = Object.Position.X;
        if (World.Time.Now > nextTrain && trains < MostTrains)
            SendTrain(edge + TrainDistance);
        if (World.Time.Now > barriers.Peek() + delay && !SendBarrier(edge))
            delay += World.Time.Step;
        Finish = edge + GateDistance + Pace * (float)Math.Max(0, end + delay - World.Time.Now);
        IsOver = barriers.Count == 0;
        if (IsOver)
            World.Spawn(Metro.Gate(), new Vector2(Finish, Metro.Height / 2));
    }

    private double In((float Least, float Most) seconds) => World.Time.Now + Draw(seconds);

    private float Draw((float Least, float Most) seconds) => World.Random.Range(seconds.Least, seconds.Most);

    /// <summary>Onto a free track, if there is room for another.</summary>
    private bool SendBarrier(float edge)
    {
        var x = edge + BarrierDistance;
        var free = Metro.Lanes.Where(lane => IsFree(x, lane)).ToArray();
        if (free.Length == 0 || edge < lastBarrier + Gap)
            return false;
        barriers.Dequeue();
        lastBarrier = edge;
        World.Spawn(TrackObstacle.Barrier(), new Vector2(x, World.Random.Pick(free)));
        return true;
    }

    private void SendTrain(float x)
    {
        trains++;
        nextTrain = In(ToTrain);
        var lane = World.Random.Pick(Metro.Lanes);
        World.Spawn(TrackObstacle.Train(), new Vector2(x, lane));
        // The track lights up before it comes.
        var warning = new Sprite("white")
        {
            Size = new(160, 5),
            Tint = new(255, 70, 90),
            Alpha = 0.35f,
            SortLayer = -4,
        };
        var way = World.Spawn(new SceneObject("Warning") { warning }, new Vector2(x - 60, lane));
        warning.FadeTo(0, 0.8f).Then(() => way.Destroy());
        World.Stage.Camera!.Object.PlaySound(Horn, 0.7f);
    }
}
