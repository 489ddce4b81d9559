namespace Brivo.Weapons;

/// <summary>Goes where its owner's stick points: at first it rolls, and soon it flies.</summary>
public sealed class bluCara : carapace
{
    private float speed;

    protected override void OnEnable() => speed = 6;

    protected override void OnStep()
    {
        base.OnStep();
        rb.Push(Object.Weapon().Owner.direction * speed);
        speed += 0.15f;
        rb.AngularVelocity = -60 * rb.Velocity.X;
    }
}
