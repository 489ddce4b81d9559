using Brivo.Duel;
using static Brivo.Menus.Kit;

namespace Brivo.Menus;

/// <summary>The player's level, the way to the next one, and the coins.</summary>
public sealed class Purse : Component
{
    private static readonly Color Experience = Colours.Hex(0x58f06a);

    private readonly Label LevelAff = new("", new Lettering(24, Hue.Ink));
    private readonly Gauge LevelBar = new(Experience);
    private readonly Counter CoinAff = new();
    private int level = -1;

    public Purse() => _ = new SceneObject("Purse")
    {
        this, new Place(), new Row { Gap = 20 },
        new SceneObject("Level")
        {
            new Place { Size = new(192, 50) }, new Plate(Hue.Ink.Fade(0.7f), 22),
            new SceneObject("Progress") { Place.Fixed(Anchor.Right, -16, 0, 128, 14), LevelBar },
            new SceneObject("Badge") { Place.Fixed(Anchor.Left, -4, 0, 52, 52), new Plate(Experience, 26) { Rim = 5 }, LevelAff },
        },
        new SceneObject("Coins")
        {
            new Place { Size = new(152, 50) }, new Plate(Hue.Ink.Fade(0.7f), 22),
            Picture("coin", 50, 50).At(Anchor.Left, -4, 0),
            new SceneObject("Count") { Place.Fixed(Anchor.Right, -16, 0, 86, 40), new Label("", new Lettering(25, Color.White) { Align = Align.Right }), CoinAff },
        },
    };

    private static GameManager Game => GameManager.instance;

    protected override void OnCreate() => showGold();

    protected override void OnFrame()
    {
        showGold();
        if (level != Game.level)
            levelCalc();
    }

    private void showGold() => CoinAff.Value = Game.coins;

    private void levelCalc()
    {
        level = Game.level;
        LevelAff.Text = level.ToString();
        LevelBar.Share = PlayerLevel.Progress(Game.exp);
    }
}
