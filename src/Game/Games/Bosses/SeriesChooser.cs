using Brivo.Kit;
using Brivo.Profile;
using static Brivo.Kit.Widgets;

namespace Brivo.Games;

/// <summary>Shows which five bosses will be fought, and which of them were beaten before. Arrows step through the series that the player has reached.</summary>
public sealed class SeriesChooser : Component
{
    private const int Fights = 5;

    private readonly Label tourTxt = new("", Words(36));
    private readonly Label theme = new("", Words(28) with { Colour = Hue.Amber.Light });
    private readonly Label[] bosses = [.. Enumerable.Range(0, Fights).Select(_ => new Label("", Plain(27) with { Align = Align.Left }))];
    private readonly SceneObject[] beaten = [.. Enumerable.Range(0, Fights).Select(_ => Picture("icon-check", 30, 30).At(Anchor.Left))];
    private readonly SceneObject before, after;

    public SeriesChooser()
    {
        var frame = new Slab(Hue.Violet);
        _ = new SceneObject("Series")
        {
            this, new Place { Size = new(496, 352) }, frame,
            frame.Content(
                new SceneObject("Number") { Place.Fixed(Anchor.Top, 0, -12, 400, 46), tourTxt },
                new SceneObject("Theme") { Place.Fixed(Anchor.Top, 0, -58, 400, 40), theme },
                Down(2, bosses.Select((boss, place) => new SceneObject("Boss")
                {
                    new Place { Size = new(380, 38) }, beaten[place], new SceneObject("Name") { Place.Fixed(Anchor.Right, 0, 0, 338, 38), boss },
                })).At(Anchor.Top, 0, -108)),
            RoundButton("icon-previous", () => tourChange(-1)).At(Anchor.Left, -24, 12).As(out before),
            RoundButton("icon-next", () => tourChange(1)).At(Anchor.Right, 24, 12).As(out after),
        };
    }

    /// <summary>From 1.</summary>
    public int tourNumber { get; private set; }

    /// <summary>The last series that is open.</summary>
    private int Reached => Math.Min(Beaten / Fights + 1, BossFights.Series.Length);

    private int Beaten => Math.Max(0, World.Preferences.GetInt(StoreKey.BossProgress));

    public void tourChange(int step)
    {
        tourNumber = Math.Clamp(tourNumber + step, 1, Reached);
        GameManager.instance.b1 = Fights * (tourNumber - 1);
        var series = BossFights.Series[tourNumber - 1];
        tourTxt.Text = Texts.Series(tourNumber);
        theme.Text = series.Theme.ToUpperInvariant();
        for (var place = 0; place < Fights; place++)
        {
            bosses[place].Text = series.Bosses[place].Name;
            beaten[place].Active = Fights * (tourNumber - 1) + place < Beaten;
        }
        before.Active = tourNumber > 1;
        after.Active = tourNumber < Reached;
    }

    protected override void OnCreate()
    {
        tourNumber = Reached;
        tourChange(0);
    }
}
