namespace Brivo.Weapons;

/// <summary>Both guns shoot along the aim, and every shot pushes their owner back: aimed at the ground, they lift him.</summary>
public sealed class PlasmaVolleyOneWay : PlasmaVolley
{
    /// <summary>How fast a shot pushes, in units a second, and up to which speed; more where it lifts.</summary>
    private const float Push = 1.6f,
        PushLimit = 4,
        Lift = 5,
        LiftLimit = 9;

    protected override Vector2 Way(int gun) => Aim;

    protected override void Recoil()
    {
        var lifts = Aim.Y < -0.8f;
        if (Vector2.Dot(Owner.Chest.Velocity, -Aim) <= (lifts ? LiftLimit : PushLimit))
            Owner.Health.Shove(-Aim * (lifts ? Lift : Push));
    }
}
