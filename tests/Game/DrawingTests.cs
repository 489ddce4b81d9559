namespace Brivo.Tests.Game;

public sealed class DrawingTests
{
    [Fact]
    public void Every_drawing_can_be_read()
    {
        using var world = BrivoGame.Create();
        Drawings.Prepare();
        Assert.NotEmpty(Drawings.Names);
    }
}
