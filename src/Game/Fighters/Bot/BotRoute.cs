namespace Brivo.Fighters;

/// <summary>The way to somebody who is hidden: over which ground to walk, where to drop, and from where to jump on what.</summary>
internal sealed class BotRoute
{
    /// <summary>The ground is looked at in columns so far apart, and so far around the two.</summary>
    private const float Apart = 2,
        Around = 14,
        Above = 16,
        Below = 12;

    /// <summary>Columns that a drop and a jump reach, and how high a jump gets.</summary>
    private const int Drop = 3,
        Leap = 5;
    private const float High = 7;

    /// <summary>What is lower is a step; and what a fighter needs above the ground to stand on it.</summary>
    private const float Stair = 1.2f,
        Headroom = 3.6f;

    /// <summary>The height of the chest, and how far the shoulders reach.</summary>
    private const float Chest = 2.5f,
        Shoulder = 0.9f;

    private readonly List<Spot> spots = [];

    /// <summary>Where it goes next, and whether it jumps there from where it is.</summary>
    private Spot? leg;
    private bool leaps;

    /// <summary>Ground to stand on, and how one gets there from the start.</summary>
    private sealed class Spot(int column, float height)
    {
        public int Column => column;

        public Vector2 Place { get; } = new(column * Apart, height);

        public float Cost { get; set; } = float.MaxValue;

        public bool Settled { get; set; }

        public bool Leaps { get; set; }

        public Spot? From { get; set; }
    }

    /// <summary>Looks for the next leg of the way.</summary>
    public void Plan(Physics physics, Vector2 from, Vector2 to)
    {
        leg = null;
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
                    && Math.Abs(next.Column - spot.Column) is > 0 and <= Leap
                    && Price(physics, spot, next) is var (cost, leaps)
                    && spot.Cost + cost < next.Cost
                )
                    (next.Cost, next.Leaps, next.From) = (spot.Cost + cost, leaps, spot);
        }
        if (end.From == null)
            return;
        // It ends where it has to jump off, or to turn round.
        (leg, leaps) = (end, false);
        for (var spot = end; spot.From is { } last; spot = last)
            if (spot.Leaps)
                (leg, leaps) = last == start ? (spot, true) : (last, false);
            else if (Math.Sign(leg.Column - spot.Column) != Math.Sign(spot.Column - last.Column))
                (leg, leaps) = (spot, false);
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
            return leaps ? BotSteering.Jump(side) : new Vector2(side, 0);
        var (over, speed) = (way.Y < -Chest / 2, own.Chest.Velocity.Y);
        if (over && MathF.Abs(way.X) > Shoulder)
            return new Vector2(side, 0);
        // It rises beside a ledge, or comes down on it. Whoever hangs or hovers looks anew.
        if (over ? speed < -1 : leaps && speed > 1)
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
                MathF.Abs(spot.Place.X - chest.X) <= Apart / 2
                && spot.Place.Y < chest.Y
                && spot.Place.Y > (under?.Place.Y ?? float.MinValue)
            )
                under = spot;
        return under;
    }

    private void Survey(Physics physics, Vector2 from, Vector2 to)
    {
        spots.Clear();
        var (top, bottom) = (Math.Max(from.Y, to.Y) + Above, Math.Min(from.Y, to.Y) - Below);
        var last = (int)MathF.Round((Math.Max(from.X, to.X) + Around) / Apart);
        for (var column = (int)MathF.Round((Math.Min(from.X, to.X) - Around) / Apart); column <= last; column++)
        for (var (y, mask) = (top, Layer.Mask(Layer.Ground, Layer.Lava)); y > bottom; )
        {
            if (
                physics.Ray(new(column * Apart, y), -Vector2.UnitY, y - bottom, mask) is not { } hit
                || hit.Collider.Object is { Layer: Layer.Lava } or { Tag: Tags.Hazard }
            )
                break;
            if (hit.Distance > Headroom && hit.Collider.Object.Tag is Tags.Ground or Tags.SpringGround)
                spots.Add(new(column, hit.Point.Y));
            // On below it, out of whatever it is.
            for (y = hit.Point.Y - 0.6f; y > bottom && physics.Point(new(column * Apart, y), mask) != null; )
                y--;
        }
    }

    /// <summary>What it costs to get from one spot to another; none where that can't be done.</summary>
    private static (float Cost, bool Leaps)? Price(Physics physics, Spot from, Spot to)
    {
        var (columns, climb) = (Math.Abs(to.Column - from.Column), to.Place.Y - from.Place.Y);
        var far = columns * Apart;
        if (columns == 1 && MathF.Abs(climb) <= Stair)
            return IsOpen(physics, from.Place, to.Place, Chest) ? (far, false) : null;
        if (columns <= Drop && climb < -Stair)
            return
                IsOpen(physics, from.Place, new(to.Place.X, from.Place.Y), Chest)
                && IsOpen(physics, new(to.Place.X, from.Place.Y + Chest), to.Place, 0.5f, 0)
                ? (far + 1, false)
                : null;
        if (climb > High || far > Leap * Apart - Math.Max(0, climb))
            return null;
        var (top, side) = (Math.Max(from.Place.Y, to.Place.Y) + Chest, Shoulder * Math.Sign(to.Column - from.Column));
        var above = new Vector2(from.Place.X + side, top);
        return IsOpen(physics, from.Place + new Vector2(side, 1), above, 0) && IsOpen(physics, above, new(to.Place.X, top), 0)
            ? (far + 4 + Math.Max(0, climb), true)
            : null;
    }

    private static bool IsOpen(Physics physics, Vector2 from, Vector2 to, float height, float? start = null) =>
        physics.Line(from + new Vector2(0, start ?? height), to + new Vector2(0, height), Layer.Mask(Layer.Ground)) == null;
}
