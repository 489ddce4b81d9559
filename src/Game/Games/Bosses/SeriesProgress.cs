using Brivo.Kit;

namespace Brivo.Games;

/// <summary>Shows how far the player has come in a series of five boss fights, and glides to where they are now.</summary>
public sealed class SeriesProgress : Graphic
{
    private float wins;

    /// <summary>Runs after them.</summary>
    private float shownWins;

    public void Show(float from, float to) => (shownWins, wins) = (from, to);

    protected override void OnFrame() => shownWins += (wins - shownWins) * (1 - MathF.Exp(-2.5f * World.Time.RealDelta));

    protected override void Paint(Painter painter, Area area)
    {
        var radius = area.Height / 2;
        var step = (area.Width - area.Height) / BossSeries.FightCount;
        var (left, y) = (area.Left + radius, area.Centre.Y);
        painter.Line(new(left, y), new(left + BossSeries.FightCount * step, y), 16, Hue.Ink);
        painter.Line(new(left, y), new(left + shownWins * step, y), 8, Hue.Amber.Face);
        for (var fight = 1; fight <= BossSeries.FightCount; fight++)
        {
            var size = fight == BossSeries.FightCount ? radius : radius * 0.72f;
            painter.Disc(new(left + fight * step, y), size, Hue.Ink);
            painter.Disc(new(left + fight * step, y), size - 5, shownWins > fight - 0.1f ? Hue.Amber.Face : Hue.Slate.Lip);
        }
        // It runs over bright paper, too.
        painter.Disc(new(left + shownWins * step, y), radius * 0.5f + 4, Hue.Ink);
        painter.Disc(new(left + shownWins * step, y), radius * 0.5f, Color.White);
    }
}
