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

    [Fact]
    public void A_letter_is_heard_by_its_place_whatever_it_types()
    {
        using var world = new World();
        const int placeOfW = 26;
        Devices.HearLetter(world.Input, new() { Type = Sdl.EventType.KeyDown, Key = placeOfW });
        world.Frame(0.02f);
        Assert.Equal(Vector2.UnitY, world.Input.Push(Key.A, Key.D, Key.S, Key.W));
        Devices.HearLetter(world.Input, new() { Type = Sdl.EventType.KeyUp, Key = placeOfW });
        world.Frame(0.02f);
        Assert.False(world.Input.Held(Key.W));
    }

    [DllImport("libc", EntryPoint = "setenv")]
    private static extern int SetVariable(string name, string value, int overwrite);
}
