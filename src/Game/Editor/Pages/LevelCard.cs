using Brivo.Arena;
using Brivo.Kit;
using static Brivo.Kit.Widgets;

namespace Brivo.Editor;

/// <summary>A button with a level in it, small and alive.</summary>
internal static class LevelCard
{
    /// <param name="level">None: an empty board, or a file that can't be read.</param>
    public static SceneObject Build(string title, SaveData? level, Hue hue, Action choose)
    {
        var slab = new Slab(hue, 20, 0.7f);
        var vista = new Vista();
        if (level != null)
            vista.Show(() => Picture(level));
        return new(title)
        {
            new Place(), Click(choose), slab,
            slab.Content(
                level == null ? Widgets.Picture("icon-blocks", 80, 80).At(Anchor.Middle, 0, 10) : new("Picture") { Place.Fill(3), vista },
                new("Name") { new Place { AnchorMin = Anchor.BottomLeft, AnchorMax = Anchor.BottomRight, Pivot = Anchor.Bottom, At = new(0, 8), Size = new(-16, 28) }, new Label(title, Words(23)) }),
        };
    }

    private static World Picture(SaveData level)
    {
        var world = BrivoGame.Create();
        using var visit = world.Enter();
        world.Spawn(new SceneObject("Camera", at: level.Spawn + new Vector2(0, 2)) { new Camera { Size = 12.5f } });
        world.Spawn(Backdrop.Build()).Need<Backdrop>().Show(41);
        world.Spawn(Level.Build(level));
        return world;
    }
}
