namespace Brivo.Runtime;

/// <summary>Things that take their time to build. The answer comes in a later frame, never inside the call, and may be a failure.</summary>
public sealed class Assets
{
    private readonly World world;
    private readonly Queue<Action> answers = new();

    internal Assets(World world) => this.world = world;

    /// <summary>Calls back with the thing, or with none where it is broken; the log then says why.</summary>
    /// <param name="name">For the log.</param>
    public void Load<T>(string name, Func<T> build, Action<T?> done)
        where T : class => answers.Enqueue(() => done(Build(name, build)));

    internal void Answer()
    {
        for (var count = answers.Count; count > 0; count--)
            try
            {
                answers.Dequeue()();
            }
            catch (Exception fault) when (world.Forgives(fault)) { }
    }

    private T? Build<T>(string name, Func<T> build)
        where T : class
    {
        try
        {
            return build();
        }
        catch (Exception error)
        {
            world.Log.Error($"'{name}' can't be loaded: {error.Message}");
            return null;
        }
    }
}
