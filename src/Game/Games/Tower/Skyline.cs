using Brivo.Fighters;

namespace Brivo.Games;

/// <summary>How high the tower is over each of its columns, whatever lies there and however it leans.</summary>
public sealed class Skyline(Physics physics)
{
    public const int Columns = 10;

    /// <summary>Of a room, in units. A jump takes nearly three of them.</summary>
    public const float Size = 2.4f;

    /// <summary>Nothing is higher.</summary>
    private const float Sky = 400;

    private const float ChestHeight = 3.3f;

    /// <summary>What he needs for a jump.</summary>
    private const float RoomAbove = 7;

    public float this[int column] => physics.Ray(new(X(column), Sky), -Vector2.UnitY, Sky, Layer.Mask(Layer.Ground))?.Point.Y ?? 0;

    public float Top
    {
        get
        {
            var top = 0f;
            for (var column = 0; column < Columns; column++)
                top = Math.Max(top, this[column]);
            return top;
        }
    }

    /// <summary>The middle of a column.</summary>
    public static float X(int column) => (column - (Columns - 1) / 2f) * Size;

    public static int ColumnAt(float x) => Math.Clamp((int)MathF.Floor(x / Size + Columns / 2f), 0, Columns - 1);

    /// <summary>There is something over a fighter, or close to him on both sides, so that he can't jump.</summary>
    public bool HemsIn(Fighter fighter)
    {
        var head = fighter.Head.Position;
        return IsCovered(head)
            || IsCovered(head - new Vector2(FighterTemplate.ShoulderReach, 0))
                && IsCovered(head + new Vector2(FighterTemplate.ShoulderReach, 0));
    }

    /// <summary>The velocity with which a fighter flies from a place onto a roof.</summary>
    /// <param name="over">How high his chest gets over the roof, at least.</param>
    public Vector2 Throw(Vector2 from, int column, float over)
    {
        var landing = this[column] + ChestHeight;
        var top = Math.Max(landing + over, from.Y + 0.5f);
        var time = MathF.Sqrt(2 * (top - from.Y) / Fighter.FallAcceleration) + MathF.Sqrt(2 * (top - landing) / Fighter.FallAcceleration);
        return new((X(column) - from.X) / time, MathF.Sqrt(2 * Fighter.FallAcceleration * (top - from.Y)));
    }

    private bool IsCovered(Vector2 place) => physics.Ray(place, Vector2.UnitY, RoomAbove, Layer.Mask(Layer.Ground)) != null;
}
