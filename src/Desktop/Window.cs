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
    private bool switching;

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
        SwitchFullScreen(Keyboard.GetState());
        var screen = GraphicsDevice.PresentationParameters;
        world.Input.Screen = new Vector2(screen.BackBufferWidth, screen.BackBufferHeight);
        devices!.Read(IsActive);
        share = world.Run(time.ElapsedGameTime.TotalSeconds);
    }

    protected override void Draw(GameTime time)
    {
        canvas!.Draw(world, share);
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

    private void SwitchFullScreen(KeyboardState keys)
    {
        var wanted = keys.IsKeyDown(Keys.F11) || keys.IsKeyDown(Keys.Enter) && (keys.IsKeyDown(Keys.LeftAlt) || keys.IsKeyDown(Keys.RightAlt));
        if (wanted && !switching)
            graphics.ToggleFullScreen();
        switching = wanted;
    }
}
