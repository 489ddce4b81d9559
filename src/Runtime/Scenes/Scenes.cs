namespace Brivo.Runtime;

/// <summary>The scenes that a game knows, and the one that is loaded.</summary>
public sealed class Scenes
{
    private readonly World world;
    private readonly List<(int Number, string Name, Func<IEnumerable<SceneObject>> Build)> known = [];
    private (int Number, string Name, Func<IEnumerable<SceneObject>> Build)? wanted;

    internal Scenes(World world) => this.world = world;

    public Scene Current
    {
        get => All[0];
        private set => All[0] = value;
    }

    /// <summary>What was loaded before it.</summary>
    public Scene? Before { get; private set; }

    /// <summary>Objects that outlive scene loads live in a scene of their own. They have no bodies: the physics ends with each scene.</summary>
    public Scene Kept => All[1];

    internal Scene[] All { get; } = [new(-1, "empty"), new(-1, "kept")];

    public void Add(int number, string name, Func<IEnumerable<SceneObject>> build) => known.Add((number, name, build));

    public bool Has(int number) => known.Exists(scene => scene.Number == number);

    /// <summary>
    /// Replaces the scene at the start of the next frame, and writes what players have chosen and won in the old one.
    /// The new one begins in usual time and gravity, and can be heard.
    /// </summary>
    public void Load(int number) =>
        wanted = known.Find(scene => scene.Number == number) is { Build: not null } found
            ? found
            : throw new ArgumentException($"There is no scene number {number}.");

    /// <summary>Replaces the scene as well, with another content than the one that it is known by.</summary>
    public void Load(int number, Func<IEnumerable<SceneObject>> build)
    {
        Load(number);
        wanted = wanted!.Value with { Build = build };
    }

    public void Load(string name) =>
        wanted = known.Find(scene => scene.Name == name) is { Build: not null } found
            ? found
            : throw new ArgumentException($"There is no scene '{name}'.");

    /// <summary>Loads the known scene of the lowest number, if there is any.</summary>
    public void LoadFirst()
    {
        if (known.Count > 0)
            wanted = known.MinBy(static scene => scene.Number);
    }

    internal void Keep(SceneObject thing)
    {
        thing.Scene?.RootList.Remove(thing);
        Kept.Add(thing);
    }

    internal void LoadWanted()
    {
        if (wanted is not { } next)
            return;
        wanted = null;
        // Whatever their end leaves behind ends too.
        while (Current.RootList.Count > 0)
            world.Roster.End(Current.RootList[0]);
        world.Save();
        world.BeginAnew();
        (Before, Current) = (Current, new Scene(next.Number, next.Name));
        world.Roster.Admit(next.Build().ToArray());
    }
}
