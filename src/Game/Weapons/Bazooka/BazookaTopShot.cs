namespace Brivo.Weapons;

/// <summary>Shoots a top that hunts. Aimed at the ground, the kick takes its owner up.</summary>
public sealed class BazookaTopShot : ShotsInTurn
{
    /// <summary>Steps for which the kick pushes.</summary>
    private const int Kick = 5;

    /// <summary>How fast the bazooka is kicked back, and its owner with it, in units a second.</summary>
    private const float Recoil = 20;

    private bool LiftsOwner => Aim.Y < -0.5f;

    protected override void Step()
    {
        if (Elapsed > Kick)
            return;
        if (LiftsOwner)
            Fly(-Aim * Recoil);
        else
            Drive(Weapon.Body!, -Recoil);
    }
}
