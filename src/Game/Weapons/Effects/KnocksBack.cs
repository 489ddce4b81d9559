namespace Brivo.Weapons;

/// <summary>Makes a weapon hit with a blast, and throws it and its owner back when it meets another weapon.</summary>
public sealed class KnocksBack : Component
{
    private const float KnockBackSpeed = 18;

    /// <summary>Hidden; pushes away what is near, and hides itself when it is done.</summary>
    public required SceneObject Explosion { get; init; }

    /// <summary>Of the blast on a body.</summary>
    public float KnockForce { get; init; } = 1000;

    /// <summary>A hidden blast for it, which is put under the weapon.</summary>
    public static SceneObject Clap(float radius) => Blast.Gust(radius).Hidden();

    protected override void OnContactBegin(in Contact contact)
    {
        if (!Enabled)
            return;
        switch (contact.OtherObject.Tag)
        {
            case Tags.SmallLimb or Tags.Limb or Tags.Head:
                BlowAway(contact.Point, KnockForce);
                break;
            case Tags.WeaponPart:
                BlowAway(contact.Point, 0);
                Recoil(contact.OtherObject.Position);
                break;
        }
    }

    private void BlowAway(Vector2 at, float force)
    {
        Explosion.GetBelow<PointEffector>(withInactive: true)!.Force = force;
        Explosion.Restart(at);
    }

    private void Recoil(Vector2 from)
    {
        if (Object.GetAbove<HeldWeapon>() is not { } weapon || from == weapon.HoldingLimb.Position)
            return;
        var back = Vector2.Normalize(weapon.HoldingLimb.Position - from) * KnockBackSpeed;
        weapon.Body!.Velocity += back;
        weapon.Owner.Chest.Velocity += back;
    }
}
