namespace Brivo.Weapons;

/// <summary>Goes where its owner aims: at first it rolls, and soon it flies.</summary>
public sealed class Nautilus : FlyingShell
{
    private float force;

    protected override void OnEnable() => force = 6;

    protected override void OnStep()
    {
        base.OnStep();
        Body.Push(Object.Weapon().Owner.Aim * force);
        force += 0.15f;
        Body.AngularVelocity = -60 * Body.Velocity.X;
    }
}
