using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>A pick-up that makes the first fighter who touches it grow, with weapon and all.</summary>
public sealed class GrowthPickUp : Component
{
    public bool CanBeTaken { get; private set; } = true;

    protected override void OnTriggerBegin(Collider other)
    {
        if (!CanBeTaken || other.Object.GetAbove<Health>() is not { IsDead: false } fighter)
            return;
        CanBeTaken = false;
        SoundEffects.Play(Potion.Grow);
        Object.Active = false;
        foreach (var body in fighter.Object.GetAllBelow<Body>())
            if (body.Object.Parent?.GetAbove<Body>() == null)
                body.Object.LocalScale *= 1.3f;
    }
}
