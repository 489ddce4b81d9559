using System.Diagnostics;

namespace Brivo.Runtime;

/// <summary>
/// For how long a frame waits for drawings that it lacks. Those that come too late are made ready aside; until then they are shown
/// finer or coarser. Left out are only slow ones, and others where a frame doesn't wait at all.
/// </summary>
internal sealed class Patience
{
    /// <summary>What nobody sees of a frame's time.</summary>
    public static readonly TimeSpan Moment = TimeSpan.FromMilliseconds(3);

    private readonly Stopwatch waited = new();

    public TimeSpan Most { get; set; } = Moment;

    /// <summary>The frame waits until it has all.</summary>
    public bool IsEndless => Most == TimeSpan.MaxValue;

    public bool IsOver => waited.Elapsed >= Most;

    /// <summary>It hasn't waited yet.</summary>
    public void Renew() => waited.Reset();

    /// <summary>It waits from now on, until it goes on.</summary>
    public void Wait() => waited.Start();

    public void GoOn() => waited.Stop();
}
