using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>An electric blade: hurts and paralyses the fighter whom it touches, and throws weapons back.</summary>
public sealed class ElectricBlade : Component
{
    private bool rests;

    public float Damage { get; init; }

    public Clip? HitSound { get; init; }

    /// <summary>The flash on whoever is hit; a hidden part of the blade that hides itself when it is done.</summary>
    public SceneObject? HitEffect { get; init; }

    protected override void OnStart() => HitEffect?.SetParent(null);

    protected override void OnTriggerBegin(Collider other)
    {
        if (rests)
            return;
        if (Object.Strike(other.Object, Damage) is { } fighter)
        {
            fighter.Paralyse(0.6f, stopVelocity: false);
            HitEffect?.Show(other.Object.Position);
            SoundEffects.Play(HitSound, 0.6f);
            Rest(0.5f);
        }
        else if (other.Object.Tag == Tags.WeaponPart && other.Body is { } weapon)
        {
            weapon.Velocity = -weapon.Velocity;
            Rest(0.1f);
        }
    }

    private void Rest(float seconds)
    {
        rests = true;
        Later(Wake, seconds);
    }

    private void Wake() => rests = false;
}
