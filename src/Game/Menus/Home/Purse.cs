using Brivo.Kit;
using Brivo.Match;
using Brivo.Profile;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>The player's level, the way to the next one, and the coins. Pressed, they say what they are good for.</summary>
public sealed class Purse : Component
{
    /// <summary>Of both panes; what the coins need, the way to the next level gives.</summary>
    private const float Width = 344;

    /// <summary>Of the coins' pane; so much of it isn't for their number.</summary>
    private const float LeastWidth = 152,
        BesideCount = 66;

    private static readonly Color Experience = Colours.Hex(0x58f06a);

    private readonly Label levelLabel = new("", new Lettering(24, Hue.Ink));
    private readonly Gauge levelGauge = new(Experience);
    private readonly Counter coinCounter = new();
    private readonly Label coins = new("", new Lettering(25, Color.White) { Align = Align.Right });
    private readonly SceneObject levelPane,
        coinPane;
    private int level = -1;

    public Purse(Menu menu) =>
        _ = new SceneObject("Purse")
        {
            this,
            new Place(),
            new Row { Gap = 20 },
            new SceneObject("Level")
            {
                new Place(Width - LeastWidth, 50),
                Click(() => menu.Say(Prospect())),
                new Pane(22, 0.7f),
                new SceneObject("Progress") { new Place(), levelGauge }.Within(48, 18, 16, 18),
                new SceneObject("Badge")
                {
                    Place.Fixed(Anchor.Left, -4, 0, 52, 52),
                    new Plate(Experience, 26) { Rim = 5 },
                    new SceneObject("Number") { Place.Fill(4), levelLabel },
                },
            }.As(out levelPane),
            new SceneObject("Coins")
            {
                new Place(LeastWidth, 50),
                Click(() => menu.Shop.ShowCoins()),
                new Pane(22, 0.7f),
                Picture("coin", 50, 50).At(Anchor.Left, -4, 0),
                new SceneObject("Count") { new Place(), coins, coinCounter }.Within(BesideCount - 16, 5, 16, 5),
            }.As(out coinPane),
        };

    private static LocalProfile Own => LocalProfile.Instance;

    protected override void OnCreate() => ShowCoins();

    protected override void OnFrame()
    {
        ShowCoins();
        if (level != Own.Level)
            ShowLevel();
    }

    /// <summary>What the next level takes and what is still to be opened.</summary>
    private static string Prospect()
    {
        var next = Texts.ToNextLevel(PlayerLevel.StartOf(Own.Level + 1) - Own.Experience, Own.Level + 1);
        var closed = Door.All.Where(static door => door.Level > Own.Level).MinBy(static door => door.Level);
        return closed == null ? next : $"{next}\n{Texts.OpensAt(closed.Title, closed.Level)}";
    }

    private void ShowCoins()
    {
        if (coinCounter.Value == Own.Coins)
            return;
        coinCounter.Value = Own.Coins;
        // Also whoever has saved up for years can read it.
        var width = Math.Max(LeastWidth, BesideCount + coins.Lettering.Measure($"{Own.Coins:N0}").X);
        coinPane.Sized(width, 50);
        levelPane.Sized(Width - width, 50);
    }

    private void ShowLevel()
    {
        level = Own.Level;
        levelLabel.Text = level.ToString();
        levelGauge.Share = PlayerLevel.Progress(Own.Experience);
    }
}
