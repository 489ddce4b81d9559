namespace Brivo.Weapons;

/// <summary>Both guns shoot along the aim, and every shot pushes their owner back: aimed at the ground, they lift him.</summary>
public sealed class PlasmaVolleyOneWay : PlasmaVolley
{
    private const float PushSpeed = 1.6f;

    /// <summary>Nobody who is faster is pushed any more.</summary>
    private const float PushLimit = 4;

    private const float LiftSpeed = 5,
        LiftLimit = 9;

    protected override Vector2 Way(int gun) => Aim;

    protected override void Recoil()
    {
        var lifts = Aim.Y < -0.8f;
        if (Vector2.Dot(Owner.Chest.Velocity, -Aim) <= (lifts ? LiftLimit : PushLimit))
            Owner.Health.Shove(-Aim * (lifts ? LiftSpeed : PushSpeed));
    }
}
