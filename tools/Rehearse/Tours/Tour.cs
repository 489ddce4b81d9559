namespace Brivo.Rehearse;

/// <summary>Plays many matches side by side, and tells in a table what came of them.</summary>
public abstract class Tour
{
    /// <summary>How many matches it takes.</summary>
    protected abstract int Count { get; }

    public abstract IEnumerable<string> Table();

    /// <summary>Half of the machine is left for others. How far it is goes to the error stream, so that the table can be kept in a file.</summary>
    public void Play()
    {
        var (played, told) = (0, 0);
        Parallel.For(0, Count, new ParallelOptions { MaxDegreeOfParallelism = Math.Max(1, Environment.ProcessorCount / 2) }, PlayAndTell);
        Console.Error.WriteLine();

        void PlayAndTell(int match)
        {
            Play(match);
            lock (this)
                if (100 * ++played / Count is var share && share > told)
                    Console.Error.Write($"\r{told = share} %");
        }
    }

    /// <param name="match">From 0; each runs on a thread of its own.</param>
    protected abstract void Play(int match);
}
