using Brivo.Fighters;
using Brivo.Match;
using Brivo.Weapons;

namespace Brivo.Games;

/// <summary>Keeps the boards flying, and watches both ends of the picture: who reaches the finish has won, and who falls too far behind pays for it.</summary>
public sealed class TrainRunReferee : Referee
{
    private const float Cost = 0.55f;

    /// <summary>Counted from the first one.</summary>
    private const float SeenAhead = 34,
        LostDistance = 34,
        ReturnDistance = 12;

    /// <summary>So much is seen behind the last.</summary>
    private const float Behind = 3;

    private const float SecondsSpared = 5;

    private const float SecondsUntilStuck = 1.5f;

    private const float BoardSpeed = 25,
        WakeSpeed = 32;

    /// <summary>How much faster a board is for each unit that it is behind the middle of all, and slower before it: one crash decides nothing.</summary>
    private const float Chase = 0.5f;

    /// <summary>Within this height one rides in the other's wake.</summary>
    private const float Slip = 4;

    /// <summary>The ends of the picture.</summary>
    private readonly Body front = new() { Kind = BodyKind.Kinematic },
        rear = new() { Kind = BodyKind.Kinematic };

    private readonly Timetable timetable = new();

    private readonly Mercy mercy = new();

    /// <summary>Blows around whoever rides in the other's wake: so one sees why he is faster.</summary>
    private readonly SceneObject wind = new SceneObject("Wind", turn: 180)
    {
        new Particles("ray")
        {
            Aligned = true,
            Attached = true,
            Rate = 40,
            Radius = -6,
            Spread = 40,
            Speed = (28, 40),
            Life = (0.2f, 0.35f),
            Size = (0.8f, 2),
            Order = -1,
            Colours = new((0, Color.Transparent), (0.3f, Color.White.Fade(0.7f)), (1, Color.Transparent)),
        },
    }.Hidden();

    /// <summary>By team, since when its rider has got no farther.</summary>
    private readonly (float Farthest, double Since)[] progress = new (float, double)[4];
    private bool finished;

    public override IEnumerable<(string Name, double Value)> Figures =>
        [.. Living.Select(static one => ($"distance{one.Team + 1}", (double)one.Chest.Position.X))];

    public override string? LastWord => finished ? Texts.In("FINISH!", "VỀ ĐÍCH!") : base.LastWord;

    protected override void OnStart()
    {
        base.OnStart();
        Array.Fill(progress, (float.NegativeInfinity, World.Time.Now));
        Later(() => World.Spawn(RaceStrip.Build(Living, timetable), Banners.Instance!.Object), 0.02f);
        Spawn(new SceneObject("Ahead") { front, timetable }, new(SeenAhead, Metro.Height / 2));
        Spawn(new SceneObject("Behind") { rear }, new(-6, Metro.Height / 2));
        FollowCamera.Frame(front, rear);
        World.Spawn(wind);
    }

    protected override void OnStep()
    {
        if (IsOver || Living.Count == 0)
        {
            wind.Active = false;
            return;
        }
        var first = Living.MaxBy(static one => one.Chest.Position.X)!;
        Film(first);
        if (timetable.IsOver && first.Chest.Position.X > timetable.Finish)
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
            if (first.Chest.Position.X - rider.Chest.Position.X > LostDistance)
                Lose(rider, first.Chest.Position.X - ReturnDistance);
            else if (rider.Chest.Position.Y is < 0 or > Metro.Height || Hangs(rider))
                // Squeezed between a train and the tube.
                Bring(rider, rider.Chest.Position.X);
        }
    }

    private bool Hangs(Fighter rider)
    {
        ref var own = ref progress[rider.Team];
        var hangs = World.Time.Now - own.Since > SecondsUntilStuck;
        if (hangs || rider.Chest.Position.X > own.Farthest)
            own = (rider.Chest.Position.X, World.Time.Now);
        return hangs;
    }

    /// <summary>Shows both ends of the race. The camera comes after them, and the later the faster they are.</summary>
    private void Film(Fighter first)
    {
        var last = Living.MinBy(static one => one.Chest.Position.X)!;
        var lead = (first.Chest.Velocity.X + last.Chest.Velocity.X) / 2 * FollowCamera.Delay;
        front.Position = new(first.Chest.Position.X + SeenAhead + lead, Metro.Height / 2);
        rear.Position = new(last.Chest.Position.X - Behind + lead, Metro.Height / 2);
    }

    /// <summary>Keeps a board flying, as fast as it may.</summary>
    private void Drive(Fighter rider, Fighter first, float middle)
    {
        if (rider.Object.GetBelow<HeldHoverboard>() is not { } board)
            return;
        board.AlwaysRidden = true;
        // Never quite full: the leader's bombs would decide the race early.
        board.Energy = Math.Min(board.Energy + 0.01f, 0.95f);
        var isInWake = rider != first && MathF.Abs(rider.Chest.Position.Y - first.Chest.Position.Y) < Slip;
        board.CruiseSpeed = (isInWake ? WakeSpeed : BoardSpeed) + Chase * (middle - rider.Chest.Position.X);
        if (rider != first)
            (wind.Active, wind.Position) = (isInWake && rider.Belly.Velocity.X > BoardSpeed / 2, rider.Belly.Position);
    }

    /// <summary>Behind the picture: that hurts, and brings him back into it at full speed.</summary>
    private void Lose(Fighter rider, float to)
    {
        if (mercy.Spares(rider.Health))
        {
            Bring(rider, to);
            return;
        }
        mercy.Spare(rider.Health, SecondsSpared);
        rider.Health.Pay(Cost);
        if (IsOver)
            return;
        Bring(rider, to);
        rider.Health.Throw(new(WakeSpeed, 0));
        Shout.Out(Texts.In("LEFT BEHIND!", "TỤT LẠI RỒI!"), rider.Team);
    }

    /// <summary>Onto the nearest track that is free there.</summary>
    private void Bring(Fighter rider, float to)
    {
        var lane = Metro.Lanes.MinBy(lane => MathF.Abs(lane - rider.Chest.Position.Y) + (Timetable.IsFree(to, lane) ? 0 : Metro.Height));
        rider.Object.Carry(new Vector2(to, lane) - rider.Chest.Position);
    }
}
