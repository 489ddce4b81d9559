using Brivo.Kit;

namespace Brivo.Games;

/// <summary>Shows how far the player has come in a series of five boss fights, and glides to where they are now.</summary>
public sealed class SeriesProgress : Graphic
{
    /// <summary>Until it sets off: the page around it has to come up, and one sees where it stood.</summary>
    private float secondsToLook = 1;

    private float wins;

    /// <summary>Runs after them.</summary>
    public float ShownWins { get; private set; }

    /// <summary>Says the same beside it.</summary>
    public Label Number { get; } = new("", Widgets.Words(24));

    public void Show(float from, float to) => (ShownWins, wins) = (from, to);

    protected override void OnFrame()
    {
        secondsToLook -= World.Time.RealDelta;
        if (secondsToLook < 0)
            ShownWins += (wins - ShownWins) * (1 - MathF.Exp(-1.7f * World.Time.RealDelta));
        Number.Text = $"{ShownWins:0} / {BossSeries.FightCount}";
    }

    protected override void Paint(Painter painter, Area area)
    {
        var radius = area.Height / 2;
        var step = (area.Width - area.Height) / BossSeries.FightCount;
        var (left, y) = (area.Left + radius, area.Centre.Y);
        painter.Line(new(left, y), new(left + BossSeries.FightCount * step, y), 16, Hue.Ink);
        painter.Line(new(left, y), new(left + ShownWins * step, y), 8, Hue.Amber.Face);
        for (var fight = 1; fight <= BossSeries.FightCount; fight++)
        {
            var size = fight == BossSeries.FightCount ? radius : radius * 0.72f;
            painter.Disc(new(left + fight * step, y), size, Hue.Ink);
            var isWon = ShownWins > fight - 0.1f;
            painter.Disc(new(left + fight * step, y), size - 5, isWon ? Hue.Amber.Face : Hue.Slate.Lip);
        }
        // It runs over bright paper, too.
        painter.Disc(new(left + ShownWins * step, y), radius * 0.5f + 4, Hue.Ink);
        painter.Disc(new(left + ShownWins * step, y), radius * 0.5f, Color.White);
    }
}
