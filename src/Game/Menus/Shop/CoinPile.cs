using Brivo.Kit;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Coins on a heap that grows with what they are worth.</summary>
public static class CoinPile
{
    /// <summary>What one of them stands for.</summary>
    private const int Worth = 25;

    /// <summary>How many lie in the lowest row; each higher one has one less.</summary>
    private const int Widest = 3;

    public static SceneObject Build(int coins)
    {
        var pile = new SceneObject("Coins") { new Place(126, 104) };
        var left = Math.Clamp(coins / Worth, 1, Widest * (Widest + 1) / 2);
        var size = left == 1 ? 84 : 62;
        var rows = new List<int>();
        for (var row = Widest; left > 0; left -= row--)
            rows.Add(Math.Min(row, left));
        // The lower ones lie in front.
        for (var row = rows.Count - 1; row >= 0; row--)
        for (var coin = 0; coin < rows[row]; coin++)
            pile.Add(Picture("coin", size, size).At(Anchor.Middle, 31 * (coin - (rows[row] - 1) / 2f), 25 * (row - (rows.Count - 1) / 2f)));
        return pile;
    }
}
