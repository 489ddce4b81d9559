namespace Brivo.Runtime;

/// <summary>One running game: its scenes, clock, physics, chance, sounds, hands and stores. Nothing lives outside it.</summary>
public sealed class World : IDisposable
{
    [ThreadStatic]
    private static World? current;

    private readonly Dictionary<Type, Component> shared = [];
    private readonly HashSet<string> faults = [];

    /// <summary>Seconds of play that physics steps have yet to cover.</summary>
    private double unstepped;

    /// <summary>Real seconds that frames have yet to cover.</summary>
    private double unplayed;

    /// <param name="seed">The same seed and the same input give the same game.</param>
    /// <param name="folder">Where the player's data is kept; none keeps it in memory only.</param>
    public World(ulong seed = 1, string? folder = null)
    {
        SystemMemory.KeepLittle();
        Folder = folder;
        Random = new Random(seed);
        EffectRandom = new Random(~seed);
        Roster = new Roster(this);
        Calls = new Calls(Time);
        Routines = new Routines(Time);
        Scenes = new Scenes(this);
        Interpolation = new FrameInterpolation(Scenes, Stage);
        Physics = new Physics(this);
        Tweens = new Tweens(this);
        Sounds = new Sounds(Time, EffectRandom);
        Preferences = new Preferences(folder, Log);
        Saves = new Saves(folder, Log);
        Assets = new Assets(this);
        Pages = new Pages(this);
    }

    /// <summary>The world that is being stepped on this thread.</summary>
    public static World Current => current ?? throw new InvalidOperationException("No world is running here: enter one first.");

    /// <summary>The world that is being stepped on this thread, if any.</summary>
    public static World? Running => current;

    /// <summary>Where the player's data is kept; none: in memory only.</summary>
    public string? Folder { get; }

    public WorldTime Time { get; } = new();

    public Scenes Scenes { get; }

    public Physics Physics { get; private set; }

    /// <summary>For all that decides how the play goes.</summary>
    public Random Random { get; }

    /// <summary>For what is only seen or heard, so that the play goes the same way whoever looks and listens.</summary>
    public Random EffectRandom { get; }

    public Tweens Tweens { get; }

    public Sounds Sounds { get; }

    public Stage Stage { get; } = new();

    public PlayerInput Input { get; } = new();

    public Pages Pages { get; }

    public Preferences Preferences { get; }

    public Saves Saves { get; }

    public Assets Assets { get; }

    public Log Log { get; } = new();

    /// <summary>A fault in one component goes to the log and the game plays on; off, it ends the frame, as tests want it.</summary>
    public bool PlaysOn { get; set; }

    internal Roster Roster { get; }

    internal FrameInterpolation Interpolation { get; }

    internal Calls Calls { get; }

    internal Routines Routines { get; }

    /// <summary>Makes this the current world until the result is disposed of; for code that is not called by the world itself.</summary>
    public Visit Enter()
    {
        var visit = new Visit(current);
        current = this;
        return visit;
    }

    /// <summary>Brings a freshly built tree to life: all of it is created before anything in it starts.</summary>
    /// <param name="position">In the world, like the rotation; the size is the template's own under the parent.</param>
    public SceneObject Spawn(SceneObject fresh, Vector2 position, float rotation = 0, SceneObject? parent = null)
    {
        fresh.LocalPosition = parent?.ToLocal(position) ?? position;
        fresh.LocalRotation = parent?.ToLocalRotation(rotation) ?? rotation;
        return Spawn(fresh, parent);
    }

    /// <summary>Brings a freshly built tree to life where its template puts it.</summary>
    public SceneObject Spawn(SceneObject fresh, SceneObject? parent = null)
    {
        if (parent != null)
            fresh.SetParent(parent, keepPlace: false);
        else
            Roster.Admit(fresh);
        return fresh;
    }

    /// <summary>One frame: events, the physics steps that are due, frame callbacks, delayed calls, routines, tweens, late callbacks.</summary>
    public void Frame(float realSeconds)
    {
        var extra = Time.Extra;
        Time.Extra = 0;
        Frame(realSeconds, extra < 0 ? 0 : realSeconds);
        if (extra > 0)
            Frame(0, realSeconds);
    }

    /// <summary>As many frames as fit into the time since the last call, at the clock's frame rate; what is left over counts next time.</summary>
    /// <returns>How far the time has come from the last frame to the next, from 0 to 1.</returns>
    public float Run(double realSeconds)
    {
        unplayed = Math.Min(unplayed + realSeconds, Time.MaxFrame);
        // A frame may change the rate of the next.
        for (double length; unplayed >= (length = 1.0 / Time.FrameRate) - 1e-6; unplayed -= length)
        {
            Interpolation.Remember();
            Frame((float)length);
        }
        return (float)Math.Max(0, unplayed * Time.FrameRate);
    }

    /// <summary>Tells each fault once, however often it comes.</summary>
    internal bool Forgives(Exception fault)
    {
        if (PlaysOn && faults.Add(fault.ToString()))
            Log.Error(fault.ToString());
        return PlaysOn;
    }

    /// <summary>Plays some seconds at full speed, a frame for each physics step.</summary>
    public void Play(float seconds)
    {
        for (var frames = (int)Math.Round(seconds / Time.Step); frames > 0; frames--)
            Frame(Time.Step);
    }

    /// <summary>Makes a component the one of its type that the whole game can ask for.</summary>
    public void Share<T>(T component)
        where T : Component => shared[typeof(T)] = component;

    /// <summary>The shared component of a type; none once it is gone.</summary>
    public T? Shared<T>()
        where T : Component => shared.TryGetValue(typeof(T), out var found) && !found.Destroyed ? (T)found : null;

    /// <summary>The first component of a type in the scene, in the order of its tree.</summary>
    public T? Find<T>(bool withInactive = false)
        where T : class
    {
        foreach (var scene in Scenes.All)
        foreach (var root in scene.RootList)
            if (root.GetBelow<T>(withInactive) is { } found)
                return found;
        return null;
    }

    public List<T> FindAll<T>(bool withInactive = false)
        where T : class => Roots().SelectMany(root => root.GetAllBelow<T>(withInactive)).ToList();

    /// <summary>The first active object of a name.</summary>
    public SceneObject? Find(string name) => Everything().FirstOrDefault(thing => thing.Name == name);

    public SceneObject? FindTagged(string tag) => Everything().FirstOrDefault(thing => thing.Tag == tag);

    /// <summary>All roots: those of the scene, then those that outlive it.</summary>
    public IEnumerable<SceneObject> Roots() => Scenes.All.SelectMany(static scene => scene.RootList);

    public void Dispose()
    {
        using var visit = Enter();
        foreach (var root in Roots().ToArray())
            Roster.End(root);
        Save();
    }

    /// <summary>Writes what players have chosen and won.</summary>
    internal void Save()
    {
        Preferences.Flush();
        Saves.Flush();
    }

    /// <summary>Between two scenes: nothing of the last one is felt in the next. A solver that has been used would go on a little differently.</summary>
    internal void BeginAnew()
    {
        Time.Restore();
        unstepped = 0;
        Physics = new Physics(this) { Layers = Physics.Layers };
        Sounds.Muted = false;
        Pages.ForgetEnded();
        foreach (var (type, component) in shared)
            if (component.Destroyed)
                shared.Remove(type);
    }

    private void Frame(float realSeconds, float playSeconds)
    {
        using var visit = Enter();
        // Before a new scene comes, so that nothing asked for in the old one ends up in it.
        Assets.Answer();
        Scenes.LoadWanted();
        Time.Frame++;
        Time.RealDelta = realSeconds;
        Time.Real += realSeconds;
        Input.BeginFrame(Time.Real, realSeconds);
        try
        {
            Pages.BeginFrame();
            Input.Heard.Tell();
        }
        catch (Exception fault) when (Forgives(fault)) { }
        var play = Math.Min(playSeconds * Time.Scale, Time.MaxFrame);
        unstepped += play;
        while (unstepped >= Time.Step - 1e-6 && Time.Scale > 0)
            Step(Time.Step);
        Time.Delta = play;
        Roster.Start();
        Roster.Frame();
        if (Time.Scale > 0)
            Calls.RunDue();
        Routines.RunDue();
        Tweens.Advance(play, realSeconds);
        Roster.Start();
        Roster.LateFrame();
        Sounds.EndFrame();
        Roster.Bury();
    }

    private void Step(float seconds)
    {
        unstepped -= seconds;
        Time.Now += seconds;
        Time.Delta = seconds;
        Roster.Start();
        Tweens.Step(seconds);
        Roster.Step();
        // What a step callback made may touch something at once, and has started by then.
        Roster.Start();
        Physics.Step(seconds);
    }

    private IEnumerable<SceneObject> Everything() => Roots().SelectMany(root => root.Tree()).Where(static thing => thing.IsOn);

    /// <summary>A stay in a world; leaving restores the one before.</summary>
    public readonly struct Visit(World? before) : IDisposable
    {
        public void Dispose() => current = before;
    }
}
