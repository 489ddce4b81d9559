namespace Brivo.Weapons;

/// <summary>How a fighter holds himself. Each limb points to some degrees: 0 hangs down, 90 points to the side that he aims at, 180 up, -90 back.</summary>
public sealed record Pose
{
    /// <summary>The degrees of a limb that points along an aim.</summary>
    public static float Towards(Vector2 aim) => MathHelper.ToDegrees(MathF.Atan2(MathF.Abs(aim.X), -aim.Y));

    /// <summary>Of head and torso: how far they lean to the side of the aim.</summary>
    public float Lean { get; init; }

    /// <summary>The arm that holds the weapon, and the other one; from shoulder and elbow. None: it hangs loose.</summary>
    public (float Upper, float Lower)? Arm { get; init; }

    public (float Upper, float Lower)? OtherArm { get; init; }

    /// <summary>From hip and knee.</summary>
    public (float Upper, float Lower) Leg { get; init; }

    public (float Upper, float Lower) OtherLeg { get; init; }

    /// <summary>None: it follows the hand.</summary>
    public float? Weapon { get; init; }
}
