namespace Brivo.Tests.Game;

public sealed class DrawingTests
{
    [Fact]
    public void Every_drawing_can_be_read()
    {
        using var world = BrivoGame.Create();
        Assert.NotEmpty(Drawings.Names);
        foreach (var name in Drawings.Names)
            Drawings.Need(name);
    }
}
