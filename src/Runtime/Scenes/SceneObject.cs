using System.Collections;

namespace Brivo.Runtime;

/// <summary>A named thing in the world: a place, a tree of children, and the components that make it do something.</summary>
/// <remarks>
/// Built in C# as the tree it makes, with an object initialiser, and inert until <see cref="World.Spawn"/> brings it to life.
/// While a simulated <see cref="Body"/> drives it, its place is kept in the world and not under its parent.
/// </remarks>
public sealed partial class SceneObject : IEnumerable
{
    private readonly List<Component> components = [];
    private readonly List<SceneObject> children = [];
    private Vector2 position;
    private float rotation;
    private Vector2 scale = Vector2.One;
    private bool active = true;
    private bool driven;
    private int layer;

    /// <param name="at">Its place under its parent.</param>
    /// <param name="turn">Its turn under its parent, in degrees.</param>
    public SceneObject(string name, int layer = 0, Vector2 at = default, float turn = 0, string tag = "")
    {
        Name = name;
        this.layer = layer;
        position = at;
        rotation = turn;
        Tag = tag;
    }

    public string Name { get; set; }

    public string Tag { get; set; } = "";

    /// <summary>0 to 31; decides what its colliders touch and what areas affect.</summary>
    public int Layer
    {
        get => layer;
        set
        {
            if (layer == value)
                return;
            layer = value;
            foreach (var component in components)
                component.LayerChanged();
        }
    }

    /// <summary>The running game that it lives in; none before it is spawned.</summary>
    public World? World { get; private set; }

    public Scene? Scene { get; internal set; }

    public SceneObject? Parent { get; private set; }

    public IReadOnlyList<SceneObject> Children => children;

    public IReadOnlyList<Component> Components => components;

    public SceneObject Root => Parent?.Root ?? this;

    /// <summary>
    /// It lives in another world that shows the same things: here only its <see cref="WorldLink"/> moves its bodies and lets it hear touches.
    /// Marked before it comes to life, with all that hangs on it.
    /// </summary>
    public bool Elsewhere
    {
        get;
        set => field = World == null ? value : throw new InvalidOperationException($"'{Name}' lives already: where is settled by then.");
    }

    /// <summary>Others ask <see cref="Life.IsAlive(SceneObject)"/>.</summary>
    internal bool Destroyed { get; private set; }

    /// <summary>What its components want to hear about touches.</summary>
    internal Ears Ears { get; private set; }

    /// <summary>Its own switch; it runs only while every object above is on too.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active == value)
                return;
            active = value;
            if (World != null && (Parent?.ActiveInTree ?? true))
                ApplyActive(value);
        }
    }

    /// <summary>It runs: it is in a world, switched on, and so is every object above.</summary>
    public bool ActiveInTree { get; private set; }

    /// <summary>Switched on with every object above, also before it runs.</summary>
    internal bool IsOn => active && Parent is not { IsOn: false };

    public void Add(Component component)
    {
        component.Object = this;
        components.Add(component);
        Ears |= component.Hooks.Ears;
        if (World != null)
            World.Roster.Admit(component);
    }

    public void Add(SceneObject child) => child.SetParent(this, keepPlace: false);

    /// <summary>Adds many children or components at once, so that a template can hold a loop or a shared set.</summary>
    public void Add(IEnumerable many)
    {
        foreach (var one in many)
            if (one is Component component)
                Add(component);
            else
                Add((SceneObject)one!);
    }

    /// <summary>Adds a component in play and returns it.</summary>
    public T With<T>(T component)
        where T : Component
    {
        Add(component);
        return component;
    }

    /// <summary>Moves the tree under another parent, or under none.</summary>
    /// <param name="keepPlace">True keeps its place in the world; false keeps its local values.</param>
    public void SetParent(SceneObject? parent, bool keepPlace = true)
    {
        parent = parent.OrNone();
        if (parent == Parent || Destroyed)
            return;
        for (var above = parent; above != null; above = above.Parent)
            if (above == this)
                throw new InvalidOperationException($"'{Name}' can't become a child of its own descendant '{parent!.Name}'.");
        var (place, turn, size) = (Position, Rotation, Scale);
        var (localPlace, localTurn) = (LocalPosition, LocalRotation);
        (Parent?.children ?? Scene?.RootList)?.Remove(this);
        Parent = parent;
        (parent?.children ?? Scene?.RootList)?.Add(this);
        if (parent != null)
            SetScene(parent.Scene);
        if (keepPlace)
        {
            Put(place, turn);
            var above = parent?.Scale ?? Vector2.One;
            scale = new Vector2(above.X == 0 ? scale.X : size.X / above.X, above.Y == 0 ? scale.Y : size.Y / above.Y);
        }
        else
            PutLocal(localPlace, localTurn);
        if (parent?.World != null && World == null)
            parent.World.Roster.Admit(this);
        else if (World != null)
        {
            foreach (var component in Tree().SelectMany(static part => part.components).ToArray())
                component.ParentChanged();
            if (Scale != size)
                ScaleChanged();
            PlaceChanged();
            ApplyActive(parent?.ActiveInTree ?? true);
        }
    }

    /// <summary>Keeps the object when its scene is replaced.</summary>
    public void KeepAcrossScenes()
    {
        SetParent(null);
        World?.Scenes.Keep(this);
    }

    /// <summary>Gone at the end of this frame.</summary>
    public void Destroy() => World?.Roster.Doom(this);

    /// <summary>Gives every component of the tree a source of chance by this seed and its place in the tree, so that two worlds draw the same for it.</summary>
    public void Sow(ulong seed)
    {
        var seeds = new Random(seed);
        foreach (var part in Tree())
        foreach (var component in part.components)
            component.Sow(seeds.Seed());
    }

    /// <summary>The object and everything under it, parents before children.</summary>
    public IEnumerable<SceneObject> Tree()
    {
        yield return this;
        for (var i = 0; i < children.Count; i++)
            foreach (var part in children[i].Tree())
                yield return part;
    }

    IEnumerator IEnumerable.GetEnumerator() => children.GetEnumerator();

    public override string ToString() => Name;

    internal void SetWorld(World world)
    {
        if (World == null && Parent is { Elsewhere: true })
            Elsewhere = true;
        World = world;
        foreach (var child in children)
            child.SetWorld(world);
    }

    internal void SetScene(Scene? scene)
    {
        Scene = scene;
        foreach (var child in children)
            child.SetScene(scene);
    }

    /// <summary>Carries the switch of the object above down the tree, first off or on for all, then the callbacks.</summary>
    internal void ApplyActive(bool above)
    {
        var changed = new List<SceneObject>();
        MarkActive(above, changed);
        foreach (var part in changed)
            for (var i = 0; i < part.components.Count; i++)
                World!.Roster.Call(part.components[i], static component => component.ApplyRunning());
    }

    internal void MarkDestroyed()
    {
        Destroyed = true;
        ActiveInTree = false;
        (Parent?.children ?? Scene?.RootList)?.Remove(this);
    }

    internal void Remove(Component component) => components.Remove(component);

    private void MarkActive(bool above, List<SceneObject> changed)
    {
        var now = above && active;
        if (now == ActiveInTree)
            return;
        ActiveInTree = now;
        // What appears has not travelled there from where it was seen last.
        before = default;
        changed.Add(this);
        if (!now)
            World!.Routines.Stop(this);
        foreach (var child in children)
            child.MarkActive(now, changed);
    }
}
