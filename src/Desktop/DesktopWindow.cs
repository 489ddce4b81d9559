using System.Diagnostics;
using Brivo.Profile;
using Brivo.Services;
using Microsoft.Xna.Framework.Graphics;
using Microsoft.Xna.Framework.Input;

namespace Brivo;

/// <summary>A window with a world in it, for eyes, ears and hands.</summary>
public sealed class DesktopWindow : Microsoft.Xna.Framework.Game
{
    private readonly LaunchOptions options;
    private readonly Point size;
    private readonly GraphicsDeviceManager graphics;
    private readonly Canvas canvas;
    private readonly Task<World> worldTask;
    private Devices? devices;
    private Speaker? speaker;
    private float stepShare;
    private bool isEnding;
    private Keys lastKey;
    private Scene? shownScene;

    /// <param name="coming">Ends with the window.</param>
    public DesktopWindow(LaunchOptions options, Task<World> coming)
    {
        this.options = options;
        var screen = GraphicsAdapter.DefaultAdapter.CurrentDisplayMode;
        size = options.Size ?? SizeOn(screen.Width, screen.Height);
        graphics = new GraphicsDeviceManager(this)
        {
            PreferredBackBufferWidth = size.X,
            PreferredBackBufferHeight = size.Y,
            HardwareModeSwitch = false,
            PreferredDepthStencilFormat = DepthFormat.None,
        };
        canvas = new Canvas(this);
        worldTask = Prepare(coming);
        IsMouseVisible = true;
        IsFixedTimeStep = false;
        Window.Title = "Brivo";
        Window.AllowUserResizing = true;
        Window.KeyDown += (_, press) => HearKey(press.Key);
        Window.KeyUp += (_, _) => lastKey = Keys.None;
    }

    private World World => worldTask.Result;

    private GameServices Outside => World.Shared<GameServices>()!;

    private Setting<bool> FillsScreen => World.Shared<LocalProfile>()!.FillsScreen;

    /// <summary>The usual size, or as much of it as leaves room for the bars around the window. A laptop that shows everything larger counts as a small screen.</summary>
    public static Point SizeOn(int width, int height)
    {
        var share = Math.Min(1, Math.Min(width / 1300f, height / 850f));
        return new((int)(1280 * share), (int)(720 * share));
    }

    protected override void LoadContent()
    {
        if (!Devices.HasScreen)
            throw new NoSuitableGraphicsDeviceException();
        var mixer = new Mixer();
        speaker = new Speaker(mixer, World.Log);
        World.Sounds.Output = speaker.Plays ? mixer : null;
        devices = new Devices(Window, World.Input);
        WindowIcon.Show(Window, "window-icon");
        Outside.Quit = End;
        Outside.OpenPage = Browse;
        FillsScreen.Value |= options.FullScreen;
    }

    private bool Browse(Uri address)
    {
        try
        {
            Process.Start(new ProcessStartInfo(address.AbsoluteUri) { UseShellExecute = true })?.Dispose();
            return true;
        }
        catch (System.ComponentModel.Win32Exception error)
        {
            World.Log.Warn($"No browser opens {address}: {error.Message}");
            return false;
        }
    }

    protected override void Update(GameTime time)
    {
        if (FillsScreen.Value != graphics.IsFullScreen)
            SwitchFullScreen();
        var screen = GraphicsDevice.PresentationParameters;
        World.Input.Screen = new Vector2(screen.BackBufferWidth, screen.BackBufferHeight);
        devices!.Read(IsActive);
        stepShare = World.Run(time.ElapsedGameTime.TotalSeconds);
    }

    /// <summary>A minimised window isn't painted. The wrapper lets the program wait by itself while the window lacks the focus.</summary>
    protected override bool BeginDraw() => devices!.IsInSight;

    protected override void Draw(GameTime time)
    {
        canvas.Draw(World, stepShare);
        if (shownScene != World.Scenes.Current)
            TellScene();
        if (options.ScreenshotFile == null || time.TotalGameTime.TotalSeconds < options.ScreenshotDelay)
            return;
        try
        {
            canvas.Save(options.ScreenshotFile);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or ArgumentException)
        {
            World.Log.Error($"No picture can be written to '{options.ScreenshotFile}': {error.Message}");
            Environment.ExitCode = 1;
        }
        End();
    }

    /// <summary>Ends the program without a question.</summary>
    public void End()
    {
        isEnding = true;
        Exit();
    }

    protected override void OnExiting(object sender, ExitingEventArgs args)
    {
        using (World.Enter())
            args.Cancel = !isEnding && Outside.KeepsWindowOpen?.Invoke() == true;
        if (args.Cancel)
            return;
        speaker?.Dispose();
        devices?.Dispose();
        World.Dispose();
        base.OnExiting(sender, args);
    }

    private async Task<World> Prepare(Task<World> coming)
    {
        var world = await coming;
        foreach (var (level, text) in world.Log.Lines)
            Tell(level, text);
        world.Log.Written += Tell;
        world.Input.Screen = size.ToVector2();
        canvas.Prepare(world, size.X, size.Y);
        return world;
    }

    private static void Tell(LogLevel level, string text)
    {
        try
        {
            Console.Error.WriteLine($"{level}: {text}");
        }
        // Desktops keep what programs say in a file: its disk may be full, and the game goes on.
        catch (Exception error) when (error is IOException or UnauthorizedAccessException) { }
    }

    private void TellScene()
    {
        shownScene = World.Scenes.Current;
        World.Log.Info($"scene {shownScene.Name} shown after {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds:0.00} s");
    }

    private void HearKey(Keys key)
    {
        // A key that is held down repeats.
        if (key == lastKey)
            return;
        lastKey = key;
        var held = Keyboard.GetState();
        if (key == Keys.F11 || key == Keys.Enter && (held.IsKeyDown(Keys.LeftAlt) || held.IsKeyDown(Keys.RightAlt)))
            FillsScreen.Value = !FillsScreen.Value;
    }

    private void SwitchFullScreen()
    {
        // The window comes back as large as it was.
        if (!graphics.IsFullScreen)
            (graphics.PreferredBackBufferWidth, graphics.PreferredBackBufferHeight) = (
                Window.ClientBounds.Width,
                Window.ClientBounds.Height
            );
        graphics.ToggleFullScreen();
    }
}
