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

    /// <summary>On an American keyboard, a French one, two of Dvorak's, and a Russian one.</summary>
    /// <param name="place">The windowing library's number for it.</param>
    /// <param name="beside">What the keyboard types where Americans have A.</param>
    [Theory]
    [InlineData(26, 'a', 'w', Key.W, Key.W, "W")]
    [InlineData(26, 'q', 'z', Key.W, Key.Z, "Z")]
    [InlineData(26, 'a', ',', Key.W, Key.None, ",")]
    [InlineData(51, 'a', 's', Key.None, Key.S, "None")]
    [InlineData(26, 'ф', 'ц', Key.W, Key.W, "W")]
    public void A_key_steers_by_its_place_and_is_called_by_what_it_types(
        int place,
        char beside,
        char types,
        Key steers,
        Key letter,
        string shown
    )
    {
        using var world = new World();
        var hands = world.Input;
        Hear(Sdl.EventType.KeyDown);
        Assert.Equal((steers, letter), (Letters().FirstOrDefault(hands.Held), Letters().FirstOrDefault(hands.PressedLetter)));
        Assert.Equal(shown, Devices.TextOn(steers, Typed));
        Hear(Sdl.EventType.KeyUp);
        Assert.DoesNotContain(Letters(), hands.Held);

        void Hear(Sdl.EventType what)
        {
            Devices.HearLetter(hands, new() { Type = what, Key = place }, Typed);
            world.Frame(0.02f);
        }

        int Typed(int at) => at == place ? types : beside;

        static IEnumerable<Key> Letters() => Enumerable.Range((int)Key.A, 26).Select(static key => (Key)key);
    }

    [DllImport("libc", EntryPoint = "setenv")]
    private static extern int SetVariable(string name, string value, int overwrite);
}
