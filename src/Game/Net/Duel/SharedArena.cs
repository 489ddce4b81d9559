using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Match;

namespace Brivo.Net;

/// <summary>
/// Keeps the arenas of both devices alike. Each moves its pieces itself; the other one plays a step in ten twice, or leaves it out,
/// until it is in the host's. What pieces do because of who touches them the host tells, and whom a danger catches, his own device.
/// </summary>
internal sealed class SharedArena
{
    /// <summary>Answers that are remembered, and seconds from one question to the next.</summary>
    private const int Remembered = 9;
    private const double Pause = 0.1;

    /// <summary>Steps by which both may differ.</summary>
    private const double Slack = 0.7;

    /// <summary>Frames from one that is played twice, or left out, to the next; before anybody can move there are fewer.</summary>
    private const int InPlay = 10,
        Before = 2;

    private readonly List<IReactive> pieces;
    private readonly Health other;
    private readonly PostOffice office;
    private readonly Func<Moment> now;
    private readonly World world;

    /// <summary>By how many steps the host was ahead, as its last answers tell, if nothing had been made good by then.</summary>
    private readonly Queue<double> answers = new();

    private int steps,
        frames;

    /// <summary>Steps that were played twice so far, less those that were left out.</summary>
    private int madeGood;

    /// <summary>This device isn't the host's.</summary>
    private bool asks;
    private double nextQuestion;

    /// <param name="ground">All of the arena.</param>
    /// <param name="other">The health of the fighter who lives on the other device.</param>
    public SharedArena(SceneObject ground, Health other, PostOffice office, Func<Moment> now)
    {
        (this.other, this.office, this.now, world) = (other, office, now, ground.World!);
        pieces = ground.GetAllBelow<IReactive>(withInactive: true);
    }

    /// <param name="here">The slot of whoever lives here; the first is the host.</param>
    public void Listen(Diary diary, int here)
    {
        asks = here != 0;
        if (asks)
        {
            office.Read<ClockMessage>(Compare);
            office.Read<ReactionMessage>(React);
            Brawl.Here.Suffered.Add(cost => office.Send(new HarmMessage(now(), cost ?? HarmMessage.Deadly)));
            return;
        }
        office.Read<ClockMessage>(message =>
        {
            if (message.Match == now().Match)
                office.Send(message with { Steps = steps });
        });
        diary.Read<HarmMessage>(office, message => other.Lose(message.Cost < HarmMessage.Deadly ? message.Cost : null));
        Brawl.Here.Reacted.Add(told =>
            office.Send(new ReactionMessage(now().Match, (short)pieces.IndexOf((IReactive)told.Piece), steps, told.Delay))
        );
    }

    /// <summary>The arena has gone one step further.</summary>
    public void Step() => steps++;

    /// <summary>Once in a frame.</summary>
    public void Advance()
    {
        if (!asks)
            return;
        var time = world.Time;
        if (time.Real >= nextQuestion)
        {
            nextQuestion = time.Real + Pause;
            office.Send(new ClockMessage(now().Match, time.Real, 0));
        }
        if (answers.Count == 0 || ++frames % (MatchOpening.Instance is { HasBegun: false } ? Before : InPlay) != 0)
            return;
        // After a stall this device is still behind its own time, and some answers are wrong.
        var ahead = answers.Order().ElementAt(answers.Count / 2) - madeGood;
        if (Math.Abs(ahead) <= Slack || time.Scale == 0 || MatchOpening.Instance is { Waits: true })
            return;
        time.Extra = Math.Sign(ahead);
        madeGood += time.Extra;
    }

    public void Close()
    {
        office.Forget<ClockMessage>();
        office.Forget<ReactionMessage>();
        office.Forget<HarmMessage>();
    }

    /// <summary>In the same step as on the host, if that is still to come.</summary>
    private void React(ReactionMessage message)
    {
        if (message.Match != now().Match || message.Piece >= pieces.Count)
            return;
        var piece = pieces[message.Piece];
        var delay = message.Delay - (steps - message.Steps) * world.Time.Step;
        if (message.Delay > 0 && delay > 0)
            ((Component)piece).Later(piece.React, Math.Min(delay, message.Delay));
        else
            piece.React();
    }

    private void Compare(ClockMessage answer)
    {
        var way = world.Time.Real - answer.Asked;
        if (answer.Match != now().Match || way < 0 || answer.Steps == 0)
            return;
        if (answers.Count == Remembered)
            answers.Dequeue();
        answers.Enqueue(answer.Steps + way / 2 / world.Time.Step - steps + madeGood);
    }
}
