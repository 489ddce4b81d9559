namespace Brivo.Weapons;

/// <summary>Flings away the weapons that a swinging head meets, but no shield or wall, and lets its owner recoil from bodies.</summary>
public sealed class FlingsWeapons : Component
{
    private const float FlingStrength = 5;

    /// <summary>The head, whose speed is passed on.</summary>
    public required Body Head { get; init; }

    /// <summary>How strongly its owner recoils.</summary>
    public float Recoil { get; init; } = 3;

    protected override void OnTriggerBegin(Collider other)
    {
        if (other.Object.Tag == Tags.WeaponPart && other.Body is { Kind: BodyKind.Dynamic } struck)
            struck.Velocity = Head.Velocity * (struck.Mass > 1 ? FlingStrength / struck.Mass : FlingStrength * 2 * struck.Mass);
        if (Layer.IsBody(other.Object.Layer))
            Object.GetAbove<HeldWeapon>()!.Owner.Chest.Velocity = Head.Velocity * -Recoil;
    }
}
