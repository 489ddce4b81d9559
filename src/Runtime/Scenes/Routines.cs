using System.Collections;

namespace Brivo.Runtime;

/// <summary>The routines of one world, resumed once a frame in the order in which they began.</summary>
internal sealed class Routines(WorldTime clock)
{
    private readonly List<Routine> running = [];

    /// <summary>Runs the first part at once. On an object that is off, nothing begins.</summary>
    public Routine Start(Component host, IEnumerator steps)
    {
        var routine = new Routine(host, steps, clock);
        if (host.Destroyed || !host.Object.IsOn)
        {
            routine.Stop();
            return routine;
        }
        running.Add(routine);
        routine.Advance();
        return routine;
    }

    public void Stop(Component host)
    {
        foreach (var routine in running)
            if (routine.Host == host)
                routine.Stop();
    }

    public void Stop(SceneObject place)
    {
        foreach (var routine in running)
            if (routine.Host.Object == place)
                routine.Stop();
    }

    public void RunDue()
    {
        var count = running.Count;
        for (var i = 0; i < count; i++)
            try
            {
                if (running[i] is { Done: false, IsDue: true })
                    running[i].Advance();
            }
            catch (Exception fault) when (running[i].Host.World.Forgives(fault))
            {
                running[i].Stop();
            }
        running.RemoveAll(static routine => routine.Done);
    }
}
