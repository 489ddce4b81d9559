using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Brivo.Bench;

/// <summary>How long something takes, whatever else the machine does.</summary>
internal static partial class OwnTime
{
    private const int ThreadTime = 3;

    /// <summary>Of this thread's own work where the system tells it: the machine may be busy with other things.</summary>
    public static unsafe double Milliseconds()
    {
        var time = stackalloc long[2];
        return OperatingSystem.IsLinux() && GetTime(ThreadTime, time) == 0
            ? time[0] * 1e3 + time[1] / 1e6
            : Stopwatch.GetTimestamp() * 1e3 / Stopwatch.Frequency;
    }

    /// <param name="time">Seconds and nanoseconds.</param>
    [LibraryImport("libc", EntryPoint = "clock_gettime")]
    private static unsafe partial int GetTime(int clock, long* time);
}
