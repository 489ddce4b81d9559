using System.Runtime.InteropServices;

namespace Brivo.Runtime;

/// <summary>On Linux the system can neither hash nor speak safely with others without it: the program would end at once.</summary>
public static class OpenSsl
{
    public static bool IsMissing =>
        OperatingSystem.IsLinux() && !Array.Exists(["libssl.so.3", "libssl.so.1.1"], static name => NativeLibrary.TryLoad(name, out _));
}
