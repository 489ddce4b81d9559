using Brivo.Duel;
using static Brivo.Menus.Kit;

namespace Brivo.Menus;

/// <summary>Shows which five bosses will be fought. Arrows step through the series that the player has reached.</summary>
public sealed class SeriesChooser : Component
{
    private const int Fights = 5;

    private readonly Label tourTxt = new("", Words(36));
    private readonly Label theme = new("", Words(26) with { Colour = Hue.Amber.Light });
    private readonly Label bosses = new("", Plain(25));
    private readonly SceneObject before, after;

    public SeriesChooser()
    {
        var frame = new Slab(Hue.Violet);
        _ = new SceneObject("Series")
        {
            this, new Place { Size = new(440, 318) }, frame,
            frame.Content(
                new SceneObject("Number") { Place.Fixed(Anchor.Top, 0, -16, 400, 50), tourTxt },
                new SceneObject("Theme") { Place.Fixed(Anchor.Top, 0, -66, 400, 40), theme },
                new SceneObject("Bosses") { Place.Fixed(Anchor.Top, 0, -108, 400, 170), bosses }),
            RoundButton("icon-previous", () => tourChange(-1)).At(Anchor.Left, -46, 24).As(out before),
            RoundButton("icon-next", () => tourChange(1)).At(Anchor.Right, 46, 24).As(out after),
        };
    }

    /// <summary>From 1.</summary>
    public int tourNumber { get; private set; }

    /// <summary>The last series that is open.</summary>
    private int Reached => Math.Min(World.Preferences.GetInt(StoreKey.BossProgress) / Fights + 1, BossFights.Series.Length);

    public void tourChange(int step)
    {
        tourNumber = Math.Clamp(tourNumber + step, 1, Reached);
        var series = BossFights.Series[tourNumber - 1];
        tourTxt.Text = Texts.Series(tourNumber);
        theme.Text = series.Theme.ToUpperInvariant();
        bosses.Text = string.Join('\n', series.Bosses.Select(boss => boss.Name));
        before.Active = tourNumber > 1;
        after.Active = tourNumber < Reached;
    }

    protected override void OnCreate() => tourNumber = Reached;
}
