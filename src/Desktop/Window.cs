using Microsoft.Xna.Framework.Graphics;
using Microsoft.Xna.Framework.Input;

namespace Brivo;

/// <summary>The program's window, with the game in it.</summary>
internal sealed class Window : Microsoft.Xna.Framework.Game
{
    private readonly Options options;
    private readonly GraphicsDeviceManager graphics;
    private readonly World world;
    private Canvas? canvas;
    private bool switching;

    public Window(Options options)
    {
        this.options = options;
        var size = options.Size ?? new Point(1280, 720);
        graphics = new GraphicsDeviceManager(this) { PreferredBackBufferWidth = size.X, PreferredBackBufferHeight = size.Y, HardwareModeSwitch = false, IsFullScreen = options.Full };
        IsMouseVisible = true;
        IsFixedTimeStep = false;
        Window.Title = "Brivo";
        Window.AllowUserResizing = true;
        world = BrivoGame.Create((ulong)DateTime.Now.Ticks, Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.ApplicationData), "Brivo"));
        world.Scenes.LoadFirst();
    }

    protected override void LoadContent() => canvas = new Canvas(GraphicsDevice);

    protected override void Update(GameTime time)
    {
        var keys = Keyboard.GetState();
        var wanted = keys.IsKeyDown(Keys.F11) || keys.IsKeyDown(Keys.Enter) && (keys.IsKeyDown(Keys.LeftAlt) || keys.IsKeyDown(Keys.RightAlt));
        if (wanted && !switching)
            graphics.ToggleFullScreen();
        switching = wanted;
        var screen = GraphicsDevice.PresentationParameters;
        world.Input.Screen = new Vector2(screen.BackBufferWidth, screen.BackBufferHeight);
        world.Frame((float)time.ElapsedGameTime.TotalSeconds);
    }

    protected override void Draw(GameTime time)
    {
        canvas!.Draw(world);
        if (options.Shot != null && time.TotalGameTime.TotalSeconds >= options.After)
        {
            canvas.Save(options.Shot);
            Exit();
        }
    }

    protected override void OnExiting(object sender, ExitingEventArgs args)
    {
        world.Dispose();
        base.OnExiting(sender, args);
    }
}
