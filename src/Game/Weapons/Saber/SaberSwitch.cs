namespace Brivo.Weapons;

/// <summary>The change from two sabers to one or back, with a slash all around.</summary>
public sealed class SaberSwitch : Ability
{
    private const float DegreesPerStep = 24;

    protected override void Begin() => FreeWrist();

    protected override void Step() => Weapon.Body!.TurnTo(Aim.Angle() - 90 - Side * DegreesPerStep * Elapsed, 40);
}
