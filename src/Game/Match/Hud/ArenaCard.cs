using Brivo.Arena;
using Brivo.Kit;

namespace Brivo.Match;

/// <summary>A button with an arena in it, small and alive.</summary>
public static class ArenaCard
{
    /// <param name="arena">None is a random one, or one that isn't built yet.</param>
    /// <param name="icon">What there is instead of it.</param>
    public static SceneObject Build(
        ArenaPlan? arena,
        float width,
        float height,
        string text,
        Hue hue,
        Action choose,
        string icon = "icon-dice"
    )
    {
        var slab = new Slab(hue, 20, 0.7f);
        return new(text)
        {
            new Place(width, height),
            Widgets.Click(choose),
            slab,
            slab.Content(
                arena == null ? Widgets.Picture(icon, 90, 90).At(Anchor.Middle, 0, 10) : new("Picture") { Place.Fill(3), Alive(arena) },
                new("Name")
                {
                    new Place
                    {
                        AnchorMin = Anchor.BottomLeft,
                        AnchorMax = Anchor.BottomRight,
                        Pivot = Anchor.Bottom,
                        At = new(0, 2),
                        Size = new(-16, 48),
                    },
                    new Label(text, Widgets.Words(21)) { Wraps = true },
                }
            ),
        };
    }

    private static WorldView Alive(ArenaPlan arena)
    {
        var vista = new WorldView();
        vista.Show(() => ArenaPicture.Of(arena));
        return vista;
    }
}
