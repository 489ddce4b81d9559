namespace Brivo.Net;

/// <summary>What has happened on the other device, in its order. It is done here when the copies have come to that moment.</summary>
internal sealed class Diary(int match)
{
    private const double LongestWaitSeconds = 0.2;

    /// <summary>By how much something may be ahead of what is seen here: no line holds up the one for longer, and not the other.</summary>
    private const double MostSecondsAhead = 10;

    private readonly Queue<(double Time, Action Do, Func<bool> CanBe, Action Refuse)> entries = new();

    /// <summary>Since when the next one waits, in seconds of play.</summary>
    private double? waiting;

    /// <summary>From now on, writes down what is told of one kind.</summary>
    /// <param name="isLate">What has been seen here before, and is done at once.</param>
    /// <param name="canBe">It can be done; else it waits for a moment, and all that came after it.</param>
    public void Read<T>(PostOffice office, Action<T> act, Predicate<T>? isLate = null, Predicate<T>? canBe = null)
        where T : struct, IEvent
    {
        var told = new Queue<T>();
        // One for all of a kind: so nothing is made when something is told.
        Action next = () => act(told.Dequeue());
        Func<bool> nextCanBe = () => canBe?.Invoke(told.Peek()) != false;
        Action refuseNext = () =>
        {
            told.Dequeue();
            office.Dropped.Tell(T.Kind);
        };
        office.Read<T>(message =>
        {
            if (message.Moment.Match != match)
                return;
            if (isLate?.Invoke(message) == true)
            {
                act(message);
                return;
            }
            told.Enqueue(message);
            entries.Enqueue((message.Moment.Time, next, nextCanBe, refuseNext));
        });
    }

    /// <summary>Does all that has happened until then.</summary>
    /// <param name="play">Seconds of play on this device: in a pause, what one waits for doesn't come either.</param>
    /// <returns>Until when it has all been done.</returns>
    public double PlayUntil(double time, double play)
    {
        // Before anything is seen, nothing is ahead of it.
        while (double.IsFinite(time) && entries.TryPeek(out var first) && first.Time > time + MostSecondsAhead)
            entries.Dequeue().Refuse();
        while (entries.TryPeek(out var next) && next.Time <= time)
        {
            if (!next.CanBe() && play < (waiting ??= play) + LongestWaitSeconds)
                return Math.BitDecrement(next.Time);
            waiting = null;
            entries.Dequeue().Do();
        }
        return time;
    }
}
