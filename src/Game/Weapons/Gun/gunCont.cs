namespace Brivo.Weapons;

/// <summary>Holds the gun, which turns its grip down on either side, and reloads after a few shots.</summary>
public sealed class gunCont : WEAPON_CLASS
{
    private const int Series = 4;

    /// <summary>Steps that reloading takes beyond the time between two shots.</summary>
    private const int Pause = 50;

    /// <summary>Degrees a second by which it turns, for each that it is off the aim.</summary>
    private const float Haste = 20;

    /// <summary>Shown at every reload; it hides itself when it is done.</summary>
    public required SceneObject Reload { get; init; }

    /// <summary>Shots since the last reload, which leaves one less to fire than there were at first.</summary>
    public int NumShoot { get; private set; }

    /// <summary>It always points where its owner aims, the grip below.</summary>
    protected override void Steer()
    {
        base.Steer();
        if (Owner.dirPower != Vector2.Zero)
            Rb!.AngularVelocity = Haste * MathF.IEEERemainder(Owner.dirPower.Angle() - 90 - Rb.Rotation, 360);
    }

    protected override void ShootAgain()
    {
        if (NumShoot < Series)
        {
            NumShoot++;
            base.ShootAgain();
            return;
        }
        Reload.Active = true;
        (TimeShoot, NumShoot) = (-Pause, 1);
    }
}
