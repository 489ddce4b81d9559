using System.Reflection;

namespace Brivo.Runtime;

/// <summary>The delayed calls of one world, in the order in which they fall due.</summary>
internal sealed class Calls(Clock clock)
{
    private readonly PriorityQueue<Call, (double Due, long Order)> queue = new();
    private readonly Dictionary<Component, List<Call>> pending = [];
    private long order;

    public void Add(Component owner, Action operation, float seconds, float every)
    {
        var call = new Call(owner, operation, every, clock.Now + Math.Max(0, seconds));
        if (!pending.TryGetValue(owner, out var own))
            pending[owner] = own = [];
        own.Add(call);
        queue.Enqueue(call, (call.Due, order++));
    }

    public void Cancel(Component owner, MethodInfo? operation)
    {
        if (!pending.TryGetValue(owner, out var own))
            return;
        for (var i = own.Count - 1; i >= 0; i--)
            if (operation == null || own[i].Operation.Method == operation)
            {
                own[i].Cancelled = true;
                own.RemoveAt(i);
            }
        if (own.Count == 0)
            pending.Remove(owner);
    }

    public bool IsPending(Component owner, MethodInfo operation) =>
        pending.TryGetValue(owner, out var own) && own.Exists(call => call.Operation.Method == operation);

    public void RunDue()
    {
        // What a call schedules for "at once" waits for the next frame, so that no call can hold the frame up for ever.
        var last = order;
        while (queue.TryPeek(out var call, out var place) && place.Due <= clock.Now + 1e-6)
        {
            if (place.Order >= last && call.Every <= 0)
                break;
            queue.Dequeue();
            if (call.Cancelled)
                continue;
            if (call.Every > 0)
            {
                call.Due += call.Every;
                queue.Enqueue(call, (call.Due, order++));
            }
            else
                Forget(call);
            call.Operation();
        }
    }

    private void Forget(Call call)
    {
        var own = pending[call.Owner];
        own.Remove(call);
        if (own.Count == 0)
            pending.Remove(call.Owner);
    }

    private sealed class Call(Component owner, Action operation, float every, double due)
    {
        public readonly Component Owner = owner;
        public readonly Action Operation = operation;
        public readonly float Every = every;
        public double Due = due;
        public bool Cancelled;
    }
}
