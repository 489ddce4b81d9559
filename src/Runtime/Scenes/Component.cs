using System.Collections;

namespace Brivo.Runtime;

/// <summary>One ability of an object. The world calls the On… operations that a component overrides, and no others.</summary>
public abstract class Component
{
    private bool enabled = true;
    private Hooks? hooks;
    private Random? ownRandom;

    /// <summary>The object that it sits on.</summary>
    public SceneObject Object { get; internal set; } = null!;

    public World World => Object.World ?? throw new InvalidOperationException($"'{Object.Name}' is not in a world yet.");

    /// <summary>Its own switch. Off, it gets no steps and frames, but contacts still reach it and its delayed calls go on.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value)
                return;
            enabled = value;
            ApplyRunning();
        }
    }

    /// <summary>Created, switched on, and so is every object above.</summary>
    public bool Running { get; private set; }

    /// <summary>For what it decides by chance. Nobody else draws from it, so it goes the same way however often they do: see <see cref="SceneObject.Sow"/>.</summary>
    protected Random OwnRandom => ownRandom ??= new(World.Random.Seed());

    internal bool Destroyed { get; set; }

    internal bool Created { get; private set; }

    internal bool Started { get; private set; }

    internal long Serial { get; set; }

    internal Hooks Hooks => hooks ??= Hooks.Of(GetType());

    /// <summary>Once, when it enters the world, before anything in its tree starts.</summary>
    protected internal virtual void OnCreate() { }

    /// <summary>Whenever it begins to run.</summary>
    protected internal virtual void OnEnable() { }

    /// <summary>Once, before the first step or frame in which it runs.</summary>
    protected internal virtual void OnStart() { }

    /// <summary>Every physics step, before the solver.</summary>
    protected internal virtual void OnStep() { }

    /// <summary>Every frame, after the physics steps that were due.</summary>
    protected internal virtual void OnFrame() { }

    /// <summary>Every frame, after the delayed calls and tweens.</summary>
    protected internal virtual void OnLateFrame() { }

    /// <summary>Whenever it stops running.</summary>
    protected internal virtual void OnDisable() { }

    /// <summary>Once, when it or its object is destroyed.</summary>
    protected internal virtual void OnDestroy() { }

    protected internal virtual void OnContactBegin(in Contact contact) { }

    protected internal virtual void OnContactStay(in Contact contact) { }

    protected internal virtual void OnContactEnd(in Contact contact) { }

    /// <summary>Another collider came into a trigger of this object, or this object into the other's trigger.</summary>
    protected internal virtual void OnTriggerBegin(Collider other) { }

    protected internal virtual void OnTriggerStay(Collider other) { }

    protected internal virtual void OnTriggerEnd(Collider other) { }

    /// <summary>Calls an operation after some seconds of play. It goes on while the component is off.</summary>
    public void Later(Action operation, float seconds) => World.Calls.Add(this, operation, seconds, 0);

    /// <summary>Calls an operation after some seconds of play, and again every so often.</summary>
    public void Repeat(Action operation, float first, float every) => World.Calls.Add(this, operation, first, every);

    /// <summary>Cancels every pending call of one operation.</summary>
    public void Cancel(Action operation) => World.Calls.Cancel(this, operation.Method);

    /// <summary>Cancels every pending call of this component.</summary>
    public void CancelAll() => World.Calls.Cancel(this, null);

    public bool IsPending(Action operation) => World.Calls.IsPending(this, operation.Method);

    /// <summary>Runs a routine on this component; it ends with the object, or when the object is switched off.</summary>
    public Routine Run(IEnumerator steps) => World.Routines.Start(this, steps);

    /// <summary>Brings a copy of a template to life, as <see cref="World.Spawn"/> does; it lives where this object lives.</summary>
    public SceneObject Spawn(SceneObject fresh, Vector2 position, float rotation = 0, SceneObject? parent = null)
    {
        fresh.Elsewhere |= Object.Elsewhere;
        return World.Spawn(fresh, position, rotation, parent);
    }

    /// <summary>Removes only this component, at the end of the frame.</summary>
    public void Destroy() => World.Roster.Doom(this);

    public override string ToString() => $"{GetType().Name} of '{Object?.Name}'";

    /// <summary>The object's place was set by code.</summary>
    internal virtual void PlaceChanged() { }

    /// <summary>The object's size in the world changed.</summary>
    internal virtual void ScaleChanged() { }

    internal virtual void LayerChanged() { }

    /// <summary>The object, or one above it, hangs under another parent now.</summary>
    internal virtual void ParentChanged() { }

    internal void Sow(ulong seed) => ownRandom = new(seed);

    internal void Create()
    {
        Created = true;
        OnCreate();
    }

    internal void ApplyRunning()
    {
        var now = Created && enabled && !Destroyed && Object.ActiveInTree;
        if (now == Running)
            return;
        Running = now;
        if (now)
        {
            if (!Started)
                World.Roster.AwaitStart(this);
            OnEnable();
        }
        else
            OnDisable();
    }

    internal void StartOnce()
    {
        if (Started || !Running)
            return;
        Started = true;
        OnStart();
    }

    internal void Halt()
    {
        if (!Running)
            return;
        Running = false;
        OnDisable();
    }
}
