namespace Brivo.Rehearse;

/// <summary>Plays many matches side by side, and tells in a table what came of them.</summary>
public abstract class Tour
{
    /// <summary>How many matches it takes.</summary>
    protected abstract int Count { get; }

    public abstract IEnumerable<string> Table();

    /// <summary>Half of the machine is left for others.</summary>
    public void Play() =>
        Parallel.For(0, Count, new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) }, Play);

    /// <param name="match">From 0; each runs on a thread of its own.</param>
    protected abstract void Play(int match);
}
