namespace Brivo.Weapons;

/// <summary>Flings away the weapons that a swinging head meets, and lets its owner recoil from bodies.</summary>
public sealed class LollipopHit : Component
{
    /// <summary>The head, whose speed is passed on.</summary>
    public required Body rb { get; init; }

    /// <summary>How strongly a struck weapon flies.</summary>
    public float powerArme { get; init; } = 5;

    /// <summary>How strongly its owner recoils.</summary>
    public float recoil { get; init; } = 3;

    protected override void OnTriggerBegin(Collider other)
    {
        if (other.Object.Tag == Tags.WeaponPart && other.Body is { } struck)
            struck.Velocity = rb.Velocity * (struck.Mass > 1 ? powerArme / struck.Mass : powerArme * 2 * struck.Mass);
        if (Layer.IsBody(other.Object.Layer))
            Object.GetAbove<WEAPON_CLASS>()!.Owner.Chest.Velocity = rb.Velocity * -recoil;
    }
}
