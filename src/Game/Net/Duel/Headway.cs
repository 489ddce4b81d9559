using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Net;

/// <summary>
/// How far the other fighter has probably got since the moment that is seen of him. A swing can't be foreseen, but whoever runs, jumps
/// or flies off goes on for a while: so he is shown as he was then, and more nearly where he is by now.
/// </summary>
/// <param name="weapon">That of the copy of the fighter who doesn't live here.</param>
internal sealed class Headway(WorldLink link, HeldWeapon weapon)
{
    /// <summary>The share of the way that is shown: he may stop or turn any time, and would slide back then.</summary>
    public const float Trust = 0.6f;

    /// <summary>By which share of the difference it changes in a step: a jerk would be seen.</summary>
    private const float Ease = 0.1f;

    /// <summary>Units that are shown at most: no dash goes on for long.</summary>
    private const float Most = 0.5f;

    /// <summary>Units from his feet down to ground that carries him.</summary>
    private const float Near = 1.2f;

    /// <summary>Units a second by which that may go otherwise than he does: else it throws him.</summary>
    private const float Apart = 10;

    private readonly Fighter other = weapon.Owner;
    private readonly Belongings belongings = new(weapon);

    private Vector2 way;

    /// <param name="velocity">With which he is seen to go.</param>
    /// <param name="late">Seconds since the moment that is seen of him.</param>
    public void Foresee(Vector2 velocity, double late)
    {
        var (ride, time) = (Ride(velocity), (float)Math.Max(0, late));
        var ahead = (velocity - ride) * (Trust * time);
        // Nobody sinks into the ground on which he is about to land.
        ahead.Y = Math.Max(0, ahead.Y);
        way += Ease * (ahead.AtMost(Most) + ride * time - way);
    }

    /// <summary>Where a body is shown. What he has thrown or sent out, or what sticks in somebody, doesn't go with him.</summary>
    public BodyState Shown(Body body, in BodyState seen) =>
        seen.On != null || !belongings.Has(body) ? seen : seen with { Position = seen.Position + way };

    /// <summary>How fast the ground goes that carries him. That is where it really is by now: he would hang over it, or sink in.</summary>
    private Vector2 Ride(Vector2 velocity) =>
        other.World.Physics.Ray(other.AtFeet, -Vector2.UnitY, Near, Layer.Mask(Layer.Ground)) is { Collider.Body: { } ground }
        && link.Read(ground) is { } state
        && Vector2.Distance(state.Velocity, velocity) < Apart
            ? state.Velocity
            : default;
}
