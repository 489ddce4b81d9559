using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Takes something elsewhere at once: a thing, or a whole fighter with what he holds.</summary>
public static class Teleport
{
    private const float HalfWidth = 0.8f,
        BelowChest = 3.4f,
        AboveChest = 1.7f;

    /// <summary>By which he can duck.</summary>
    private const float Give = 0.3f;

    /// <summary>From there on, the steps grow with the way.</summary>
    private const float Near = 8;

    /// <summary>Out of the largest block.</summary>
    private const float Farthest = 150;

    /// <summary>So much farther he rather goes than through a wall that he isn't in, or to where he only falls.</summary>
    private const float WayAroundWall = 5,
        WayToGround = 50;

    /// <summary>Puts his chest at a place, or at the nearest one where all of him is clear of walls. Every part keeps its pose and its speed.</summary>
    /// <param name="open">Walls that weren't there a moment ago, and so are on nobody's way.</param>
    public static void Move(Fighter fighter, Vector2 to, ISet<Collider>? open = null)
    {
        to = Room(fighter, to, open);
        var way = to - fighter.Chest.Position;
        foreach (var part in fighter.Object.GetAllBelow<Body>())
            if (part.Simulated && part.Object.GetAbove<Teleportable>() is not { Enabled: true })
                part.Position += way;
        // Whoever stood would otherwise still count as standing.
        fighter.LeaveGround();
        Arrive(fighter.Object, fighter.Chest, to);
    }

    /// <summary>Takes him to a place and beyond it, by a share of his way there, but not through the ground.</summary>
    public static void MoveBeyond(Fighter fighter, Vector2 place, float share)
    {
        var beyond = place + (place - fighter.Chest.Position) * share;
        Move(fighter, fighter.World.Physics.Line(place, beyond, Layer.Mask(Layer.Ground)) == null ? beyond : place);
    }

    public static void Move(Body thing, Vector2 to)
    {
        thing.Position = to;
        Arrive(thing.Object, thing, to);
    }

    /// <summary>Nothing is drawn along a way that nobody went.</summary>
    private static void Arrive(SceneObject all, Body body, Vector2 to)
    {
        foreach (var trail in all.GetAllBelow<Trail>())
            trail.Clear();
        Brawl.Here.Teleported.Tell((body, to));
    }

    /// <summary>The nearest place for his chest that is clear of walls, with what lies between and below; that one itself where there is none.</summary>
    private static Vector2 Room(Fighter fighter, Vector2 near, ISet<Collider>? open)
    {
        var physics = fighter.World.Physics;
        var (scale, solid) = (fighter.Object.Scale.Y, Layer.Mask(Layer.Ground));
        var (size, middle) = (
            new Vector2(2 * HalfWidth, BelowChest + AboveChest - Give) * scale,
            new Vector2(0, (AboveChest - BelowChest) / 2) * scale
        );
        var (wall, hadGround) = (physics.Point(near, solid), Footing.IsBelow(physics, near));
        var (best, least) = (Standing(near), Farthest);
        if (wall == null && IsClear(best))
            return best;
        for (var away = 0.5f; away < least; away += Math.Max(1, away / Near) / 2)
        // Upwards first: so one comes to stand on what is below.
        for (var turn = 0; turn < 16; turn++)
        {
            var place = Standing(near + new Vector2(0, away).Turned((turn + 1) / 2 * (turn % 2 == 0 ? 22.5f : -22.5f)));
            if (!IsClear(place))
                continue;
            var way =
                Vector2.Distance(near, place)
                + (IsOpen(place) ? 0 : WayAroundWall)
                + (hadGround && !Footing.IsBelow(physics, place) ? WayToGround : 0);
            if (way < least)
                (best, least) = (place, way);
        }
        return best;

        // He stands on what is right below, or the nearest clear place might be beside it, over the abyss.
        Vector2 Standing(Vector2 place) =>
            physics.Ray(place, -Vector2.UnitY, BelowChest * scale, solid) is { } ground
                ? place with
                {
                    Y = ground.Point.Y + BelowChest * scale,
                }
                : place;

        bool IsOpen(Vector2 place) =>
            physics.Line(place, near, solid) is not { Collider: var first } || first == wall || open?.Contains(first) == true;

        bool IsClear(Vector2 place) => physics.InBox(place + middle, size, 0, Layer.Mask(Layer.Ground, Layer.Lava)).Count == 0;
    }
}
