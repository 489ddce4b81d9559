namespace Brivo.Net;

/// <summary>What has happened on the other device, in its order. It is done here when the copies have come to that moment.</summary>
internal sealed class Diary(int match)
{
    private readonly Queue<(double Time, Action Do)> entries = new();

    /// <summary>From now on, writes down what is told of one kind.</summary>
    /// <param name="isLate">What has been seen here before, and is done at once.</param>
    public void Read<T>(PostOffice office, Action<T> act, Predicate<T>? isLate = null)
        where T : struct, IEvent
    {
        var told = new Queue<T>();
        // One for all of a kind: so nothing is made when something is told.
        Action next = () => act(told.Dequeue());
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
            entries.Enqueue((message.Moment.Time, next));
        });
    }

    /// <summary>Does all that has happened until then.</summary>
    public void PlayUntil(double time)
    {
        while (entries.TryPeek(out var next) && next.Time <= time)
            entries.Dequeue().Do();
    }
}
