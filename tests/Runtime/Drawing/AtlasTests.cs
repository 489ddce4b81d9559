namespace Brivo.Tests.Runtime;

public sealed class AtlasTests : IDisposable
{
    private readonly Art art = Drawings.Need("<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 800 80'><rect width='800' height='80' fill='#fff'/></svg>");
    private readonly Atlas atlas = new();

    public void Dispose() => atlas.Dispose();

    [Theory]
    [InlineData(1)]
    [InlineData(0.125f)]
    public void A_frame_without_time_does_without_a_drawing_until_it_is_ready(float density)
    {
        atlas.Patience = TimeSpan.Zero;
        Look(density);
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

    /// <summary>Width in pixels of what a frame shows of the drawing.</summary>
    private float Look(float density)
    {
        atlas.Begin(1);
        atlas.LeftOut = false;
        var tile = atlas.Drawing(art, density);
        return MathF.Round((tile.End.X - tile.Start.X) * tile.Surface.Width);
    }
}
