using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Holds the flashlight. Lens and switch have the colour of the light that comes next, and go out while it rests.</summary>
public sealed class HeldFlashlight : HeldWeapon
{
    protected override void ShowReady()
    {
        base.ShowReady();
        if (GraceStepsLeft <= 0)
            SoundEffects.Play(Flashlight.Ready, 0.4f);
    }
}
