using Brivo.Kit;
using Brivo.Profile;
using static Brivo.Kit.Widgets;

namespace Brivo.Games;

/// <summary>Shows the five bosses of a series, and at which of them it goes on. Arrows step through the series that the player has reached; those that he has begun wait where he left them.</summary>
public sealed class SeriesChooser : Component
{
    /// <summary>As wide as the longest word of a name.</summary>
    private const float Column = 112;

    /// <summary>The width at which a name goes on in another line.</summary>
    private const float NameWidth = 98;

    private readonly Label numberLabel = new("", Words(30) with { Align = Align.Left });
    private readonly Label theme = new("", Words(24) with { Align = Align.Right, Colour = Hue.Amber.Light });
    private readonly Label[] bosses = [.. Enumerable.Range(0, BossSeries.FightCount).Select(_ => new Label("", Words(16)))];
    private readonly SceneObject[] beaten =
    [
        .. Enumerable.Range(0, BossSeries.FightCount).Select(_ => Picture("boss-beaten", 76, 76).At(Anchor.Top, 0, -70)),
    ];
    private readonly WorldView row = new();
    private readonly SceneObject before,
        after;

    private readonly MatchChoices choices;

    public SeriesChooser(MatchChoices choices)
    {
        this.choices = choices;
        var frame = new Slab(Hue.Violet);
        _ = new SceneObject("Series")
        {
            this,
            new Place(574, 352),
            frame,
            frame.Content(
                new SceneObject("Number") { Place.Fixed(Anchor.TopLeft, 40, -8, 200, 42), numberLabel },
                new SceneObject("Theme") { Place.Fixed(Anchor.TopRight, -40, -8, 250, 42), theme },
                new SceneObject("Row")
                {
                    Place.Wide(Anchor.Top, -52, 206, 4),
                    new Pane(8),
                    new SceneObject("Bosses") { Place.Fill(4), row },
                },
                Across(
                        0,
                        bosses.Select(
                            (boss, place) =>
                                new SceneObject("Boss")
                                {
                                    new Place(Column, 270),
                                    beaten[place],
                                    new SceneObject("Name") { Place.Fixed(Anchor.Bottom, 0, -8, Column, 60), boss },
                                }
                        )
                    )
                    .At(Anchor.Bottom, 0, 12)
            ),
            RoundButton("icon-previous", () => StepSeries(-1)).At(Anchor.Left, -24, 12).As(out before),
            RoundButton("icon-next", () => StepSeries(1)).At(Anchor.Right, 24, 12).As(out after),
        };
    }

    /// <summary>From 1.</summary>
    public int SeriesNumber { get; private set; }

    public void StepSeries(int step)
    {
        SeriesNumber = Math.Clamp(SeriesNumber + step, 1, BossProgress.OpenSeries);
        var first = BossSeries.FightCount * (SeriesNumber - 1);
        var next = BossProgress.NextIn(SeriesNumber - 1);
        choices.Stage = next;
        var series = BossFights.Series[SeriesNumber - 1];
        numberLabel.Text = BossTexts.Series(SeriesNumber);
        theme.Text = series.Theme.ToUpperInvariant();
        for (var place = 0; place < BossSeries.FightCount; place++)
        {
            bosses[place].Text = bosses[place].Lettering.Wrap(series.Bosses[place].Name.ToUpperInvariant(), NameWidth);
            beaten[place].Active = first + place < next;
        }
        row.Show(() => BossRow.Of(first / BossSeries.FightCount, next - first));
        before.Active = SeriesNumber > 1;
        after.Active = SeriesNumber < BossProgress.OpenSeries;
    }

    protected override void OnCreate()
    {
        SeriesNumber = BossProgress.Next / BossSeries.FightCount + 1;
        StepSeries(0);
    }

    /// <summary>Whoever only looked around stands where he stood; a match that has begun knows its own fight.</summary>
    protected override void OnDestroy() => choices.Stage = null;
}
