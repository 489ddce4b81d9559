namespace Brivo.Weapons;

/// <summary>Throws a blade that is still in its hand along the aim; it finds its way back by itself.</summary>
public sealed class BladesAbility : ABILITY_CLASS
{
    /// <summary>In units a second, and in degrees a second.</summary>
    public float LaunchSpeed { get; init; } = 27;

    public float Spin { get; init; } = 1100;

    protected override void Begin()
    {
        var blades = (BladesCont)weapon;
        if (blades.InHand is not { } joint)
            return;
        Play(Blades.Throw, 0.8f);
        weapon.LetGo(joint);
        var blade = joint.Object.Need<Body>();
        (blade.Velocity, blade.AngularVelocity) = (PowerHit * LaunchSpeed, -Spin * Side);
    }
}
