using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Lets the shield grow into a wall, behind which its owner pushes forward.</summary>
public sealed class ShieldGrowth : Ability
{
    private const float PushSpeed = 11,
        GrowthFactor = 2.1f;

    private const int PushingSteps = 50;

    /// <summary>So it covers his legs.</summary>
    private const float LoweredDegrees = 25;

    protected override void Begin()
    {
        Play(Shield.Swells);
        Changes.Set(Trait.Size, Weapon.Object, Weapon.Object.LocalScale * GrowthFactor);
        Changes.Hold(Owner.Chest, Holds.Rotation);
    }

    protected override void Step()
    {
        Point(Aim.Turned(-LoweredDegrees * Side));
        if (Elapsed < PushingSteps)
            Slide(PushSpeed);
    }

    protected override void End() => SlowDown();
}
