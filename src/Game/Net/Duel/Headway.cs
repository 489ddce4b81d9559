using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Net;

/// <summary>
/// How far the other fighter has probably got since the moment that is seen of him. A swing can't be foreseen, but whoever runs, jumps
/// or flies off goes on for a while: so he is shown as he was then, and more nearly where he is by now.
/// </summary>
/// <param name="other">The copy of the fighter who doesn't live here.</param>
internal sealed class Headway(Fighter other, HeldWeapon weapon)
{
    /// <summary>The share of the way that is shown: he may stop or turn any time, and would slide back then.</summary>
    public const float Trust = 0.6f;

    /// <summary>By which share of the difference it changes in a step: a jerk would be seen.</summary>
    private const float Ease = 0.1f;

    /// <summary>Units that are shown at most: no dash goes on for long.</summary>
    private const float Most = 0.5f;

    private readonly HashSet<Body> held = [.. weapon.Object.GetAllBelow<Body>(withInactive: true)],
        all = [.. other.Object.GetAllBelow<Body>(withInactive: true)];

    private Vector2 way;

    /// <param name="velocity">With which he is seen to go.</param>
    /// <param name="late">Seconds since the moment that is seen of him.</param>
    public void Foresee(Vector2 velocity, double late)
    {
        var ahead = velocity * (Trust * (float)Math.Max(0, late));
        // Nobody sinks into the ground on which he is about to land.
        ahead.Y = Math.Max(0, ahead.Y);
        if (ahead.Length() > Most)
            ahead = ahead.Unit() * Most;
        way += Ease * (ahead - way);
    }

    /// <summary>Where a body is shown. What he has thrown or sent out, or what sticks in somebody, doesn't go with him.</summary>
    public BodyState Shown(Body body, in BodyState seen) =>
        seen.On != null || !all.Contains(body) || weapon.Away && held.Contains(body) ? seen : seen with { Position = seen.Position + way };
}
