namespace Brivo.Net;

/// <summary>Tells the log of what may come a million times: each kind once a minute, with how often it was.</summary>
public sealed class Complaints : Component
{
    private const double Pause = 60;

    private readonly Dictionary<string, (double Next, int Count)> kinds = [];
    private readonly List<string> due = [];

    /// <summary>Those of the running world.</summary>
    public static Complaints Here =>
        World.Current.Shared<Complaints>() ?? World.Current.Spawn(new SceneObject("Complaints") { new Complaints() }).Need<Complaints>();

    /// <param name="what">A whole sentence.</param>
    public void Note(string what)
    {
        var (next, count) = kinds.GetValueOrDefault(what);
        kinds[what] = (next, count + 1);
        if (World.Time.Real >= next)
            Tell(what);
    }

    protected override void OnCreate() => World.Share(this);

    protected override void OnFrame()
    {
        foreach (var (what, (next, count)) in kinds)
            if (count > 0 && World.Time.Real >= next)
                due.Add(what);
        foreach (var what in due)
            Tell(what);
        due.Clear();
    }

    private void Tell(string what)
    {
        var count = kinds[what].Count;
        kinds[what] = (World.Time.Real + Pause, 0);
        World.Log.Warn(count == 1 ? what : $"{what} That was so {count} times.");
    }
}
