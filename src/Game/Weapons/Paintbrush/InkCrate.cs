using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Ink that has become a crate: a long bar at first, which draws together while it falls. It hurts only whom it falls on.</summary>
public sealed class InkCrate : Component
{
    /// <summary>Its length at first.</summary>
    public const float Long = 7;

    private const float FullSize = 2.4f;

    /// <summary>Of what is missing to it, in a step.</summary>
    private const float GrowingShare = 0.25f;

    /// <summary>Slower than this it hurts nobody, in units a second.</summary>
    private const float Harmless = 4;

    private Body body = null!;
    private Vector2 size;

    public required WeaponDamage WeaponDamage { get; init; }

    protected override void OnCreate() => body = Object.Need<Body>();

    protected override void OnEnable()
    {
        (body.Velocity, body.AngularVelocity) = (Vector2.Zero, 0);
        size = new(Long, InkFloor.Thick);
        Object.LocalScale = size;
    }

    protected override void OnStep()
    {
        WeaponDamage.Enabled = body.Velocity.Length() > Harmless;
        if (size.X - FullSize < 0.01f)
            return;
        size += (new Vector2(FullSize) - size) * GrowingShare;
        Object.LocalScale = size;
    }
}
