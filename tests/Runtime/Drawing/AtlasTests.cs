namespace Brivo.Tests.Runtime;

public sealed class AtlasTests : IDisposable
{
    /// <summary>A bar that is 800 pixels wide where a unit of the world is 100.</summary>
    private const string Bar = "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 800 80'><rect width='800' height='80' fill='#fff'/></svg>";

    private readonly World world = new();
    private readonly Camera camera = new();
    private readonly SceneObject bar = new("bar") { new Sprite(Bar) };
    private readonly Atlas atlas = new();
    private readonly DrawList list = new();
    private readonly Painter painter;

    public AtlasTests()
    {
        painter = new Painter(atlas, list);
        world.Spawn(new SceneObject("camera") { camera });
        world.Spawn(bar);
    }

    public void Dispose()
    {
        atlas.Dispose();
        world.Dispose();
    }

    [Theory]
    [InlineData(1)]
    [InlineData(0.125f)]
    public void A_frame_without_time_does_without_a_drawing_until_it_is_ready(float density)
    {
        atlas.Patience = TimeSpan.Zero;
        Assert.Equal(0, Look(density));
        Assert.True(atlas.LeftOut);
        atlas.Patience = Atlas.Moment;
        Assert.True(SpinWait.SpinUntil(() => Look(density) == 800 * density, TimeSpan.FromSeconds(30)));
        Assert.False(atlas.LeftOut);
    }

    [Fact]
    public void A_frame_with_time_shows_every_drawing_sharp_at_once()
    {
        atlas.Patience = TimeSpan.MaxValue;
        Assert.Equal(800, Look(1));
        Assert.Equal(100, Look(0.125f));
    }

    [Fact]
    public void Of_a_large_drawing_only_what_is_in_sight_takes_memory()
    {
        atlas.Patience = TimeSpan.MaxValue;
        bar.LocalScale = new(5);
        // 4000 × 400 pixels, of which the window shows 1280.
        Look(1);
        Assert.InRange(list.Quads, 10, 14);
        Assert.InRange(atlas.Sheets.Count, 1, 2);
    }

    /// <summary>Width in pixels of the picture that is shown of the bar, as it was rasterised and without its rim.</summary>
    private float Look(float density)
    {
        camera.Size = 3.6f / density;
        atlas.LeftOut = false;
        painter.Paint(world, 1280, 720, share: 1);
        var width = 0f;
        for (var quad = 0; quad < list.Quads; quad++)
            width += (list.Corners[4 * quad + 1].Texture.X - list.Corners[4 * quad].Texture.X) * Sheet.Side;
        return width == 0 ? 0 : MathF.Round(width) - 2;
    }
}
