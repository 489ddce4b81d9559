namespace Brivo.Weapons;

/// <summary>Throws a blade that is still in its hand along the aim; it finds its way back by itself.</summary>
public sealed class BladesThrow : Ability
{
    private const float ThrowSpeed = 27,
        SpinSpeed = 1100;

    protected override void Begin()
    {
        var blades = (HeldBlades)Weapon;
        if (blades.InHand is not { } joint)
            return;
        Play(Blades.Throw, 0.8f);
        Weapon.LetFlyFromChest(Aim * ThrowSpeed, -SpinSpeed * Side, joint);
    }
}
