using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>A spike that shoots up, and throws off whoever touches it.</summary>
public sealed class RockSpike : Component
{
    /// <summary>Of what is missing, in a step.</summary>
    private const float GrowingShare = 0.35f;

    private const float ThrowAside = 5,
        ThrowUp = 8;

    /// <summary>It isn't out for longer.</summary>
    private const float SecondsSpared = 1.5f;

    private readonly Mercy mercy = new();
    private float size;

    public float Damage { get; init; }

    /// <summary>One of them is heard.</summary>
    public required Clip[] HitSounds { get; init; }

    protected override void OnEnable() => Grow(0.1f);

    protected override void OnStep() => Grow(size + (1 - size) * GrowingShare);

    protected override void OnContactBegin(in Contact contact)
    {
        if (
            !Object.Active
            || Health.Of(contact.OtherObject) is not { } fighter
            || mercy.Spares(fighter)
            || Object.Strike(contact.OtherObject, Damage) == null
        )
            return;
        mercy.Spare(fighter, SecondsSpared);
        SoundEffects.Play(World.EffectRandom.Pick(HitSounds), 0.6f);
        fighter.Throw(new(contact.Normal.X > 0 ? -ThrowAside : ThrowAside, ThrowUp));
    }

    private void Grow(float to)
    {
        size = to;
        Object.LocalScale = new Vector2(1, size);
    }
}
