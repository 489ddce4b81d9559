using System.Runtime.InteropServices;

namespace Brivo.Runtime;

/// <summary>What the program has from the system and doesn't need. Left alone, much of it stays as long as the program runs.</summary>
internal static partial class SystemMemory
{
    private const int LargeBlock = -3,
        Pools = -8;

    /// <summary>
    /// A large block that is freed goes back at once, rather than being kept for the next, and threads share what is kept,
    /// rather than having a pool each. Call it before there are many.
    /// </summary>
    public static void KeepLittle() =>
        Ask(static () =>
        {
            Set(Pools, 2);
            return Set(LargeBlock, 1 << 18);
        });

    /// <summary>Gives back all that can be spared. That takes some milliseconds.</summary>
    public static void GiveBack()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        Ask(static () => Trim(0));
    }

    /// <summary>Only one of the systems has to be asked, and not in all of its kinds.</summary>
    private static void Ask(Func<int> what)
    {
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            what();
        }
        catch (EntryPointNotFoundException) { }
    }

    [LibraryImport("libc", EntryPoint = "mallopt")]
    private static partial int Set(int what, int value);

    [LibraryImport("libc", EntryPoint = "malloc_trim")]
    private static partial int Trim(nuint keep);
}
