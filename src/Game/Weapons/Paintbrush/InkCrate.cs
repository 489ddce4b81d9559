using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Ink that has become a crate: a long bar at first, which draws together while it falls. It hurts only whom it falls on.</summary>
public sealed class InkCrate : Component
{
    public const float FirstLength = 7;

    private const float FullSize = 2.4f;

    /// <summary>Of what is missing to it, in a step.</summary>
    private const float GrowingShare = 0.25f;

    private const float HarmlessSpeed = 4;

    private Body body = null!;
    private Vector2 size;

    public required WeaponDamage WeaponDamage { get; init; }

    protected override void OnCreate() => body = Object.Need<Body>();

    protected override void OnEnable()
    {
        (body.Velocity, body.AngularVelocity) = (Vector2.Zero, 0);
        size = new(FirstLength, InkFloor.Thick);
        Object.LocalScale = size;
    }

    protected override void OnStep()
    {
        WeaponDamage.Enabled = body.Velocity.Length() > HarmlessSpeed;
        if (size.X - FullSize < 0.01f)
            return;
        size += (new Vector2(FullSize) - size) * GrowingShare;
        Object.LocalScale = size;
    }
}
