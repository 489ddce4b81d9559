namespace Brivo.Runtime;

/// <summary>All components that live in a world, from their first call to their last, in the order in which they came.</summary>
internal sealed class Roster(World world)
{
    private readonly List<Component> steppers = [];
    private readonly List<Component> framers = [];
    private readonly List<Component> lateFramers = [];
    private readonly List<Component> awaitingStart = [];
    private readonly List<object> doomed = [];
    private long arrivals;
    private bool littered;

    /// <summary>Brings freshly built trees to life: all of them are created before anything in them is switched on.</summary>
    public void Admit(params SceneObject[] roots)
    {
        foreach (var root in roots)
        {
            if (root.Destroyed || root.World != null)
                throw new InvalidOperationException($"'{root.Name}' has lived already: build a fresh one.");
            root.SetWorld(world);
            if (root.Parent == null)
                world.Scenes.Current.Add(root);
        }
        using var visit = world.Enter();
        // What lived already when it was hung into a fresh tree is not created again.
        Admit(roots.SelectMany(root => root.Tree()).SelectMany(part => part.Components).Where(component => !component.Created).ToArray());
        foreach (var root in roots)
            if (!root.Destroyed)
                root.ApplyActive(root.Parent?.ActiveInTree ?? true);
    }

    public void Admit(params Component[] fresh)
    {
        foreach (var component in fresh)
        {
            component.Serial = arrivals++;
            var hooks = component.Hooks;
            if (hooks.Step)
                steppers.Add(component);
            if (hooks.Frame)
                framers.Add(component);
            if (hooks.LateFrame)
                lateFramers.Add(component);
        }
        foreach (var component in fresh)
            Call(component, static one => one.Create());
        foreach (var component in fresh)
            Call(component, static one => one.ApplyRunning());
    }

    public void AwaitStart(Component component) => awaitingStart.Add(component);

    /// <summary>Starts what began to run since the last time.</summary>
    public void Start()
    {
        for (var i = 0; i < awaitingStart.Count; i++)
            Call(awaitingStart[i], static component => component.StartOnce());
        awaitingStart.Clear();
    }

    public void Step() => Call(steppers, static component => component.OnStep());

    public void Frame() => Call(framers, static component => component.OnFrame());

    public void LateFrame() => Call(lateFramers, static component => component.OnLateFrame());

    /// <summary>Ends an object or a component with this frame.</summary>
    public void Doom(object thing) => doomed.Add(thing);

    /// <summary>Ends whatever is doomed, also by the end of others.</summary>
    public void Bury()
    {
        for (var i = 0; i < doomed.Count; i++)
        {
            if (doomed[i] is SceneObject thing)
                End(thing);
            else if (doomed[i] is Component { Destroyed: false } component)
            {
                End([component]);
                component.Object.Remove(component);
            }
        }
        doomed.Clear();
        if (!littered)
            return;
        littered = false;
        steppers.RemoveAll(static component => component.Destroyed);
        framers.RemoveAll(static component => component.Destroyed);
        lateFramers.RemoveAll(static component => component.Destroyed);
    }

    /// <summary>Ends an object at once, with everything under it and whatever its end hangs there.</summary>
    public void End(SceneObject thing)
    {
        if (thing.Destroyed)
            return;
        var parts = new HashSet<SceneObject>();
        while (thing.Tree().Where(parts.Add).ToArray() is { Length: > 0 } more)
            End(more.SelectMany(static part => part.Components).Where(static component => !component.Destroyed).ToArray());
        foreach (var part in parts)
            part.MarkDestroyed();
    }

    /// <summary>Until the last has ended, each still finds the others.</summary>
    private void End(Component[] components)
    {
        littered = true;
        foreach (var component in components)
            Call(component, static one => one.Halt());
        foreach (var component in components)
            Call(component, static one => one.OnDestroy());
        foreach (var component in components)
        {
            component.Destroyed = true;
            world.Calls.Cancel(component, null);
            world.Routines.Stop(component);
        }
    }

    /// <summary>Those that come in the meantime are called from the next time on.</summary>
    private void Call(List<Component> components, Action<Component> operation)
    {
        var count = components.Count;
        for (var i = 0; i < count; i++)
            if (components[i] is { Running: true, Started: true } component)
                Call(component, operation);
    }

    /// <summary>What goes wrong in one component is kept from the others.</summary>
    public void Call(Component component, Action<Component> operation)
    {
        try
        {
            operation(component);
        }
        catch (Exception fault) when (world.Forgives(fault)) { }
    }
}
