namespace Brivo.Tests.Runtime;

/// <summary>While a window is open no other test runs: hands and times belong to it alone.</summary>
[CollectionDefinition(WindowComparison.OneWindow, DisableParallelization = true)]
public sealed class OneWindow;

/// <summary>Holds what a real window shows of a world against what a film shows.</summary>
internal sealed class WindowComparison(World world) : IDisposable
{
    /// <summary>Tests that open windows, which can't be done side by side.</summary>
    public const string OneWindow = "one window";

    /// <summary>One pixel of so many may differ: the edges of what is turned are smoothed a little otherwise.</summary>
    private const int Tolerance = 300;

    private readonly Film film = new(world);
    private readonly Window window = new(world);

    public void Check()
    {
        var expected = film.Shoot();
        var wrong = int.MaxValue;
        // A new window gets its size, and new drawings get their place, only after some frames; hundreds of drawings take longer.
        for (var i = 0; i < 300 && wrong > expected.Length / Tolerance; i++)
        {
            window.RunOneFrame();
            wrong = Differences(expected, window.Picture!);
        }
        Assert.InRange(wrong, 0, expected.Length / Tolerance);
        Assert.True(expected.Distinct().Count() > 100, "There is hardly anything in the picture.");
    }

    public void Dispose()
    {
        window.Dispose();
        film.Dispose();
    }

    private static int Differences(Color[] expected, Color[] seen)
    {
        Assert.Equal(expected.Length, seen.Length);
        var wrong = 0;
        for (var i = 0; i < seen.Length; i++)
            if (Math.Abs(seen[i].R - expected[i].R) + Math.Abs(seen[i].G - expected[i].G) + Math.Abs(seen[i].B - expected[i].B) > 40)
                wrong++;
        return wrong;
    }

    private sealed class Window : Microsoft.Xna.Framework.Game
    {
        private readonly World world;
        private readonly Canvas canvas;

        public Window(World world)
        {
            this.world = world;
            canvas = new Canvas(this);
            _ = new GraphicsDeviceManager(this) { PreferredBackBufferWidth = 1280, PreferredBackBufferHeight = 720 };
        }

        public Color[]? Picture { get; private set; }

        protected override void Draw(GameTime time)
        {
            canvas.Draw(world);
            Picture = canvas.Shoot();
        }

        protected override void Dispose(bool disposing)
        {
            canvas.Dispose();
            base.Dispose(disposing);
        }
    }
}
