using Microsoft.Xna.Framework.Graphics;

namespace Brivo.Tests.Runtime;

public sealed class CanvasTests
{
    [ScreenFact]
    public void The_window_shows_what_the_film_shows()
    {
        using var world = Exhibit.Open();
        using var film = new Film(world);
        using var window = new Window(world);
        var expected = film.Shoot();
        var wrong = int.MaxValue;
        // A new window gets its size only after some frames.
        for (var i = 0; i < 60 && wrong > expected.Length / 500; i++)
        {
            window.RunOneFrame();
            wrong = Differences(expected, window.Picture!);
        }
        Assert.InRange(wrong, 0, expected.Length / 500);
        Assert.True(expected.Distinct().Count() > 100, "There is hardly anything in the picture.");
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
        private Canvas? canvas;

        public Window(World world)
        {
            this.world = world;
            _ = new GraphicsDeviceManager(this) { PreferredBackBufferWidth = 1280, PreferredBackBufferHeight = 720 };
        }

        public Color[]? Picture { get; private set; }

        protected override void Draw(GameTime time)
        {
            canvas ??= new Canvas(GraphicsDevice);
            canvas.Draw(world);
            Picture = canvas.Shoot();
        }

        protected override void Dispose(bool disposing)
        {
            canvas?.Dispose();
            base.Dispose(disposing);
        }
    }
}
