using Brivo.Arena;
using Brivo.Menus;
using static Brivo.Menus.Kit;

namespace Brivo.Duel;

/// <summary>A button with the picture of an arena.</summary>
public static class ArenaCard
{
    /// <param name="text">Written on it; none: the arena's name.</param>
    public static SceneObject Build(int arena, string? text, Action choose)
    {
        var button = new Button();
        button.Clicked.Add(choose);
        var slab = new Slab(text == null ? Hue.Purple : Hue.Green, 20, 0.7f);
        return new("Arena")
        {
            new Place { Size = new(250, 172) }, button, slab,
            slab.Content(
                Picture(ArenaPicture.Of(arena), 228, 128).At(Anchor.Top, 0, -1),
                Text(text ?? Arenas.Find(arena)?.Name.ToUpperInvariant() ?? "", Words(26)).At(Anchor.Bottom, 0, 6)),
        };
    }
}
