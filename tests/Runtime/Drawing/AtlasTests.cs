namespace Brivo.Tests.Runtime;

public sealed class AtlasTests : IDisposable
{
    /// <summary>A bar that is 800 pixels wide where a unit of the world is 100.</summary>
    private const string Bar = """
        <svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 800 80'>
            <linearGradient id='across' x1='0' y1='0' x2='1' y2='0'><stop offset='0' stop-color='#fff'/><stop offset='1' stop-color='#08f'/></linearGradient>
            <rect width='800' height='80' fill='url(#across)'/>
        </svg>
        """;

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
        atlas.Patience.Most = TimeSpan.Zero;
        Assert.Equal(0, Look(density));
        Assert.True(atlas.LeftOut);
        atlas.Patience.Most = Patience.Moment;
        Assert.True(SpinWait.SpinUntil(() => Look(density) == 800 * density, TimeSpan.FromSeconds(30)));
        Assert.False(atlas.LeftOut);
    }

    [Fact]
    public void What_is_new_to_a_running_play_is_there_in_its_first_picture_and_sharp_a_moment_later()
    {
        atlas.Patience.Most = Patience.Moment;
        Assert.InRange(Look(1), 100, 400);
        Assert.False(atlas.LeftOut);
        Assert.True(SpinWait.SpinUntil(() => Look(1) == 800, TimeSpan.FromSeconds(30)));
    }

    [Fact]
    public void Dozens_of_drawings_lie_ready_for_one_picture()
    {
        var (rasteriser, ready) = (new Rasteriser(), 0);
        for (var level = 0; level < 30; level++)
            rasteriser.Take(new Mosaic(new MosaicKey(Drawings.Need(Bar), level, Wrap: false), new Point(60, 6)), [0]);
        Assert.True(SpinWait.SpinUntil(() => (ready += rasteriser.Finished(out _) ? 1 : 0) == 30, TimeSpan.FromSeconds(30)));
    }

    [Fact]
    public void A_frame_with_time_shows_every_drawing_sharp_at_once()
    {
        atlas.Patience.Most = TimeSpan.MaxValue;
        Assert.Equal(800, Look(1));
        Assert.Equal(100, Look(0.125f));
    }

    [Fact]
    public void While_a_window_is_pulled_to_another_size_the_old_picture_stays()
    {
        atlas.Patience.Most = TimeSpan.MaxValue;
        Look(1);
        atlas.Patience.Most = TimeSpan.Zero;
        foreach (var density in new[] { 0.5f, 0.25f })
            Assert.Equal(800, Look(density));
    }

    [Fact]
    public void Of_a_large_drawing_only_what_is_in_sight_takes_memory()
    {
        var pixels = 0;
        atlas.Patience.Most = TimeSpan.MaxValue;
        atlas.Mosaics.Settled = (_, cell) => pixels += cell.Pixels.Length;
        bar.LocalScale = new(5);
        // 4000 × 400 pixels, of which the window shows 1280.
        Look(1);
        Assert.InRange(pixels, 1280 * 400, 2 * 1280 * 400);

        // What is the same all across takes next to nothing.
        pixels = 0;
        bar.Need<Sprite>().Drawing =
            "<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 800 80'><rect width='800' height='80' fill='#08f'/></svg>";
        Look(1);
        Assert.Equal(0, pixels);
        Assert.False(atlas.LeftOut);
    }

    [Fact]
    public void A_long_way_past_many_drawings_takes_no_more_memory_than_a_short_one()
    {
        atlas.Patience.Most = TimeSpan.MaxValue;
        var places = new HashSet<Slot>();
        atlas.Mosaics.Settled = (slot, _) => places.Add(slot);
        for (var i = 0; i < 50; i++)
        {
            // Each is another drawing, as large as the window.
            bar.LocalScale = new(1.6f + i * 0.01f, 9);
            bar.Need<Sprite>().Drawing = Bar.Replace("#fff", $"#ff{i:00}");
            Look(1);
            Assert.False(atlas.LeftOut);
            world.Play(1.1f);
        }
        Assert.InRange(places.Count, 50, 300);
    }

    [Fact]
    public void A_new_scene_gives_back_what_its_first_picture_does_not_need()
    {
        var racks = new HashSet<Rack>();
        atlas.Patience.Most = TimeSpan.MaxValue;
        atlas.Mosaics.Settled = (slot, _) => racks.Add(slot.Rack);
        for (var i = 0; i < 3; i++)
        {
            bar.LocalScale = new(1.6f + i * 0.1f, 9);
            bar.Need<Sprite>().Drawing = Bar.Replace("#fff", $"#ff{i:00}");
            Look(1);
        }
        Assert.InRange(racks.Count, 3, 6);

        atlas.Renew();
        bar.LocalScale = Vector2.One;
        Assert.Equal(800, Look(1));
        Assert.Single(racks, static rack => !rack.IsGone);
        // What was on the others is drawn anew.
        bar.LocalScale = new(1.8f, 9);
        Look(1);
        Assert.False(atlas.LeftOut);
        Assert.DoesNotContain(list.Batches, static batch => batch.Surface.IsGone);
    }

    /// <summary>Width in pixels of the picture that is shown of the bar, as it was rasterised and without its rim.</summary>
    private float Look(float density)
    {
        camera.Size = 3.6f / density;
        atlas.LeftOut = false;
        painter.Paint(world, 1280, 720, share: 1);
        var width = 0f;
        foreach (var batch in list.Batches)
            for (var quad = batch.First; quad < batch.First + batch.Count; quad++)
                width += (list.Corners[4 * quad + 1].Texture.X - list.Corners[4 * quad].Texture.X) * PixelSurface.Side;
        return width == 0 ? 0 : MathF.Round(width) - 2;
    }
}
