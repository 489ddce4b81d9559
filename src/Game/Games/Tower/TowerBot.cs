using Brivo.Fighters;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>Makes for the highest roof around, jump by jump, and once it is there throws its cards at whoever comes after it.</summary>
public sealed class TowerBot() : GameBot((1.1f, 0.72f, 25, 15), (0.35f, 0.2f, 6, 5), (0.1f, 0, 2, 2.5f))
{
    /// <summary>Of each level, how many columns it looks to each side.</summary>
    private static readonly int[] Sight = [1, 4, 5];

    /// <summary>Rooms that a column to walk is worth, those that a place under a block or close to the laser costs, by how many it errs, and by how many another roof must be better to change its mind.</summary>
    private const float Far = 0.45f,
        Danger = 3,
        Whim = 0.3f,
        Resolve = 0.5f;

    /// <summary>How near somebody must be for a card.</summary>
    private const float Near = 16;

    /// <summary>From the middle of a roof, where it is content.</summary>
    private const float Close = 0.8f;

    /// <summary>How it swings its cards without a step: the push to the side, the one up and down, and the seconds for both.</summary>
    private const float Guard = 0.19f,
        Strike = 0.65f,
        Swing = 0.5f;

    /// <summary>The column to which it is on its way.</summary>
    private int goal;

    protected override void Think()
    {
        if (Referee.Instance is not TowerReferee { Next: { } block } referee)
            return;
        var (place, skyline) = (Fighter.Chest.Position, referee.Skyline);
        var here = Skyline.ColumnAt(place.X);
        // Of equal roofs it has no favourite.
        float Worth(int column)
        {
            var buried = column >= block.Column && column < block.Column + block.Rooms.Columns.Length;
            var burnt = skyline[column] * Skyline.Size < referee.Laser.Object.Position.Y + Skyline.Size;
            return skyline[column]
                + World.Random.Range(0, Whim)
                - Far * Math.Abs(column - here)
                - (buried || burnt ? Danger : 0)
                + (column == goal ? Resolve : 0);
        }
        goal = Enumerable.Range(0, Skyline.Columns).Where(column => Math.Abs(column - here) <= Sight[Level]).MaxBy(Worth);
        var way = Skyline.X(goal) - place.X;
        var there = MathF.Abs(way) < Close;
        var enemy = Brawl.Here.Living.Find(fighter => fighter.Team != Fighter.Team) is { } other
            ? other.Chest.Position - place
            : Vector2.Zero;
        if (Ready && enemy.Length() < Near && Throws(enemy.Y, there))
            Fire(enemy);
        else if (there)
            Fighter.Nudge(new(enemy.X < 0 ? -Guard : Guard, World.Time.Now % Swing < Swing / 2 ? Strike : -Strike));
        else
            Go(Climb(skyline, here, MathF.Sign(way)));
    }

    /// <summary>A card may swap places, which is nothing for whoever stands higher; the weakest doesn't think of that.</summary>
    private bool Throws(float higher, bool there) => there ? higher > -1 || Level == 0 : higher > 1;

    private Vector2 Climb(Skyline skyline, int here, int side)
    {
        var ahead = Math.Clamp(here + side, 0, Skyline.Columns - 1);
        var feet = Fighter.Feet.Min(static foot => foot.Position.Y);
        // Nobody gets up a wall by pressing against it.
        var up = skyline[ahead] * Skyline.Size > feet + 0.3f;
        return Fighter.Flying ? new(up ? 0 : side, 0.2f)
            : up ? new(0.17f * side, 0.98f)
            : new(side, 0);
    }
}
