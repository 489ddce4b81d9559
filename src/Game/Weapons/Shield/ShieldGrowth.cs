using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Lets the shield grow into a wall, behind which its owner pushes forward.</summary>
public sealed class ShieldGrowth : Ability
{
    /// <summary>Steps in which he pushes.</summary>
    private const int Push = 50;

    /// <summary>Degrees by which he holds it lower than he aims, so that it covers his legs.</summary>
    private const float Lowered = 25;

    /// <summary>In units a second.</summary>
    public float PushSpeed { get; init; } = 11;

    public float GrowthFactor { get; init; } = 2.1f;

    protected override void Begin()
    {
        Play(Shield.Swells);
        Changes.Set(Trait.Size, Weapon.Object, Weapon.Object.LocalScale * GrowthFactor);
        Changes.Hold(Owner.Chest, Holds.Rotation);
    }

    protected override void Step()
    {
        Point(Aim.Turned(-Lowered * Side));
        if (Elapsed < Push)
            DriveOwner(PushSpeed);
    }

    protected override void End() => SlowDown();
}
