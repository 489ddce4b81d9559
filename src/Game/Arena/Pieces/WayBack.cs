using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>Finds the throw that brings a fighter back to solid ground.</summary>
internal static class WayBack
{
    private const float Farthest = 40,
        Apart = 2;

    private const float SearchHeight = 24;

    /// <summary>How high over the ground he flies: the second throw takes him over what stands at its edge.</summary>
    private static readonly float[] Clearances = [3, 10];

    /// <summary>How far from its edge he lands: rather well inside, for the ground may move or lean, and only on a narrow one at the edge.</summary>
    private static readonly float[] Insides = [5, 1.5f];

    /// <summary>Fighters fall faster than their gravity alone would have it.</summary>
    private const float Weight = 1.2f;

    /// <summary>After which he is as low again as where he was thrown aside.</summary>
    private const float SecondsAside = 1;

    /// <summary>From the hip to the feet.</summary>
    private const float Legs = 2.2f;

    private const int Pieces = 6;

    /// <summary>How many times as wide as he is a gap has to be for him to come up through it without striking its edges.</summary>
    private const float Room = 2;

    /// <summary>One stands on some loose things, and everybody strikes against them.</summary>
    private static readonly int Solid = Layer.Mask(Layer.Ground, Layer.Loose);

    private static readonly Vector2[] Outline =
    [
        new(-FighterTemplate.ShoulderReach, 0),
        new(FighterTemplate.ShoulderReach, 0),
        new(0, -Legs),
    ];

    /// <summary>The velocity with which he lands on the nearest ground that nothing hides from him; under a roof, the one that takes him out from under it.</summary>
    /// <param name="surface">The height above which ground is safe.</param>
    public static Vector2 Throw(Physics physics, Vector2 from, float surface)
    {
        var inwards = from.X > 0 ? -1 : 1;
        for (var distance = 0f; distance <= Farthest; distance += Apart)
        for (var turn = 1; turn >= -1; turn -= 2)
            foreach (var clearance in Clearances)
            foreach (var inside in Insides)
                if (Reach(physics, from, surface, turn * inwards, distance, clearance, inside) is { } velocity)
                    return velocity;
        return new(WayOut(physics, from, inwards), 6);
    }

    private static Vector2? Reach(Physics physics, Vector2 from, float surface, int side, float distance, float clearance, float inside)
    {
        var (edge, fall) = (from.X + side * distance, MathF.Max(1, -Weight * physics.Gravity.Y));
        if (
            Top(physics, edge, surface) is not { } first
            || Top(physics, edge + side * inside, surface) is not { } ground
            || first > ground + 1
        )
            return null;
        var climb = MathF.Max(1, ground + Legs + clearance - from.Y);
        var (rise, time) = (MathF.Sqrt(2 * fall * climb), MathF.Sqrt(2 * climb / fall) + MathF.Sqrt(2 * clearance / fall));
        var velocity = new Vector2((edge + side * inside - from.X) / time, rise);
        return IsFree(physics, from, velocity, fall, time) ? velocity : null;
    }

    /// <summary>The height of the ground at a place, if there is some above the surface.</summary>
    private static float? Top(Physics physics, float x, float surface) =>
        physics.Ray(new(x, surface + SearchHeight), -Vector2.UnitY, SearchHeight, Solid) is { Distance: > 0 } hit
        && hit.Collider.Object.Tag == Tags.Ground
            ? hit.Point.Y
            : null;

    /// <summary>Neither his shoulders nor his feet meet anything on the way.</summary>
    private static bool IsFree(Physics physics, Vector2 from, Vector2 velocity, float fall, float time)
    {
        var last = from;
        for (var i = 1; i <= Pieces; i++)
        {
            var now = time * 0.85f * i / Pieces;
            var next = from + velocity * now - new Vector2(0, fall * now * now / 2);
            foreach (var part in Outline)
                if (physics.Line(last + part, next + part, Solid) != null)
                    return false;
            last = next;
        }
        return true;
    }

    /// <summary>How fast he goes aside: just out from under a roof, on the side where it is nearer, and otherwise towards the middle.</summary>
    private static float WayOut(Physics physics, Vector2 from, int inwards)
    {
        if (!IsOpen(physics, from, 0))
            for (var distance = Apart; distance <= Farthest; distance += Apart)
            for (var turn = 1; turn >= -1; turn -= 2)
                if (IsOpen(physics, from, turn * inwards * distance))
                    return turn * inwards * distance / SecondsAside;
        return 14 * inwards;
    }

    /// <summary>Nothing is in the way there, and he fits through what is above.</summary>
    private static bool IsOpen(Physics physics, Vector2 from, float aside)
    {
        var (there, sky) = (from + new Vector2(aside, 0), new Vector2(0, SearchHeight));
        if (physics.Line(from, there, Solid) != null)
            return false;
        foreach (var part in Outline)
        {
            var start = there + part * new Vector2(Room, 1);
            if (physics.Line(start, start + sky, Solid) != null)
                return false;
        }
        return true;
    }
}
