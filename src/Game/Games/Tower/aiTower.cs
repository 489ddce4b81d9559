using Brivo.Fighter;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>Makes for the highest roof around, jump by jump, and once it is there throws its cards at whoever comes after it.</summary>
public sealed class aiTower : Driver
{
    /// <summary>Of each level: seconds between two thoughts, how often it lets one pass, and how many columns it looks to each side.</summary>
    private static readonly (float Thought, float Pause, int Sight)[] Levels = [(0.7f, 0.5f, 2), (0.35f, 0.25f, 4), (0.12f, 0, 9)];

    /// <summary>Rooms that a column to walk is worth, and those that a place under a falling block costs.</summary>
    private const float Far = 0.4f, Danger = 3;

    /// <summary>Seconds between two cards, and how near somebody must be.</summary>
    private const float Ready = 3.5f, Near = 16;

    /// <summary>From the middle of a roof, where it is content.</summary>
    private const float Close = 0.8f;

    private double next, ready;
    private bool aims;

    /// <summary>0 to 2.</summary>
    public required int Level { get; init; }

    protected override void OnStep()
    {
        if (StickmanManag.Instance is not towerDropManager { Next: { } block } referee || World.Time.Now < next)
            return;
        var (thought, pause, sight) = Levels[Math.Clamp(Level, 0, 2)];
        // Who has begun a jump goes through with it.
        if (Fighter.Crouch > 0)
            return;
        next = World.Time.Now + thought;
        if (World.Random.Chance(pause))
        {
            Fighter.Nudge(Vector2.Zero);
            return;
        }
        var (place, skyline) = (Fighter.Chest.Position, referee.Skyline);
        var here = Skyline.ColumnAt(place.X);
        float Worth(int column) => skyline[column] - Far * Math.Abs(column - here) - (column >= block.Column && column < block.Column + block.Rooms.Columns.Length ? Danger : 0);
        var goal = Enumerable.Range(0, Skyline.Columns).Where(column => Math.Abs(column - here) <= sight).MaxBy(Worth);
        var way = Skyline.X(goal) - place.X;
        if (MathF.Abs(way) < Close)
            Fight(place);
        else
            Fighter.Push(Climb(skyline, here, MathF.Sign(way)));
    }

    private Vector2 Climb(Skyline skyline, int here, int side)
    {
        var ahead = Math.Clamp(here + side, 0, Skyline.Columns - 1);
        var feet = Fighter.Feet.Min(static foot => foot.Position.Y);
        var up = skyline[ahead] * Skyline.Size > feet + 0.5f;
        return Fighter.Flying ? new(side, 0.2f) : up ? new(0.17f * side, 0.98f) : new(side, 0);
    }

    /// <summary>Aims, and lets go of the stick at the next thought: that throws.</summary>
    private void Fight(Vector2 place)
    {
        if (aims)
        {
            (aims, ready) = (false, World.Time.Now + Ready);
            Fighter.Push(Vector2.Zero);
            return;
        }
        var enemy = Brawl.Here.Living.Find(fighter => fighter.Team != Fighter.Team);
        if (enemy == null || World.Time.Now < ready || (enemy.Chest.Position - place).Length() > Near)
        {
            Fighter.Nudge(Vector2.Zero);
            return;
        }
        aims = true;
        Fighter.Push((enemy.Chest.Position - place).Unit());
    }
}
