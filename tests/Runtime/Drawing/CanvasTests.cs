namespace Brivo.Tests.Runtime;

[Collection(Comparison.OneWindow)]
public sealed class CanvasTests
{
    [ScreenFact]
    public void The_window_shows_what_the_film_shows()
    {
        using var world = Exhibit.Open();
        using var comparison = new Comparison(world);
        comparison.Check();
    }
}
