using Brivo.Kit;
using static Brivo.Kit.Widgets;

namespace Brivo.Gallery;

/// <summary>Every drawing of the game by its name.</summary>
internal static class DrawingsLeaf
{
    public static IEnumerable<SceneObject> Build() =>
        [
            new("Drawings")
            {
                new Page(),
                new Plate(Hue.Slate.Face, 0),
                Scroll(1240, 650, Cells(8, 146, 146, 6, Drawings.Names.Select(Card))).At(Anchor.Top, 0, -12),
            },
        ];

    private static SceneObject Card(string name) =>
        new(name)
        {
            new Place(),
            new Plate(Hue.Slate.Lip, 10),
            new SceneObject("Drawing")
            {
                Place.Fixed(Anchor.Top, 0, -8, 112, 104),
                new Image(name) { KeepsShape = true },
            },
            new SceneObject("Name") { Place.Fixed(Anchor.Bottom, 0, 4, 138, 26), new Label(name, Plain(15)) },
        };
}
