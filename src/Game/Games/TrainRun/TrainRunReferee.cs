using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Match;
using Brivo.Weapons;

namespace Brivo.Games;

/// <summary>Keeps the boards flying, sends trains and barriers, and watches both ends of the picture: who reaches the finish has won, and who falls too far behind pays for it.</summary>
public sealed class TrainRunReferee : Referee
{
    private const float Cost = 0.55f;

    /// <summary>So far ahead of the first one sees; who is this far behind him is lost, and comes back so near.</summary>
    private const float Ahead = 34,
        Lost = 34,
        Rejoin = 12;

    /// <summary>Seconds in which nobody is lost twice.</summary>
    private const float Mercy = 5;

    /// <summary>What must be free on both sides of who comes back, and of a new barrier.</summary>
    private const float Room = 4;

    /// <summary>Seconds without getting on after which a rider hangs on something, and is brought past it.</summary>
    private const float Patience = 1.5f;

    /// <summary>Units a second of a board, and in the wake of another.</summary>
    private const float Speed = 25,
        Wake = 32;

    /// <summary>How much faster a board is for each unit that it is behind the middle of all, and slower before it: one crash decides nothing.</summary>
    private const float Chase = 0.5f;

    /// <summary>Within this height one rides in the other's wake.</summary>
    private const float Slip = 4;

    private static readonly Clip Horn = new(
        "metro horn",
        s => s.Saw(0.5f, 311).Thick().Hold(0.8f).Low(1600).And.Saw(0.5f, 392).Thick().Hold(0.8f).Low(1600).Volume(0.6f)
    );

    /// <summary>The ends of the picture.</summary>
    private readonly Body front = new() { Kind = BodyKind.Kinematic },
        rear = new() { Kind = BodyKind.Kinematic };

    /// <summary>All that comes in a race, and units before the finish from which on nothing does. At full speed they are 1 to 3 seconds apart.</summary>
    private const int Barriers = 11,
        Trains = 21;

    private const float Clear = 80;

    private int barriersSent,
        trainsSent;

    private readonly double[] spared = new double[4];
    private readonly (float Farthest, double Since)[] progress = new (float, double)[4];
    private bool finished;

    public override IEnumerable<(string Name, double Value)> Figures =>
        [.. Living.Select(static one => ($"distance{one.Team + 1}", (double)one.Chest.Position.X))];

    public override string LastWord => finished ? Texts.In("FINISH!", "VỀ ĐÍCH!") : base.LastWord;

    protected override void OnStart()
    {
        base.OnStart();
        Later(() => World.Spawn(RaceStrip.Build(Living), Banners.Instance!.Object), 0.02f);
        Spawn(new SceneObject("Ahead") { front }, new(Ahead, Metro.Height / 2));
        Spawn(new SceneObject("Behind") { rear }, new(-6, Metro.Height / 2));
        FollowCamera.Frame(front, rear);
    }

    protected override void OnStep()
    {
        if (IsOver || Living.Count == 0)
            return;
        var first = Living.MaxBy(static one => one.Chest.Position.X)!;
        Film(first);
        if (IsDue(barriersSent, Barriers, first))
            SendBarrier();
        if (IsDue(trainsSent, Trains, first))
            SendTrain();
        if (first.Chest.Position.X > Metro.Finish)
        {
            (WinningTeam, finished) = (first.Team, true);
            End();
            return;
        }
        var middle = Living.Average(static one => one.Chest.Position.X);
        foreach (var rider in Living.ToArray())
        {
            // Nothing calls him back to the start.
            rider.Chest.Object.Need<PullBack>().StaysNear = rider.Chest.Object;
            Drive(rider, first, middle);
            if (first.Chest.Position.X - rider.Chest.Position.X > Lost)
                Lose(rider, first.Chest.Position.X - Rejoin);
            else if (rider.Chest.Position.Y is < 0 or > Metro.Height || Hangs(rider))
                // Squeezed between a train and the tube.
                Bring(rider, rider.Chest.Position.X);
        }
    }

    private bool Hangs(Fighter rider)
    {
        ref var own = ref progress[rider.Team];
        var hangs = World.Time.Now - own.Since > Patience;
        if (hangs || rider.Chest.Position.X > own.Farthest)
            own = (rider.Chest.Position.X, World.Time.Now);
        return hangs;
    }

    /// <summary>Shows both ends of the race. The camera comes after them, and the later the faster they are.</summary>
    private void Film(Fighter first)
    {
        var lead = first.Chest.Velocity.X / FollowCamera.Rate;
        front.Position = new(first.Chest.Position.X + Ahead + lead, Metro.Height / 2);
        rear.Position = new(Living.Min(static one => one.Chest.Position.X) + lead, Metro.Height / 2);
    }

    /// <summary>Keeps a board flying, as fast as it may.</summary>
    private static void Drive(Fighter rider, Fighter first, float middle)
    {
        if (rider.Object.GetBelow<HeldHoverboard>() is not { } board)
            return;
        board.AlwaysRidden = true;
        // Never quite full: the leader's bombs would decide the race early.
        board.Energy = Math.Min(board.Energy + 0.01f, 0.95f);
        var speed = rider != first && MathF.Abs(rider.Chest.Position.Y - first.Chest.Position.Y) < Slip ? Wake : Speed;
        board.CruiseSpeed = speed + Chase * (middle - rider.Chest.Position.X);
    }

    /// <summary>Behind the picture: that hurts, and brings him back into it at full speed.</summary>
    private void Lose(Fighter rider, float to)
    {
        if (World.Time.Now < spared[rider.Team])
        {
            Bring(rider, to);
            return;
        }
        spared[rider.Team] = World.Time.Now + Mercy;
        rider.Health.LeaveWith(rider.Health.Amount - Cost, null);
        if (IsOver)
            return;
        Bring(rider, to);
        rider.Health.Throw(new(Wake, 0));
        Shout.Out(Texts.In("LEFT BEHIND!", "TỤT LẠI RỒI!"), rider.Team);
    }

    /// <summary>Onto the nearest track that is free there.</summary>
    private void Bring(Fighter rider, float to)
    {
        var lane = Metro.Lanes.MinBy(lane => MathF.Abs(lane - rider.Chest.Position.Y) + (IsFree(to, lane) ? 0 : Metro.Height));
        rider.Object.Carry(new Vector2(to, lane) - rider.Chest.Position);
    }

    private bool IsFree(float x, float lane) =>
        World.Physics.Ray(new(x - Room, lane), Vector2.UnitX, 2 * Room, Layer.Mask(Layer.Ground)) == null;

    /// <summary>They are spread over the whole way.</summary>
    private static bool IsDue(int sent, int all, Fighter first) =>
        sent < all && first.Chest.Position.X > (sent + 0.5f) * (Metro.Finish - Clear) / all;

    private void SendBarrier()
    {
        barriersSent++;
        var (x, lane) = (front.Position.X + World.Random.Range(15f, 35f), World.Random.Pick(Metro.Lanes));
        if (IsFree(x, lane))
            World.Spawn(TrackObstacle.Barrier(), new Vector2(x, lane));
    }

    private void SendTrain()
    {
        trainsSent++;
        var x = front.Position.X + World.Random.Range(35f, 55f);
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
