using Brivo.Fighters;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>Makes for the highest roof around, jump by jump, and once it is there throws its cards at whoever comes after it.</summary>
public sealed class TowerBot() : GameBot((1.1f, 0.7f, 25, 15), (0.35f, 0.2f, 6, 5), (0.06f, 0, 0, 1.6f))
{
    /// <summary>Of each level, how many columns it looks to each side.</summary>
    private static readonly int[] Sight = [1, 4, 5];

    /// <summary>How it values places, in blocks of height.</summary>
    private const float CostOfWay = 0.2f,
        CostOfDanger = 1.5f,
        MostError = 0.3f,
        WorthOfGoal = 0.5f;

    private const float CardRange = 16;

    private const float CloseEnough = 0.8f;

    private const float SecondsToSwing = 0.5f;

    private const float JumpHeight = 6.3f,
        StepHeight = 0.3f;

    private readonly float[] roofs = new float[Skyline.Columns];

    /// <summary>The column to which it is on its way.</summary>
    private int goal;

    /// <summary>It stands on the roof that it wants.</summary>
    private bool there;

    protected override float SecondsUntilStuck => 1.2f;

    /// <summary>It jumps; from a good roof straight up, unless that doesn't help either.</summary>
    protected override float Rise => there && Rest < SecondsUntilStuck + 1 ? 8 : 1.3f;

    private float FeetHeight => Fighter.Feet.Min(static foot => foot.Position.Y);

    protected override void Think()
    {
        if (Referee.Instance is not TowerReferee referee)
            return;
        for (var column = 0; column < Skyline.Columns; column++)
            roofs[column] = referee.Skyline[column];
        var place = Fighter.Chest.Position;
        var here = Skyline.ColumnAt(place.X);
        goal = Enumerable
            .Range(0, Skyline.Columns)
            .Where(column => Math.Abs(column - here) <= Sight[Level] && IsOpen(here, column))
            .MaxBy(column => Worth(column, referee) - CostOfWay * Math.Abs(column - here));
        var way = Skyline.X(goal) - place.X;
        there = MathF.Abs(way) < CloseEnough;
        var enemy = Brawl.Here.Living.Find(fighter => fighter.Team != Fighter.Team) is { } other
            ? other.Chest.Position - place
            : Vector2.Zero;
        if (referee.Skyline.HemsIn(Fighter))
            Go(Vector2.UnitY);
        else if (Ready && enemy.Length() < CardRange && Throws(enemy.Y))
            Fire(enemy);
        else if (there)
            Swing(enemy.X, Brawl.Here.Age % SecondsToSwing < SecondsToSwing / 2 ? 1 : -1);
        else
            Go(Climb(here, MathF.Sign(way)));
    }

    /// <summary>In rooms. Of equal roofs it has no favourite.</summary>
    private float Worth(int column, TowerReferee referee)
    {
        var buried = referee.Next is { } block && column >= block.Column && column < block.Column + block.Rooms.Columns.Length;
        var burnt = roofs[column] < referee.Laser.Object.Position.Y + Skyline.Size;
        return roofs[column] / Skyline.Size
            + World.Random.Range(0, MostError)
            - (buried || burnt ? CostOfDanger : 0)
            + (column == goal ? WorthOfGoal : 0);
    }

    /// <summary>No wall on the way is too high for a jump.</summary>
    private bool IsOpen(int here, int column)
    {
        var (side, height) = (Math.Sign(column - here), FeetHeight);
        for (var at = here; at != column; height = roofs[at])
        {
            at += side;
            if (roofs[at] > height + JumpHeight)
                return false;
        }
        return true;
    }

    /// <summary>A card may swap places, which is nothing for whoever stands higher; the weakest doesn't think of that.</summary>
    private bool Throws(float higher) => there ? higher > -1 || Level == 0 : higher > 1;

    private Vector2 Climb(int here, int side)
    {
        // Nobody gets up a wall by pressing against it.
        var up = roofs[Math.Clamp(here + side, 0, Skyline.Columns - 1)] > FeetHeight + StepHeight;
        return Fighter.Flying ? new(up ? 0 : side, 0.2f)
            : up ? BotSteering.Jump(side)
            : new(side, 0);
    }
}
