namespace Brivo.Weapons;

/// <summary>Holds the gun, and reloads after a few shots.</summary>
public sealed class HeldGun : HeldWeapon
{
    private const int Series = 4;

    /// <summary>Beyond the time between two shots.</summary>
    private const int ReloadSteps = 50;

    /// <summary>Shown at every reload; it hides itself when it is done.</summary>
    public required SceneObject Reload { get; init; }

    /// <summary>Shots since the last reload, which leaves one less to fire than there were at first.</summary>
    public int ShotsFired { get; private set; }

    protected override void ShootAgain()
    {
        if (ShotsFired < Series)
        {
            ShotsFired++;
            base.ShootAgain();
            return;
        }
        Reload.Active = true;
        (StepsSinceShot, ShotsFired) = (-ReloadSteps, 1);
    }
}
