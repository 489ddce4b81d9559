using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>An electric blade: hurts and paralyses the fighter whom it touches, and throws weapons back.</summary>
public sealed class elecBlade : Component
{
    private bool active;

    public float DAMAGE { get; init; }

    public Clip? ColSound1 { get; init; }

    /// <summary>The flash on whoever is hit; a hidden part of the blade that hides itself when it is done.</summary>
    public SceneObject? elec { get; init; }

    protected override void OnStart() => elec?.SetParent(null);

    protected override void OnTriggerBegin(Collider other)
    {
        if (active)
            return;
        if (Object.Strike(other.Object, DAMAGE) is { } fighter)
        {
            fighter.ParalyseReverseTimer(0.6f, stopVelocity: false);
            elec?.Show(other.Object.Position);
            soundEffectManag.Play(ColSound1, 0.6f);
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
        active = true;
        Later(Wake, seconds);
    }

    private void Wake() => active = false;
}
