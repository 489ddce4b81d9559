using Brivo.Kit;
using Brivo.Menus;
using static Brivo.Kit.Widgets;

namespace Brivo.Gallery;

/// <summary>One page of the picture book.</summary>
/// <param name="Ripe">Seconds after which there is something to see.</param>
public sealed record Leaf(string Name, Func<IEnumerable<SceneObject>> Build, float Ripe = 0.8f);

/// <summary>A picture book of what the game is made of, for its developers.</summary>
public static class Book
{
    public static readonly Leaf[] Leaves =
    [
        new("Controls", ControlsLeaf.Build),
        new("Panels", PanelsLeaf.Build),
        new("Pop-up", PopUpLeaf.Build),
        new("Pictures", PicturesLeaf.Build),
        new("Drawings", DrawingsLeaf.Build),
        new("Clothes", ClothesLeaf.Build),
        new("Eases", EasesLeaf.Build),
        new("Sounds", SoundsLeaf.Build),
        new("Home", MenuScene.Build),
        new("Set-up", SetUpLeaf.Build, Ripe: 2),
        new("Match", MatchLeaf.Build, Ripe: 3),
    ];

    /// <summary>A world in which every leaf is a scene, with tabs to turn to the others.</summary>
    public static World Open()
    {
        var world = BrivoGame.Create();
        foreach (var leaf in Leaves)
            world.Scenes.Add(100 + Array.IndexOf(Leaves, leaf), leaf.Name, () => [.. leaf.Build(), Tabs(world)]);
        world.Scenes.Load(Leaves[0].Name);
        return world;
    }

    /// <summary>Draws all leaves to PNG files.</summary>
    public static void Print(string folder)
    {
        using var world = Open();
        using var film = new Film(world);
        foreach (var leaf in Leaves)
        {
            world.Scenes.Load(leaf.Name);
            world.Play(leaf.Ripe);
            Save(film, world, Path.Combine(folder, leaf.Name.ToLowerInvariant() + ".png"));
            // What lies below the edge follows in pictures of its own.
            if (leaf.Name != "Drawings" || world.Find<ScrollView>() is not { } view)
                continue;
            var pages = (int)MathF.Ceiling(Place.On(view.Object.Children[0]).Size.Y / Place.On(view.Object).Size.Y);
            for (var page = 1; page < pages; page++)
            {
                view.Position = page / (pages - 1f);
                world.Play(0.1f);
                Save(film, world, Path.Combine(folder, $"{leaf.Name.ToLowerInvariant()}-{page + 1}.png"));
            }
        }
    }

    /// <summary>Writes a picture once all small worlds are there that are to be seen in it.</summary>
    public static void Save(Film film, World world, string path)
    {
        do
        {
            film.Shoot();
            Thread.Sleep(10);
            world.Play(0.02f);
        } while (world.FindAll<WorldView>().Exists(static view => view.IsChanging));
        world.Play(0.4f);
        film.Save(path);
    }

    private static SceneObject Tabs(World world) =>
        new("Tabs")
        {
            new Page { Order = 100 },
            Across(4, Leaves.Select(leaf => Line(leaf.Name, 106, () => world.Scenes.Load(leaf.Name)))).At(Anchor.BottomLeft, 12, 6),
        };
}
