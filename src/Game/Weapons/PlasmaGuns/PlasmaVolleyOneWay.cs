using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Both guns shoot along the aim in turn, and every shot kicks its gun up and pushes their owner back: aimed at the ground, they lift him. The stick takes him aside.</summary>
public sealed class PlasmaVolleyOneWay : PlasmaVolley
{
    private const float PushSpeed = 1.6f;

    /// <summary>Nobody who is faster is pushed any more.</summary>
    private const float PushLimit = 4;

    private const float LiftSpeed = 5,
        LiftLimit = 8;

    /// <summary>Up to the next shot of the other one.</summary>
    private const float KickDegrees = 45;

    protected override Vector2 Way(int gun) => gun == NextGun ? Aim : Aim.Turned(KickDegrees * Side);

    protected override void Recoil()
    {
        var lifts = Aim.Y < -0.8f;
        var kick = (Owner.Direction / 2 - Aim) * (lifts ? LiftSpeed : PushSpeed);
        if (Vector2.Dot(Owner.Chest.Velocity, -Aim) <= (lifts ? LiftLimit : PushLimit))
            Owner.Health.Shove(lifts ? kick : Owner.Object.Need<Brace>().Withstand(kick));
        if (StepsLeft == 0)
            Owner.Health.Shove(Owner.Direction * PushSpeed);
    }
}
