using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Tells the blows of a paw: what they meet is pushed along, and whoever strikes recoils.</summary>
public sealed class ClawsPaw : Component
{
    /// <summary>Many blows follow, and nobody should fly over an edge by them.</summary>
    private const float ShoveSpeed = 5;

    private ClawsFlurry flurry = null!;

    /// <summary>What it meets is pushed along.</summary>
    public bool Shoves { get; init; } = true;

    protected override void OnCreate() => flurry = Object.GetAbove<HeldWeapon>()!.Object.Need<ClawsFlurry>();

    protected override void OnContactBegin(in Contact contact)
    {
        if (!flurry.Enabled)
            return;
        flurry.Touch();
        if (!Shoves)
            return;
        var way = flurry.Owner.Aim * ShoveSpeed;
        if (Health.Of(contact.OtherObject) is { } fighter)
            fighter.Chest.Velocity = fighter.Fighter.Belly.Velocity = way;
        else
            contact.OtherBody?.Sweep(way);
    }
}
