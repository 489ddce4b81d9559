using Brivo.Kit;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>The card in the middle of the set-up page: a large picture of what will be played, and words below it.</summary>
internal static class PictureCard
{
    /// <param name="over">What lies over the picture.</param>
    /// <param name="below">What stands under it.</param>
    /// <param name="click">A press on the picture; none: it can't be pressed.</param>
    public static SceneObject Build(Hue hue, WorldView view, SceneObject[] over, SceneObject[] below, Action? click = null)
    {
        var frame = new Slab(hue);
        var picture = new SceneObject("Picture") { Place.Wide(Anchor.Top, -4, 249, 4) };
        if (click != null)
            picture.Add(Click(click));
        picture.Add(new Pane(8));
        foreach (var thing in (SceneObject[])[new("World") { Place.Fill(4), view }, .. over])
            picture.Add(thing);
        return new("Card") { new Place(496, 352), frame, frame.Content([picture, .. below]) };
    }
}
