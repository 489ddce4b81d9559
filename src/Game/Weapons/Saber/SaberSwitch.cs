using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>The change from two sabers to one or back, with a slash all around.</summary>
public sealed class SaberSwitch : Ability
{
    /// <summary>Degrees by which the blades come round in a step.</summary>
    private const float Turn = 24;

    protected override void Begin()
    {
        Play(((HeldSabers)Weapon).IsJoined ? Saber.Join : Saber.Part, 0.7f);
        FreeWrist();
    }

    protected override void Step() => Weapon.Body!.TurnTo(Aim.Angle() - 90 - Side * Turn * Elapsed, 40);
}
