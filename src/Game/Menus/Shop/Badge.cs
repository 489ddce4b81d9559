using Brivo.Kit;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Marks the corner of a card that the player has.</summary>
public static class Badge
{
    public static SceneObject Build() =>
        new("Had")
        {
            Place.Fixed(Anchor.TopRight, 8, 12, 46, 46),
            new Plate(Hue.Green.Face, 23) { Rim = 5 },
            Picture("icon-check", 34, 34),
        };
}
