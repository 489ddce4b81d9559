using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Lets the shield grow into a wall, behind which its owner pushes forward.</summary>
public sealed class ShieldGrow : ABILITY_CLASS
{
    /// <summary>Steps in which he pushes.</summary>
    private const int Push = 50;

    /// <summary>Degrees by which he holds it lower than he aims, so that it covers his legs.</summary>
    private const float Lowered = 25;

    /// <summary>In units a second.</summary>
    public float speedDash { get; init; } = 11;

    public float ExpandRatio { get; init; } = 2.1f;

    protected override void Begin()
    {
        Play(Shield.Swells);
        Changes.Set(Trait.Size, weapon.Object, weapon.Object.LocalScale * ExpandRatio);
        Changes.Hold(Owner.Chest, Holds.Rotation);
    }

    protected override void Step()
    {
        Point(PowerHit.Turned(-Lowered * Side));
        if (Elapsed < Push)
            DriveOwner(speedDash);
    }

    protected override void End() => SlowDown();
}
