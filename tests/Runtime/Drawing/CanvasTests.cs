namespace Brivo.Tests.Runtime;

[Collection(WindowComparison.OneWindow)]
public sealed class CanvasTests
{
    [ScreenFact]
    public void The_window_shows_what_the_film_shows()
    {
        using var world = Exhibit.Open();
        using var comparison = new WindowComparison(world);
        comparison.Check();
    }
}
