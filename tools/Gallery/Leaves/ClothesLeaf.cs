using Brivo.Fighters;
using Brivo.Kit;
using static Brivo.Kit.Widgets;

namespace Brivo.Gallery;

/// <summary>All clothes laid out flat, as a card shows them.</summary>
internal static class ClothesLeaf
{
    public static IEnumerable<SceneObject> Build() =>
        [
            new("Clothes")
            {
                new Page(),
                new Plate(Hue.Slate.Face, 0),
                Cells(
                        11,
                        108,
                        104,
                        5,
                        Wardrobe
                            .Heads.Concat(Wardrobe.UpperBodies)
                            .Concat(Wardrobe.LowerBodies)
                            .Where(static one => one.Set > SkinSet.Random)
                            .Select(Card)
                    )
                    .At(Anchor.Top, 0, -8),
            },
        ];

    private static SceneObject Card(Garment garment) =>
        new(garment.English)
        {
            new Place(),
            new Plate(Hue.Slate.Lip, 10),
            new SceneObject("Drawing")
            {
                Place.Fixed(Anchor.Top, 0, -6, 96, 76),
                new Image(garment.Picture) { KeepsShape = true },
            },
            new SceneObject("Name") { Place.Fixed(Anchor.Bottom, 0, 2, 104, 20), new Label(garment.Title, Plain(11)) },
        };
}
