using System.Runtime.InteropServices;

namespace Brivo.Tests.Runtime;

public sealed class DevicesTests
{
    [Fact]
    public void The_system_says_what_its_user_speaks()
    {
        // Only here it reads that where a test can write it.
        if (!OperatingSystem.IsLinux())
            return;
        SetVariable("LANG", "vi_VN.UTF-8", 1);
        Assert.Equal("vi", Devices.Language);
        SetVariable("LANG", Environment.GetEnvironmentVariable("LANG") ?? "", 1);
    }

    [DllImport("libc", EntryPoint = "setenv")]
    private static extern int SetVariable(string name, string value, int overwrite);
}
