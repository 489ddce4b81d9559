using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>A spike that shoots up, and throws off whoever touches it.</summary>
public sealed class RockSpike : Component
{
    /// <summary>The share of what is missing that it grows in a step.</summary>
    private const float Haste = 0.35f;

    /// <summary>How fast it throws away from itself and up, in units a second.</summary>
    private const float Away = 5,
        Up = 8;

    /// <summary>Whom it has thrown off since it came out: each of his limbs touches it.</summary>
    private readonly HashSet<Health> thrown = [];

    private float size;

    public float Damage { get; init; }

    public Clip? HitSound { get; init; }

    protected override void OnEnable()
    {
        thrown.Clear();
        Grow(0.1f);
    }

    protected override void OnStep() => Grow(size + (1 - size) * Haste);

    protected override void OnContactBegin(in Contact contact)
    {
        if (
            !Object.Active
            || Health.Of(contact.OtherObject) is not { } fighter
            || thrown.Contains(fighter)
            || Object.Strike(contact.OtherObject, Damage) == null
        )
            return;
        thrown.Add(fighter);
        SoundEffects.Play(HitSound, 0.6f);
        fighter.Throw(new(contact.Normal.X > 0 ? -Away : Away, Up));
    }

    private void Grow(float to)
    {
        size = to;
        Object.LocalScale = new Vector2(1, size);
    }
}
