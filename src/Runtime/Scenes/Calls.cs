using System.Reflection;

namespace Brivo.Runtime;

/// <summary>The delayed calls of one world, in the order in which they fall due.</summary>
internal sealed class Calls(WorldTime clock)
{
    private readonly PriorityQueue<Call, (double Due, long Order)> queue = new();
    private readonly Dictionary<Component, List<Call>> pending = [];
    private long order;
    private double earliest;

    public void Add(Component owner, Action operation, float seconds, float every)
    {
        if (owner.Destroyed)
            return;
        var call = new Call(owner, operation, every, Math.Max(clock.After(Math.Max(0, seconds)), earliest));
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
            if (operation == null || own[i].Operation!.Method == operation)
            {
                own[i].Cancel();
                own.RemoveAt(i);
            }
        if (own.Count == 0)
            pending.Remove(owner);
    }

    public bool IsPending(Component owner, MethodInfo operation) =>
        pending.TryGetValue(owner, out var own) && own.Exists(call => call.Operation!.Method == operation);

    public void RunDue()
    {
        // What a call asks for at once comes in the next frame, so that no call can hold this one up for ever.
        earliest = clock.After(0.0002);
        while (queue.TryPeek(out var call, out var place) && clock.HasCome(place.Due))
        {
            queue.Dequeue();
            if (call is not { Owner: { } owner, Operation: { } operation })
                continue;
            if (call.Every > 0)
            {
                call.Due = Math.Round(call.Due + Math.Max(call.Every, 0.001), 4);
                queue.Enqueue(call, (call.Due, order++));
            }
            else
                Forget(owner, call);
            try
            {
                operation();
            }
            catch (Exception fault) when (owner.World.Forgives(fault)) { }
        }
    }

    private void Forget(Component owner, Call call)
    {
        var own = pending[owner];
        own.Remove(call);
        if (own.Count == 0)
            pending.Remove(owner);
    }

    private sealed class Call(Component owner, Action operation, float every, double due)
    {
        public readonly float Every = every;
        public double Due = due;

        public Component? Owner { get; private set; } = owner;

        public Action? Operation { get; private set; } = operation;

        /// <summary>It stays in its place until it would have been due, and a whole scene may hang on its owner: it lets go of him now.</summary>
        public void Cancel() => (Owner, Operation) = (null, null);
    }
}
