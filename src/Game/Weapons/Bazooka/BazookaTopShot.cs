namespace Brivo.Weapons;

/// <summary>Shoots a top that hunts. The kick takes its owner back; aimed at the ground, it takes him up.</summary>
public sealed class BazookaTopShot : ShotsInTurn
{
    private const int KickSteps = 5;

    private const float RecoilSpeed = 20,
        SlidingSpeed = 12;

    private bool LiftsOwner => Aim.Y < -0.5f;

    protected override void Step()
    {
        if (Elapsed > KickSteps)
            return;
        if (LiftsOwner)
            Fly(-Aim * RecoilSpeed);
        else
        {
            Drive(Weapon.Body!, -RecoilSpeed);
            Slide(-SlidingSpeed);
        }
    }
}
