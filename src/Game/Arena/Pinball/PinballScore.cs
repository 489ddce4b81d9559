using System.Globalization;

namespace Brivo.Arena;

/// <summary>The table's score, which counts up to what was won.</summary>
public sealed class PinballScore : Component, IReactive
{
    private const float Quickness = 5;

    /// <summary>Points are won in such portions.</summary>
    private const int Portion = 50;

    private int won;
    private float shown;
    private int written = -1;

    public required WorldText Figures { get; init; }

    public static SceneObject Build(Vector2 at)
    {
        var figures = new WorldText("")
        {
            Height = 2.6f,
            Tint = new(255, 170, 90),
            OutlineWidth = 0,
            Order = -389,
        };
        return new("Points", at: at)
        {
            new Sprite("pinball-panel") { Order = -390 },
            figures,
            new PinballScore { Figures = figures },
        };
    }

    public void Win(int points)
    {
        for (; points > 0; points -= Portion)
            this.Do();
    }

    /// <summary>A portion is won.</summary>
    public void React() => won += Portion;

    protected override void OnFrame()
    {
        shown = Math.Min(won, shown + Math.Max(20, Quickness * (won - shown)) * World.Time.Delta);
        var figure = (int)shown / 10 * 10;
        if (figure == written)
            return;
        written = figure;
        Figures.Text = figure.ToString("000000", CultureInfo.InvariantCulture);
    }
}
