using Brivo.Sound;

namespace Brivo.Fighters;

/// <summary>The damage of an area: a blast, a field or a danger of the arena.</summary>
public sealed class AreaDamage : Component, IStriker
{
    /// <summary>Seconds after its end within which it may still be told from another device whom it has met.</summary>
    private const double Told = 0.3;

    /// <summary>Whom it spares while it rests.</summary>
    private readonly List<Health> spared = [];

    /// <summary>When it has last run.</summary>
    private double ranAt = double.NegativeInfinity;

    /// <summary>Steps until it can hurt the same fighter again; it counts on below 0.</summary>
    private int pauseLeft;

    /// <summary>Of a full health, before the part of the body is counted.</summary>
    public float Damage { get; set; }

    /// <summary>Whose doing its hits are, and whose team it spares; none for a danger of the arena.</summary>
    public Fighter? Owner { get; set; }

    /// <summary>Steps that it spares a fighter after a hit.</summary>
    public int Pause { get; init; } = 30;

    /// <summary>It is heard when it hurts.</summary>
    public bool IsHeard { get; init; }

    /// <summary>One of them is drawn at each hit.</summary>
    public Clip[] Sounds { get; init; } = CommonSounds.BodyBlows;

    /// <summary>The area's own collider.</summary>
    public Collider? Collider { get; init; }

    public int StepsToRest => Pause;

    /// <summary>The area that a collider is, if it hurts.</summary>
    public static AreaDamage? Of(Collider collider) => collider.Object.Get<AreaDamage>() ?? collider.Body?.Object.Get<AreaDamage>();

    int IStriker.RestLeft(SceneObject part) =>
        part.GetAbove<Health>() is { } fighter && spared.Contains(fighter) ? pauseLeft : Math.Min(pauseLeft, 0);

    bool IStriker.CanHurt(SceneObject part, float speed) =>
        Reaches(part) && part.GetAbove<Health>() is { } fighter && !spared.Contains(fighter);

    bool IStriker.CanPush(SceneObject part, float speed) => false;

    void IStriker.SetRested(SceneObject part, bool hurts, bool pushes)
    {
        if (part.GetAbove<Health>() is not { } fighter)
            return;
        spared.Remove(fighter);
        if (hurts)
            return;
        spared.Add(fighter);
        pauseLeft = Math.Max(1, pauseLeft);
    }

    protected override void OnEnable() => EndPause();

    protected override void OnStep()
    {
        ranAt = World.Time.Real;
        if (--pauseLeft == 0)
            EndPause();
    }

    /// <summary>Ends the rest: it can hurt again.</summary>
    private void EndPause()
    {
        pauseLeft = 0;
        spared.Clear();
        if (Collider != null)
            Collider.Enabled = true;
    }

    protected override void OnContactBegin(in Contact contact) => Touch(contact.OtherObject);

    /// <summary>Hurts whoever touches it with a part of his body.</summary>
    public void Touch(SceneObject part)
    {
        if (Running && HitRules.Hurts(Owner, part.Layer))
            Hurt(part);
    }

    protected override void OnTriggerBegin(Collider other)
    {
        var touched = other.Body?.Object ?? other.Object;
        if (!Reaches(touched))
            return;
        if (Hurt(touched) && Collider != null)
            Collider.Enabled = false;
    }

    /// <summary>Whom it meets on another device is decided there, and it may have ended here by then.</summary>
    private bool Reaches(SceneObject part) =>
        Object.Elsewhere ? Running || World.Time.Real < ranAt + Told : Running && HitRules.Hurts(Owner, part.Layer);

    private bool Hurt(SceneObject part)
    {
        if (part.GetAbove<Health>() is not { } fighter || spared.Contains(fighter) || HitRules.DamageShare(part.Tag) == 0)
            return false;
        if (IsHeard)
            SoundEffects.Play(World.EffectRandom.Pick(Sounds), 0.3f);
        Health.Strike(part, Damage, Owner, Object);
        spared.Add(fighter);
        // The dangers of an arena throw as far as they like.
        if (Owner != null)
            fighter.Object.Get<Brace>()?.Feel();
        pauseLeft = Pause;
        return true;
    }
}
