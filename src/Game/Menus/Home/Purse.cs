using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>The player's level, the way to the next one, and the coins. Pressed, they say what they are good for.</summary>
public sealed class Purse : Component
{
    private static readonly Color Experience = Colours.Hex(0x58f06a);

    private readonly Label LevelAff = new("", new Lettering(24, Hue.Ink));
    private readonly Gauge LevelBar = new(Experience);
    private readonly Counter CoinAff = new();
    private int level = -1;

    public Purse(MenuManager menu) => _ = new SceneObject("Purse")
    {
        this, new Place(), new Row { Gap = 20 },
        new SceneObject("Level")
        {
            new Place { Size = new(192, 50) }, Click(() => menu.Say(Prospect())), new Pane(22, 0.7f),
            new SceneObject("Progress") { Place.Fixed(Anchor.Right, -16, 0, 128, 14), LevelBar },
            new SceneObject("Badge") { Place.Fixed(Anchor.Left, -4, 0, 52, 52), new Plate(Experience, 26) { Rim = 5 }, LevelAff },
        },
        new SceneObject("Coins")
        {
            new Place { Size = new(152, 50) }, Click(() => menu.Shop.ShowCoinsMenu()), new Pane(22, 0.7f),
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

    /// <summary>What the next level takes and what is still to be opened.</summary>
    private static string Prospect()
    {
        var next = Texts.ToNextLevel(PlayerLevel.StartOf(Game.level + 1) - Game.exp, Game.level + 1);
        var closed = Door.All.Where(static door => door.Level > Game.level).MinBy(static door => door.Level);
        return closed == null ? next : $"{next}. {Texts.OpensAt(closed.Title, closed.Level)}";
    }

    private void showGold() => CoinAff.Value = Game.coins;

    private void levelCalc()
    {
        level = Game.level;
        LevelAff.Text = level.ToString();
        LevelBar.Share = PlayerLevel.Progress(Game.exp);
    }
}
