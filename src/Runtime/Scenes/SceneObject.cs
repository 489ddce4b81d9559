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

    /// <summary>False once it is destroyed: ask <see cref="Life.IsAlive(SceneObject)"/> where a reference may be stale.</summary>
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

    public bool ActiveInTree { get; private set; }

    /// <summary>Draw order among equals and nothing else: the world is flat.</summary>
    public float Depth { get; set; }

    public Vector2 LocalPosition
    {
        get => driven && Parent != null ? Parent.ToLocal(position) : position;
        set
        {
            position = driven && Parent != null ? Parent.ToWorld(value) : value;
            PlaceChanged();
        }
    }

    /// <summary>Degrees, counter-clockwise, unwrapped.</summary>
    public float LocalRotation
    {
        get => driven && Parent != null ? Parent.ToLocalRotation(rotation) : rotation;
        set
        {
            rotation = driven && Parent != null ? Parent.ToWorldRotation(value) : value;
            PlaceChanged();
        }
    }

    public Vector2 LocalScale
    {
        get => scale;
        set
        {
            if (scale == value)
                return;
            scale = value;
            ScaleChanged();
        }
    }

    /// <summary>Place in the world. Setting it puts the object there at once, without travel.</summary>
    public Vector2 Position
    {
        get => driven || Parent == null ? position : Parent.ToWorld(position);
        set
        {
            position = driven || Parent == null ? value : Parent.ToLocal(value);
            PlaceChanged();
        }
    }

    public float Rotation
    {
        get => driven || Parent == null ? rotation : Parent.ToWorldRotation(rotation);
        set
        {
            rotation = driven || Parent == null ? value : Parent.ToLocalRotation(value);
            PlaceChanged();
        }
    }

    public Vector2 Scale => Parent == null ? scale : Parent.Scale * scale;

    /// <summary>The object's own x axis in the world, of length 1.</summary>
    public Vector2 Right => Turn(Vector2.UnitX, Rotation);

    /// <summary>The object's own y axis in the world, of length 1.</summary>
    public Vector2 Up => Turn(Vector2.UnitY, Rotation);

    public Vector2 ToWorld(Vector2 local) => Position + Turn(local * Scale, Rotation);

    public Vector2 ToLocal(Vector2 world)
    {
        var flat = Turn(world - Position, -Rotation);
        var size = Scale;
        return new Vector2(size.X == 0 ? 0 : flat.X / size.X, size.Y == 0 ? 0 : flat.Y / size.Y);
    }

    /// <summary>Puts the whole tree elsewhere, its simulated bodies included, each by the same offset.</summary>
    public void Carry(Vector2 offset)
    {
        foreach (var part in Tree())
            if (part.driven)
                part.Position += offset;
        if (!driven)
            Position += offset;
    }

    public void Add(Component component)
    {
        component.Object = this;
        components.Add(component);
        Ears |= component.Hooks.Ears;
        if (World != null)
            World.Enter([component]);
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
    public T With<T>(T component) where T : Component
    {
        Add(component);
        return component;
    }

    /// <summary>Moves the tree under another parent, or under none.</summary>
    /// <param name="keepPlace">True keeps its place in the world; false keeps its local values.</param>
    public void SetParent(SceneObject? parent, bool keepPlace = true)
    {
        if (parent == Parent)
            return;
        for (var above = parent; above != null; above = above.Parent)
            if (above == this)
                throw new InvalidOperationException($"'{Name}' can't become a child of its own descendant '{parent!.Name}'.");
        var (worldPosition, worldRotation, worldScale) = (Position, Rotation, Scale);
        (Parent?.children ?? Scene?.RootList)?.Remove(this);
        Parent = parent;
        (parent?.children ?? Scene?.RootList)?.Add(this);
        if (parent != null)
            SetScene(parent.Scene);
        if (!driven && keepPlace)
        {
            position = parent == null ? worldPosition : parent.ToLocal(worldPosition);
            rotation = parent == null ? worldRotation : parent.ToLocalRotation(worldRotation);
        }
        if (keepPlace)
        {
            var above = parent?.Scale ?? Vector2.One;
            scale = new Vector2(above.X == 0 ? scale.X : worldScale.X / above.X, above.Y == 0 ? scale.Y : worldScale.Y / above.Y);
        }
        if (parent?.World != null && World == null)
            parent.World.Enter(this);
        else if (World != null)
        {
            if (Scale != worldScale)
                ScaleChanged();
            PlaceChanged();
            foreach (var component in Tree().SelectMany(part => part.components).ToArray())
                component.ParentChanged();
            ApplyActive(parent?.ActiveInTree ?? true);
        }
    }

    /// <summary>Keeps the object when its scene is replaced.</summary>
    public void KeepAcrossScenes()
    {
        SetParent(null);
        World?.Scenes.Keep(this);
    }

    /// <summary>Gone at the end of this frame, or after some seconds of play.</summary>
    public void Destroy(float after = 0) => World?.Destroy(this, after);

    public T? Get<T>() where T : class
    {
        foreach (var component in components)
            if (component is T wanted && !component.Destroyed)
                return wanted;
        return null;
    }

    /// <summary>The component that a template is known to have; an error names what is missing.</summary>
    public T Need<T>() where T : class =>
        Get<T>() ?? throw new InvalidOperationException($"'{Name}' has no {typeof(T).Name}.");

    public IEnumerable<T> GetAll<T>() where T : class => components.OfType<T>();

    /// <summary>The first on the object itself or on its nearest ancestor that has one.</summary>
    public T? GetAbove<T>() where T : class => Get<T>() ?? Parent?.GetAbove<T>();

    /// <summary>The first in the tree, the object itself included, parents before children.</summary>
    public T? GetBelow<T>(bool withInactive = false) where T : class
    {
        if (!withInactive && !ActiveInTree && World != null)
            return null;
        if (Get<T>() is { } own)
            return own;
        foreach (var child in children)
            if (child.GetBelow<T>(withInactive) is { } found)
                return found;
        return null;
    }

    /// <summary>All in the tree, the object itself included, in the order of the tree.</summary>
    public List<T> GetAllBelow<T>(bool withInactive = false) where T : class
    {
        var found = new List<T>();
        Collect(found, withInactive);
        return found;
    }

    /// <summary>A child by name, at any depth; none if there is none.</summary>
    public SceneObject? Find(string name) => Tree().Skip(1).FirstOrDefault(part => part.Name == name);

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

    internal static Vector2 Turn(Vector2 vector, float degrees)
    {
        if (degrees == 0)
            return vector;
        var (sin, cos) = MathF.SinCos(MathHelper.ToRadians(degrees));
        return new Vector2(vector.X * cos - vector.Y * sin, vector.X * sin + vector.Y * cos);
    }

    /// <summary>A simulated body takes the place over, or gives it back.</summary>
    internal void SetDriven(bool value)
    {
        if (driven == value)
            return;
        var (worldPosition, worldRotation) = (Position, Rotation);
        driven = value;
        position = value || Parent == null ? worldPosition : Parent.ToLocal(worldPosition);
        rotation = value || Parent == null ? worldRotation : Parent.ToLocalRotation(worldRotation);
    }

    /// <summary>The solver's answer: the new place, without telling the body about it.</summary>
    internal void Follow(Vector2 worldPosition, float worldRotation)
    {
        position = driven || Parent == null ? worldPosition : Parent.ToLocal(worldPosition);
        rotation = driven || Parent == null ? worldRotation : Parent.ToLocalRotation(worldRotation);
    }

    internal void SetWorld(World world)
    {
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
                part.components[i].ApplyRunning();
    }

    internal void MarkDestroyed()
    {
        foreach (var part in Tree().ToArray())
        {
            part.Destroyed = true;
            part.ActiveInTree = false;
            foreach (var component in part.components)
                component.Destroyed = true;
        }
        (Parent?.children ?? Scene?.RootList)?.Remove(this);
    }

    internal void Remove(Component component) => components.Remove(component);

    private float ToWorldRotation(float local) => Rotation + (Scale is { X: var x, Y: var y } && x * y < 0 ? -local : local);

    private float ToLocalRotation(float world) => Scale is { X: var x, Y: var y } && x * y < 0 ? Rotation - world : world - Rotation;

    private void Collect<T>(List<T> found, bool withInactive) where T : class
    {
        if (!withInactive && !ActiveInTree && World != null)
            return;
        foreach (var component in components)
            if (component is T wanted)
                found.Add(wanted);
        foreach (var child in children)
            child.Collect(found, withInactive);
    }

    private void MarkActive(bool above, List<SceneObject> changed)
    {
        var now = above && active;
        if (now == ActiveInTree)
            return;
        ActiveInTree = now;
        changed.Add(this);
        foreach (var child in children)
            child.MarkActive(now, changed);
    }

    private void PlaceChanged()
    {
        if (World == null)
            return;
        foreach (var component in components)
            component.PlaceChanged();
        foreach (var child in children)
            if (!child.driven)
                child.PlaceChanged();
    }

    private void ScaleChanged()
    {
        if (World == null)
            return;
        foreach (var component in components)
            component.ScaleChanged();
        foreach (var child in children)
            child.ScaleChanged();
    }
}

/// <summary>Whether a reference still means something.</summary>
public static class Life
{
    public static bool IsAlive([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] this SceneObject? thing) => thing is { Destroyed: false };

    public static bool IsAlive([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] this Component? component) => component is { Destroyed: false };

    /// <summary>The reference, or none if what it meant is gone.</summary>
    public static SceneObject? OrNone(this SceneObject? thing) => thing.IsAlive() ? thing : null;

    /// <summary>The reference, or none if what it meant is gone.</summary>
    public static T? OrNone<T>(this T? component) where T : Component => component.IsAlive() ? component : null;
}
