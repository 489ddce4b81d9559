using System.Diagnostics;
using Microsoft.Xna.Framework.Input;

namespace Brivo;

/// <summary>A window with a world in it, for eyes, ears and hands.</summary>
public sealed class Window : Microsoft.Xna.Framework.Game
{
    private readonly Options options;
    private readonly GraphicsDeviceManager graphics;
    private readonly World world;
    private Canvas? canvas;
    private Devices? devices;
    private Speaker? speaker;
    private float share;
    private bool switches;
    private Keys last;
    private Scene? seen;

    /// <param name="world">Ends with the window.</param>
    public Window(Options options, World world)
    {
        this.options = options;
        this.world = world;
        graphics = new GraphicsDeviceManager(this)
        {
            PreferredBackBufferWidth = options.Size.X, PreferredBackBufferHeight = options.Size.Y, HardwareModeSwitch = false, IsFullScreen = options.Full,
        };
        IsMouseVisible = true;
        IsFixedTimeStep = false;
        Window.Title = "Brivo";
        Window.AllowUserResizing = true;
        Window.KeyDown += (_, press) => HearKey(press.Key);
        Window.KeyUp += (_, _) => last = Keys.None;
        // Reading drawings takes longer than opening the window, so both happen at once.
        _ = Task.Run(Drawings.Prepare);
        world.Log.Written += static (level, text) => Console.Error.WriteLine($"{level}: {text}");
    }

    protected override void LoadContent()
    {
        canvas = new Canvas(GraphicsDevice);
        devices = new Devices(Window, world.Input);
        world.Sounds.Output = new Mixer();
        speaker = new Speaker(world.Sounds.Output, world.Log);
    }

    protected override void Update(GameTime time)
    {
        if (switches)
            SwitchFullScreen();
        var screen = GraphicsDevice.PresentationParameters;
        world.Input.Screen = new Vector2(screen.BackBufferWidth, screen.BackBufferHeight);
        devices!.Read(IsActive);
        share = world.Run(time.ElapsedGameTime.TotalSeconds);
    }

    protected override void Draw(GameTime time)
    {
        canvas!.Draw(world, share);
        if (seen != world.Scenes.Current)
            TellScene();
        if (options.Shot == null || time.TotalGameTime.TotalSeconds < options.After)
            return;
        canvas.Save(options.Shot);
        Exit();
    }

    protected override void OnExiting(object sender, ExitingEventArgs args)
    {
        speaker?.Dispose();
        devices?.Dispose();
        world.Dispose();
        base.OnExiting(sender, args);
    }

    private void TellScene()
    {
        seen = world.Scenes.Current;
        world.Log.Info($"scene {seen.Name} shown after {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds:0.00} s");
    }

    private void HearKey(Keys key)
    {
        // A key that is held down repeats.
        if (key == last)
            return;
        last = key;
        var held = Keyboard.GetState();
        if (key == Keys.F11 || key == Keys.Enter && (held.IsKeyDown(Keys.LeftAlt) || held.IsKeyDown(Keys.RightAlt)))
            switches = true;
    }

    private void SwitchFullScreen()
    {
        switches = false;
        // The window comes back as large as it was.
        if (!graphics.IsFullScreen)
            (graphics.PreferredBackBufferWidth, graphics.PreferredBackBufferHeight) = (Window.ClientBounds.Width, Window.ClientBounds.Height);
        graphics.ToggleFullScreen();
    }
}
