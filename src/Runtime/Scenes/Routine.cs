using System.Collections;

namespace Brivo.Runtime;

/// <summary>A running routine; another routine can wait for it by yielding it.</summary>
public sealed class Routine
{
    private readonly WorldTime clock;
    private readonly Stack<IEnumerator> steps = new();
    private object? waiting;
    private long since;
    private double until;

    internal Routine(Component host, IEnumerator steps, WorldTime clock)
    {
        Host = host;
        this.clock = clock;
        this.steps.Push(steps);
    }

    public bool Done { get; private set; }

    internal Component Host { get; }

    public void Stop() => Done = true;

    internal bool IsDue =>
        waiting switch
        {
            _ when clock.Frame == since => false,
            Wait.Time => clock.HasCome(until),
            Wait.Until other => other.Condition(),
            Routine other => other.Done,
            _ => true,
        };

    /// <summary>Goes on to the next thing that it waits for, or to its end.</summary>
    internal void Advance()
    {
        while (!Done && steps.TryPeek(out var current))
            if (!current.MoveNext())
                steps.Pop();
            else if (current.Current is IEnumerator inner)
                steps.Push(inner);
            else
            {
                (waiting, since) = (current.Current, clock.Frame);
                if (waiting is Wait.Time time)
                    until = clock.After(time.Length);
                return;
            }
        Stop();
    }
}
