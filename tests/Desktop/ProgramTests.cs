using System.Runtime.InteropServices;
using Brivo.Tests.Runtime;
using Xunit.Abstractions;
using Xunit.Sdk;

namespace Brivo.Tests.Desktop;

[Collection(WindowComparison.OneWindow)]
public sealed class ProgramTests(ProgramTests.Printer printer) : IClassFixture<ProgramTests.Printer>
{
    [ScreenFact]
    public void By_mouse_from_the_start_into_a_match_and_back()
    {
        using var player = new PlayerAtScreen();
        player.Await("splash");
        var menu = player.Await("menu");
        Thread.Sleep(500);
        player.Click("1 PLAYER");
        Thread.Sleep(1200);
        var go = player.Click("Go");
        var match = player.Await("match") - go;
        printer.Print($"From the start to the menu {menu:0.00} s, from Go to the match {match:0.00} s.");
        Assert.InRange(menu, 0, 10);
        Assert.InRange(match, 0.9, 6);
        Thread.Sleep(800);
        player.Click("icon-pause");
        Thread.Sleep(900);
        player.Click("QUIT");
        player.Await("menu");
    }

    [ScreenFact]
    public void By_keys_alone_two_presses_lead_into_a_match_and_back()
    {
        using var player = new PlayerAtScreen();
        player.Await("menu");
        Thread.Sleep(500);
        player.Press(Key.Enter, "Return");
        Thread.Sleep(1200);
        player.Press(Key.Enter, "Return");
        player.Await("match");
        Thread.Sleep(800);
        player.Press(Key.Escape, "Escape");
        Thread.Sleep(900);
        player.Walk("QUIT");
        player.Press(Key.Enter, "Return");
        player.Await("menu");
    }

    [ScreenFact]
    public void Told_to_end_from_outside_it_stores_what_was_chosen()
    {
        using var player = new PlayerAtScreen();
        player.Await("menu");
        Thread.Sleep(500);
        player.Click("3-4 FIGHTERS");
        Thread.Sleep(700);
        Assert.Contains("\"match.mode\": 3", player.EndProgram());
    }

    [ScreenFact]
    public void Out_of_sight_it_paints_nothing_and_lets_the_screen_go_dark()
    {
        // Only there the windowing library has this name.
        if (!OperatingSystem.IsLinux())
            return;
        var world = BrivoGame.Create();
        using var window = new DesktopWindow(LaunchOptions.Read(["--size", "320x180"])!, Task.FromResult(world));
        var told = new List<(long Pictures, bool MayGoDark)>();
        var frames = 0;
        world.Spawn(new SceneObject("Witness") { new Actor { WhenFramed = _ => Look() } });
        window.Run();
        Assert.True(told[0].Pictures > 0);
        Assert.Equal([(told[0].Pictures, false), (told[0].Pictures, true)], told);

        void Look()
        {
            frames++;
            if (frames is 20 or 40)
                told.Add((world.Stage.Pictures, MayGoDark()));
            if (frames == 20)
                Hide(window.Window.Handle);
            else if (frames == 40)
                window.End();
        }
    }

    /// <summary>The last two are full-HD laptops that show everything half or twice as large.</summary>
    [Theory]
    [InlineData(1920, 1080, 1280)]
    [InlineData(1366, 768, 1100)]
    [InlineData(1280, 720, 1000)]
    [InlineData(960, 540, 750)]
    public void The_window_is_large_but_leaves_room_for_its_title_and_for_a_bar_below(int width, int height, int least)
    {
        var size = DesktopWindow.SizeOn(width, height);
        Assert.InRange(size.X, least, width - 16);
        Assert.InRange(size.Y, 0, height - 79);
    }

    [DllImport("libSDL2-2.0.so.0", EntryPoint = "SDL_HideWindow")]
    private static extern void Hide(nint window);

    [DllImport("libSDL2-2.0.so.0", EntryPoint = "SDL_IsScreenSaverEnabled")]
    private static extern bool MayGoDark();

    /// <summary>Writes among the results of the tests.</summary>
    public sealed class Printer(IMessageSink sink)
    {
        public void Print(string text) => sink.OnMessage(new DiagnosticMessage(text));
    }
}
