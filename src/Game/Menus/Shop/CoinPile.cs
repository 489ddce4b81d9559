using Brivo.Kit;
using static Brivo.Kit.Widgets;

namespace Brivo.Menus;

/// <summary>Coins on a heap that grows with what they are worth.</summary>
public static class CoinPile
{
    /// <summary>What one of them stands for.</summary>
    private const int Worth = 25;

    /// <summary>Where they lie, in the order in which the heap grows.</summary>
    private static readonly Vector2[] Places = [new(0, 0), new(-26, -10), new(26, -10), new(-13, 18), new(14, 22), new(0, -24), new(0, 42)];

    public static SceneObject Build(int coins)
    {
        var count = Math.Clamp(coins / Worth, 1, Places.Length);
        var size = count == 1 ? 84 : 66;
        return new("Coins")
        {
            new Place { Size = new(120, 100) },
            // The lower ones lie in front.
            Places.Take(count).OrderByDescending(static place => place.Y).Select(place => Picture("coin", size, size).At(Anchor.Middle, place.X, place.Y)),
        };
    }
}
