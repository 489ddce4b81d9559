using static Brivo.Menus.Kit;

namespace Brivo.Menus;

/// <summary>The first page: the ways to play, what the player has, and the way to everything else.</summary>
public static class HomePage
{
    private static readonly Color Experience = Colours.Hex(0x58f06a);

    public static SceneObject Build() => new("Home")
    {
        new Page(),
        Down(-14,
            Text("BRIVO", Words(112)),
            Text("LOOSE-LIMBED DUELS", Words(31) with { Colour = Colours.Hex(0xffc21a) })).At(Anchor.TopLeft, 78, -42).InTall(Anchor.Top, 0, -110, 1.4f),
        Across(20, Level(7, 0.6f), Coins(1240)).At(Anchor.TopRight, -58, -36),
        Cells(2, 328, 112, 12,
            Button(Hue.Blue, "1 PLAYER", "icon-one"),
            Button(Hue.Amber, "2 PLAYERS", "icon-two"),
            Button(Hue.Green, "3-4 PLAYERS", "icon-many"),
            Button(Hue.Red, "SURVIVAL", "icon-survival"),
            Button(Hue.Violet, "BOSS FIGHT", "icon-crown"),
            Button(Hue.Pink, "BATTLE MODES", "icon-bolt"),
            Button(Hue.Teal, "MINI-GAMES", "icon-ball"),
            Button(Hue.Slate, "MAP EDITOR", "icon-blocks")).At(Anchor.Right, -58, -3).InTall(Anchor.Middle, 0, 20, 1.5f),
        Across(14, RoundButton("icon-menu"), RoundButton("icon-sound"), RoundButton("icon-shop")).At(Anchor.BottomRight, -64, 10),
    };

    private static SceneObject Level(int level, float progress) => new("Level")
    {
        new Place { Size = new(192, 50) }, new Plate(Hue.Ink.Fade(0.7f), 22),
        new SceneObject("Progress") { Place.Fixed(Anchor.Right, -16, 0, 128, 14), new Gauge(Experience) { Share = progress } },
        new SceneObject("Badge") { Place.Fixed(Anchor.Left, -4, 0, 52, 52), new Plate(Experience, 26) { Rim = 5 }, new Label(level.ToString(), new Lettering(24, Hue.Ink)) },
    };

    private static SceneObject Coins(int coins) => new("Coins")
    {
        new Place { Size = new(152, 50) }, new Plate(Hue.Ink.Fade(0.7f), 22),
        Picture("coin", 50, 50).At(Anchor.Left, -4, 0),
        new SceneObject("Count") { Place.Fixed(Anchor.Right, -16, 0, 86, 40), new Label("", new Lettering(25, Color.White) { Align = Align.Right }), new Counter { Value = coins } },
    };
}
