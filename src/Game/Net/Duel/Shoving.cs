using Brivo.Fighters;

namespace Brivo.Net;

/// <summary>
/// How two who shove each other get on. Each device shows one of them late, and neither body gives way to the other at once:
/// so they would hold each other up. Whoever presses forward alone is heavier on the other's device, and meets less weight on his own.
/// </summary>
/// <param name="own">The fighter who lives here.</param>
/// <param name="other">The copy of the one who doesn't.</param>
internal sealed class Shoving(WorldLink link, Fighter own, Fighter other)
{
    /// <summary>Seconds in which two who shove each other answer on one device.</summary>
    public const double Reflex = 0.035;

    /// <summary>Seconds beyond which a later answer makes nobody heavier.</summary>
    private const double LatestAnswer = 0.3;

    /// <summary>How much heavier whoever presses forward is, by the square of the seconds that the answer takes.</summary>
    private const float Heft = 400;

    /// <summary>Units between two chests, sideways, within which bodies stand in each other.</summary>
    private const float Breadth = 1.3f;

    /// <summary>How much heavier the other one is there, for each unit.</summary>
    private const float Crowding = 4;

    /// <summary>Units a second with which nobody gets on by his own feet.</summary>
    private const float Dash = 14;

    /// <summary>Gives the copy the weight that it has against whoever lives here.</summary>
    /// <param name="delay">Seconds from what happens here to its answer from there, as far as nobody foresees it.</param>
    public void Weigh(double delay)
    {
        var gap = other.Chest.Position - own.Chest.Position;
        var way = Math.Sign(gap.X);
        var press = Press(other, -way) - Press(own, way);
        var answer = Math.Clamp(delay + Reflex, 0, LatestAnswer);
        var heft = MathF.Pow(1 + Heft * (float)(answer * answer), press);
        // Both are pushed out of each other then, each on his own device, unless one of them pushes the other along.
        if (Math.Abs(gap.Y) < 2 * Breadth)
        {
            var overlap = Math.Clamp(Breadth - Math.Abs(gap.X), 0, 1);
            heft *= 1 + Crowding * overlap * (1 - Math.Abs(press));
        }
        foreach (var part in other.Health.Parts)
            WorldLink.SetHeft(part, heft);
    }

    /// <summary>How hard somebody presses to a side, from 0 to 1: by his stick, or because a dash takes him there.</summary>
    private float Press(Fighter fighter, int side)
    {
        var push = fighter.Direction.X;
        if (push == 0)
            push = (link.Read(fighter.Chest)?.Velocity.X ?? 0) / Dash;
        return Math.Clamp(side * push, 0, 1);
    }
}
