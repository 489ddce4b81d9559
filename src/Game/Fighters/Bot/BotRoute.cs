namespace Brivo.Fighters;

/// <summary>The way to somebody who is hidden: over which ground to walk, where to drop, and from where to jump on what.</summary>
internal sealed class BotRoute : IRoute
{
    /// <summary>It looks at the ground around the two in columns.</summary>
    private const float ColumnDistance = 2,
        RoomAside = 14,
        RoomAbove = 16,
        RoomBelow = 12;

    private const int DropColumns = 3,
        JumpColumns = 5;
    private const float JumpHeight = 7;

    private const float StepHeight = 1.2f,
        Headroom = 3.6f;

    private const float ChestHeight = 2.5f;

    private readonly List<Spot> spots = [];

    /// <summary>Where it goes next.</summary>
    private Spot? leg;
    private bool jumpsThere;

    /// <summary>Ground to stand on, and how one gets there from the start.</summary>
    private sealed class Spot(int column, float height)
    {
        public int Column => column;

        public Vector2 Place { get; } = new(column * ColumnDistance, height);

        public float Cost { get; set; } = float.MaxValue;

        public bool Settled { get; set; }

        public bool Leaps { get; set; }

        public Spot? From { get; set; }
    }

    public void Plan(Physics physics, Fighter own, Vector2 to)
    {
        // A jump is finished first.
        if (own.Flying || own.Crouch > 0)
            return;
        leg = null;
        var from = own.Chest.Position;
        Survey(physics, from, to);
        if (Under(from) is not { } start || Under(to) is not { } end || start == end)
            return;
        start.Cost = 0;
        while (Nearest() is { } spot && spot != end)
        {
            spot.Settled = true;
            foreach (var next in spots)
                if (
                    !next.Settled
                    && Math.Abs(next.Column - spot.Column) is > 0 and <= JumpColumns
                    && Price(physics, spot, next) is var (cost, leaps)
                    && spot.Cost + cost < next.Cost
                )
                    (next.Cost, next.Leaps, next.From) = (spot.Cost + cost, leaps, spot);
        }
        if (end.From == null)
            return;
        // It ends where it has to jump off, or to turn round.
        (leg, jumpsThere) = (end, false);
        for (var spot = end; spot.From is { } last; spot = last)
            if (spot.Leaps)
                (leg, jumpsThere) = last == start ? (spot, true) : (last, false);
            else if (Math.Sign(leg.Column - spot.Column) != Math.Sign(spot.Column - last.Column))
                (leg, jumpsThere) = (spot, false);
    }

    /// <summary>Gives up the way: the enemy is in sight, or the ground has changed.</summary>
    public void Leave() => leg = null;

    /// <summary>How far it is to the side of the next place; none where it knows no way.</summary>
    public float? Aside(Vector2 place) => leg?.Place.X - place.X;

    /// <summary>Where to push the stick; none where it knows no way.</summary>
    public Vector2? Follow(Fighter own)
    {
        if (leg == null)
            return null;
        var way = leg.Place - own.Chest.Position;
        var side = way.X < 0 ? -1 : 1;
        if (!own.Flying)
            return jumpsThere ? BotSteering.Jump(side) : new Vector2(side, 0);
        var (over, speed) = (way.Y < -ChestHeight / 2, own.Chest.Velocity.Y);
        if (over && MathF.Abs(way.X) > FighterTemplate.ShoulderReach)
            return new Vector2(side, 0);
        // It rises beside a ledge, or comes down on it. Whoever hangs or hovers looks anew.
        if (over ? speed < -1 : jumpsThere && speed > 1)
            return Fighter.OnGuard(side);
        Leave();
        return null;
    }

    private Spot? Nearest()
    {
        Spot? nearest = null;
        foreach (var spot in spots)
            if (!spot.Settled && spot.Cost < (nearest?.Cost ?? float.MaxValue))
                nearest = spot;
        return nearest;
    }

    /// <summary>The ground on which somebody stands, or will land.</summary>
    private Spot? Under(Vector2 chest)
    {
        Spot? under = null;
        foreach (var spot in spots)
            if (
                MathF.Abs(spot.Place.X - chest.X) <= ColumnDistance / 2
                && spot.Place.Y < chest.Y
                && spot.Place.Y > (under?.Place.Y ?? float.MinValue)
            )
                under = spot;
        return under;
    }

    private void Survey(Physics physics, Vector2 from, Vector2 to)
    {
        spots.Clear();
        var (top, bottom) = (Math.Max(from.Y, to.Y) + RoomAbove, Math.Min(from.Y, to.Y) - RoomBelow);
        var last = (int)MathF.Round((Math.Max(from.X, to.X) + RoomAside) / ColumnDistance);
        for (var column = (int)MathF.Round((Math.Min(from.X, to.X) - RoomAside) / ColumnDistance); column <= last; column++)
        for (var (y, mask) = (top, Layer.Mask(Layer.Ground, Layer.Lava)); y > bottom; )
        {
            if (
                physics.Ray(new(column * ColumnDistance, y), -Vector2.UnitY, y - bottom, mask) is not { } hit
                || hit.Collider.Object is { Layer: Layer.Lava } or { Tag: Tags.Hazard }
            )
                break;
            if (hit.Distance > Headroom && hit.Collider.Object.Tag is Tags.Ground or Tags.SpringGround)
                spots.Add(new(column, hit.Point.Y));
            // On below it, out of whatever it is.
            for (y = hit.Point.Y - 0.6f; y > bottom && physics.Point(new(column * ColumnDistance, y), mask) != null; )
                y--;
        }
    }

    /// <summary>What it costs to get from one spot to another; none where that can't be done.</summary>
    private static (float Cost, bool Leaps)? Price(Physics physics, Spot from, Spot to)
    {
        var (columns, climb) = (Math.Abs(to.Column - from.Column), to.Place.Y - from.Place.Y);
        var far = columns * ColumnDistance;
        if (columns == 1 && MathF.Abs(climb) <= StepHeight)
            return IsOpen(physics, from.Place, to.Place, ChestHeight) ? (far, false) : null;
        if (columns <= DropColumns && climb < -StepHeight)
            return
                IsOpen(physics, from.Place, new(to.Place.X, from.Place.Y), ChestHeight)
                && IsOpen(physics, new(to.Place.X, from.Place.Y + ChestHeight), to.Place, 0.5f, 0)
                ? (far + 1, false)
                : null;
        if (climb > JumpHeight || far > JumpColumns * ColumnDistance - Math.Max(0, climb) / 4)
            return null;
        var (top, side) = (
            Math.Max(from.Place.Y, to.Place.Y) + ChestHeight,
            FighterTemplate.ShoulderReach * Math.Sign(to.Column - from.Column)
        );
        var above = new Vector2(from.Place.X + side, top);
        return IsOpen(physics, from.Place + new Vector2(side, 1), above, 0) && IsOpen(physics, above, new(to.Place.X, top), 0)
            ? (far + 4 + Math.Max(0, climb), true)
            : null;
    }

    private static bool IsOpen(Physics physics, Vector2 from, Vector2 to, float height, float? start = null) =>
        physics.Line(from + new Vector2(0, start ?? height), to + new Vector2(0, height), Layer.Mask(Layer.Ground)) == null;
}
