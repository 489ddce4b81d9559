using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Holds the flashlight. Lens and switch have the colour of the light that comes next, and go out while it rests.</summary>
public sealed class flashlightCont : WEAPON_CLASS
{
    public override Color CoolingTint => new(0.22f, 0.22f, 0.3f);

    protected override void ShowReady()
    {
        base.ShowReady();
        if (StartGame <= 0)
            soundEffectManag.Play(Flashlight.Ready, 0.4f);
    }
}
