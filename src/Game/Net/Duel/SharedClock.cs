using Brivo.Match;

namespace Brivo.Net;

/// <summary>Keeps two arenas in the same step: the other device plays a step in ten twice, or leaves it out, until it is where the host is.</summary>
internal sealed class SharedClock(PostOffice office, Func<Moment> now, World world)
{
    private const int AnswersRemembered = 9;

    private const double SecondsBetweenQuestions = 0.1;

    /// <summary>Steps by which both may differ.</summary>
    private const double Slack = 0.7;

    /// <summary>From one step that is played twice, or left out, to the next.</summary>
    private const int FramesBetween = 10;

    /// <summary>From one step that is played twice, or left out, to the next, as long as nobody can move yet.</summary>
    private const int FramesBetweenAtFirst = 2;

    /// <summary>The same after a stall, until both are near each other again.</summary>
    private const int FramesBetweenAfterStall = 4;

    /// <summary>Steps that only a stall sets both apart.</summary>
    private const double Stalled = 4;

    /// <summary>By how many steps the host was ahead, as its last answers tell, if nothing had been made good by then.</summary>
    private readonly Queue<double> answers = new();

    /// <summary>Frames until it is next looked whether the host is ahead.</summary>
    private int framesLeft;

    /// <summary>Steps that were played twice so far, less those that were left out.</summary>
    private int madeGood;

    /// <summary>This device isn't the host's.</summary>
    private bool asks;
    private double nextQuestion;

    /// <summary>Those of this arena so far.</summary>
    public int Steps { get; private set; }

    /// <param name="here">The slot of whoever lives here; the first is the host.</param>
    public void Listen(int here)
    {
        asks = here != 0;
        office.Read<ClockMessage>(asks ? Compare : Answer);
    }

    /// <summary>The arena has gone one step further.</summary>
    public void Step() => Steps++;

    /// <summary>Once in a frame.</summary>
    public void Advance()
    {
        if (!asks)
            return;
        var time = world.Time;
        if (time.Real >= nextQuestion)
        {
            nextQuestion = time.Real + SecondsBetweenQuestions;
            office.Send(new ClockMessage(now().Match, time.Real, 0));
        }
        if (answers.Count == 0 || --framesLeft > 0)
            return;
        // After a stall this device is still behind its own time, and some answers are wrong.
        var ahead = answers.Order().ElementAt(answers.Count / 2) - madeGood;
        framesLeft =
            MatchOpening.Instance is { HasBegun: false } ? FramesBetweenAtFirst
            : Math.Abs(ahead) > Stalled ? FramesBetweenAfterStall
            : FramesBetween;
        if (Math.Abs(ahead) <= Slack || time.Scale == 0 || MatchOpening.Instance is { Waits: true })
            return;
        time.Extra = Math.Sign(ahead);
        madeGood += time.Extra;
    }

    public void Close() => office.Forget<ClockMessage>();

    private void Answer(ClockMessage question)
    {
        if (question.Match == now().Match)
            office.Send(question with { Steps = Steps });
    }

    private void Compare(ClockMessage answer)
    {
        var way = world.Time.Real - answer.Asked;
        // In a pause the host makes no steps while the answer is on its way.
        if (answer.Match != now().Match || way < 0 || answer.Steps == 0 || world.Time.Scale == 0)
            return;
        if (answers.Count == AnswersRemembered)
            answers.Dequeue();
        answers.Enqueue(answer.Steps + way / 2 / world.Time.Step - Steps + madeGood);
    }
}
