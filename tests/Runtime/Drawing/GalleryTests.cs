using Brivo.Gallery;

namespace Brivo.Tests.Runtime;

[Collection(WindowComparison.OneWindow)]
public sealed class GalleryTests
{
    [ScreenFact]
    public void Every_leaf_of_the_gallery_is_drawn_in_the_window()
    {
        using var world = Book.Open();
        using var comparison = new WindowComparison(world);
        foreach (var leaf in Book.Leaves)
        {
            world.Scenes.Load(leaf.Name);
            world.Play(leaf.Ripe);
            comparison.Check();
        }
    }
}
