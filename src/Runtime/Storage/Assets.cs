namespace Brivo.Runtime;

/// <summary>Things loaded by reference. The answer comes in a later frame, never inside the call, and may be a failure.</summary>
public sealed class Assets
{
    private readonly World world;
    private readonly Dictionary<string, Func<object>> known = [];
    private readonly Queue<Action> answers = new();

    internal Assets(World world) => this.world = world;

    public void Add(string reference, Func<object> build) => known[reference] = build;

    /// <summary>Calls back with the thing, or with none where it is missing or broken; the log then says why.</summary>
    public void Load<T>(string reference, Action<T?> done)
        where T : class => answers.Enqueue(() => done(Build<T>(reference, known.GetValueOrDefault(reference))));

    /// <summary>The same for something that is known only to whoever asks.</summary>
    /// <param name="name">For the log.</param>
    public void Load<T>(string name, Func<T> build, Action<T?> done)
        where T : class => answers.Enqueue(() => done(Build<T>(name, build)));

    internal void Answer()
    {
        for (var count = answers.Count; count > 0; count--)
            try
            {
                answers.Dequeue()();
            }
            catch (Exception fault) when (world.Forgives(fault)) { }
    }

    private T? Build<T>(string reference, Func<object>? build)
        where T : class
    {
        try
        {
            if (build != null)
                return (T)build();
            world.Log.Error($"'{reference}' can't be loaded: nothing has that name.");
        }
        catch (Exception error)
        {
            world.Log.Error($"'{reference}' can't be loaded: {error.Message}");
        }
        return null;
    }
}
