using System.Collections;

namespace Brivo.Runtime;

/// <summary>What a routine can wait for: <c>yield return Wait.Seconds(2)</c>. A plain <c>yield return null</c> waits for the next frame.</summary>
public abstract class Wait
{
    public static readonly Wait Frame = new Until(static () => true);

    /// <summary>After this frame's late callbacks.</summary>
    public static readonly Wait EndOfFrame = new FrameEnd();

    public static Wait Seconds(float seconds) => new Time(seconds, false);

    /// <summary>Goes on while the play stands still.</summary>
    public static Wait RealSeconds(float seconds) => new Time(seconds, true);

    /// <summary>Asked once a frame, from the next one on.</summary>
    public static Wait For(Func<bool> condition) => new Until(condition);

    internal sealed class Time(float seconds, bool real) : Wait
    {
        public readonly float Length = seconds;
        public readonly bool Real = real;
    }

    internal sealed class Until(Func<bool> condition) : Wait
    {
        public readonly Func<bool> Condition = condition;
    }

    internal sealed class FrameEnd : Wait;
}

/// <summary>A running routine; another routine can wait for it by yielding it.</summary>
public sealed class Routine
{
    internal readonly Component Host;
    internal readonly Stack<IEnumerator> Steps = new();
    internal object? Waiting;
    internal double Until;

    internal Routine(Component host, IEnumerator steps)
    {
        Host = host;
        Steps.Push(steps);
    }

    public bool Done { get; internal set; }

    public void Stop() => Done = true;
}

/// <summary>The routines of one world, resumed once a frame in the order in which they began.</summary>
internal sealed class Routines(Clock clock)
{
    private readonly List<Routine> running = [];

    public Routine Start(Component host, IEnumerator steps)
    {
        var routine = new Routine(host, steps);
        running.Add(routine);
        Advance(routine);
        return routine;
    }

    public void Stop(Component host)
    {
        foreach (var routine in running)
            if (routine.Host == host)
                routine.Stop();
    }

    public void RunDue(bool endOfFrame)
    {
        var count = running.Count;
        for (var i = 0; i < count; i++)
        {
            var routine = running[i];
            if (routine.Host.Destroyed || !routine.Host.Object.ActiveInTree)
                routine.Stop();
            if (!routine.Done && IsDue(routine, endOfFrame))
                Advance(routine);
        }
        running.RemoveAll(static routine => routine.Done);
    }

    private bool IsDue(Routine routine, bool endOfFrame) => routine.Waiting switch
    {
        Wait.FrameEnd => endOfFrame,
        _ when endOfFrame => false,
        Wait.Time time => (time.Real ? clock.Real : clock.Now) >= routine.Until - 1e-6,
        Wait.Until until => until.Condition(),
        Routine other => other.Done,
        _ => true,
    };

    private void Advance(Routine routine)
    {
        while (!routine.Done)
        {
            if (!routine.Steps.TryPeek(out var steps))
            {
                routine.Stop();
                return;
            }
            if (!steps.MoveNext())
            {
                routine.Steps.Pop();
                continue;
            }
            if (steps.Current is IEnumerator inner)
            {
                routine.Steps.Push(inner);
                continue;
            }
            routine.Waiting = steps.Current;
            if (routine.Waiting is Wait.Time time)
                routine.Until = (time.Real ? clock.Real : clock.Now) + time.Length;
            return;
        }
    }
}
