using Brivo.Sound;

namespace Brivo.Fighters;

/// <summary>The damage of one piece of a weapon: hurts what it touches, pushes it away and clashes with other weapons.</summary>
public sealed class WeaponDamage : Component, IStriker
{
    private const float HighestPushSpeed = 20;

    /// <summary>What nobody moves only leans on somebody up to this speed: whoever staggers against it is slower, and whoever runs into it faster.</summary>
    private const float LeaningSpeed = 7;

    private const int HurtPause = 5,
        PushPause = 10;

    /// <summary>Steps until it can push again; below 0 it can.</summary>
    private int pushPauseLeft;

    /// <summary>Whose speed decides the strength of a hit.</summary>
    private Body? hittingBody;

    private SceneObject? ownBurst;

    /// <summary>It has touched somebody without striking him: he feels it as soon as it is moved.</summary>
    private bool leans;

    /// <summary>It passes over weapons and loose things: it neither clashes with them nor rests after them.</summary>
    public bool HitsOnlyBodies { get; init; }

    /// <summary>Of a full health, before the part of the body is counted.</summary>
    public float Damage { get; set; }

    public float WeaponPush { get; set; } = 1;

    public float HeadPush { get; set; } = 1;

    public float LimbPush { get; set; } = 1;

    public float SmallLimbPush { get; set; } = 1;

    /// <summary>Steps until it can hurt again; below 0 it can.</summary>
    public int HurtPauseLeft { get; private set; }

    /// <summary>Steps that a heavy piece needs beyond the usual between two blows.</summary>
    public int Recovery { get; init; }

    public int StepsToRest => HurtPause + Recovery + 1;

    /// <summary>Whose doing its hits are, and whose team it spares.</summary>
    public Fighter? Owner { get; set; }

    /// <summary>It is in its owner's hand, so a clash numbs his arm.</summary>
    public bool Held { get; set; }

    public HitSounds? HitSounds { get; init; }

    /// <summary>Makes a burst of the piece's own; none borrows the owner's.</summary>
    public Func<SceneObject>? BurstTemplate { get; init; }

    public Burst? CurrentBurst { get; private set; }

    /// <summary>Stick or trick moves it.</summary>
    private bool IsMoved => Owner!.Direction != Vector2.Zero || Owner.Weapons.Exists(static weapon => weapon.IsInAction);

    /// <summary>The piece of a weapon that strikes with a collider, if any does.</summary>
    public static WeaponDamage? Of(Collider collider) => collider.Object.Get<WeaponDamage>() ?? collider.Body?.Object.Get<WeaponDamage>();

    /// <summary>Readies the burst for the owner's team.</summary>
    public void PrepareBurst(Fighter owner)
    {
        CurrentBurst = (BurstTemplate == null ? owner.HitBurst : ownBurst ??= Spawn(BurstTemplate(), Object.Position)).Need<Burst>();
        CurrentBurst.Object.Active = false;
        CurrentBurst.ForTeam(owner.Team);
    }

    /// <summary>Whom it touches next it strikes, however soon after the last blow, and also whom it touches already.</summary>
    public void StrikeAnew()
    {
        HurtPauseLeft = pushPauseLeft = -1;
        Object.GetAbove<Body>()?.MeetAnew();
    }

    int IStriker.RestLeft(SceneObject part) => HurtPauseLeft + 1;

    bool IStriker.CanHurt(SceneObject part, float speed) => HurtPauseLeft < 0 && !LeansOn(part, speed);

    bool IStriker.CanPush(SceneObject part, float speed) => pushPauseLeft < 0 && !LeansOn(part, speed);

    void IStriker.SetRested(SceneObject part, bool hurts, bool pushes) =>
        (HurtPauseLeft, pushPauseLeft) = (hurts ? -1 : Math.Max(0, HurtPauseLeft), pushes ? -1 : Math.Max(0, pushPauseLeft));

    protected override void OnCreate() => hittingBody = Object.GetAbove<Body>();

    protected override void OnEnable() => HurtPauseLeft = pushPauseLeft = -1;

    protected override void OnStep()
    {
        HurtPauseLeft--;
        pushPauseLeft--;
        if (!leans || !IsMoved)
            return;
        leans = false;
        Object.GetAbove<Body>()?.MeetAnew();
    }

    protected override void OnContactBegin(in Contact contact)
    {
        var other = contact.OtherObject;
        // The copy itself may never get as far as the body.
        if (Object.Elsewhere)
            other.Get<SlipThrough>()?.Reel(contact.RelativeVelocity);
        // What touches the ground with every step is no less ready to strike.
        if (
            Brawl.Here.IsAhead
            || other.Layer == Layer.Ground
            || (HitsOnlyBodies || Layer.IsBody(other.Layer)) && !HitRules.Hurts(Owner, other.Layer)
        )
            return;
        // What is told of another device was decided there.
        if (!Object.Elsewhere && LeansOn(other, contact.RelativeVelocity.Length()))
        {
            leans = true;
            return;
        }
        // Where it is jammed into somebody it meets him anew all the time.
        if (HurtPauseLeft < 0 && Health.Strike(other, Damage, Owner, Object) != null)
            HurtPauseLeft = HurtPause + Recovery;
        if (pushPauseLeft >= 0)
            return;
        other.GetAbove<Health>()?.Object.Get<Brace>()?.Feel();
        Push(other, contact.OtherBody, contact.Point, HitRules.Strength(hittingBody?.Velocity.LengthSquared() ?? 0));
        (HurtPauseLeft, pushPauseLeft) = (HurtPause + Recovery, PushPause + Recovery);
    }

    protected override void OnDestroy() => ownBurst?.Destroy();

    /// <summary>
    /// It lies on somebody, hangs against him, or has only been raised for the fight, and neither stick nor trick moves it:
    /// that wears nobody down.
    /// </summary>
    private bool LeansOn(SceneObject part, float speed) =>
        Held && (speed < LeaningSpeed || Brawl.Here.IsFresh) && Layer.IsBody(part.Layer) && !IsMoved;

    private void Push(SceneObject part, Body? body, Vector2 point, float strength)
    {
        var away = point - Object.Position;
        // Weapons touch all the time: only a blow is loud.
        var loudness = Math.Clamp(strength / 100, 0.25f, 1);
        switch (part.Tag)
        {
            case Tags.WeaponPart:
                if (Held)
                    Owner!.NumbHand(strength * 0.5f);
                strength = Math.Min(strength + 30, 80);
                Show(strength, point, over: 15);
                PlaySound(HitSounds?.Clash, 0.4f * loudness);
                Parry(part, body, away.Unit() * strength * WeaponPush);
                break;
            case Tags.SmallLimb:
                strength = (strength + 125) / 3;
                PlayBurst(strength, point);
                PlaySound(HitSounds?.Hit, 0.6f * loudness);
                Shove(body, away * strength * SmallLimbPush);
                break;
            case Tags.Limb:
                strength = Math.Min((strength + 30) / 3, 40);
                Show(strength, point, over: 5);
                PlaySound(HitSounds?.Hit, loudness);
                Shove(body, away * strength * LimbPush);
                Shove(part.GetAbove<Health>()?.Chest, away * strength * LimbPush * 1.5f);
                break;
            case Tags.Head:
                strength = (strength + 150) / 3;
                Show(strength, point, over: 5);
                PlaySound(HitSounds?.Hit, loudness);
                SoundEffects.Play(CommonSounds.HeadBlow, 0.6f * loudness);
                Shove(body, away * strength * HeadPush);
                break;
        }
    }

    /// <summary>Behind a weapon in a hand is a whole fighter. What only flies is light, and would be gone like a shot out of a cannon.</summary>
    private void Parry(SceneObject part, Body? body, Vector2 force)
    {
        if (part.GetAbove<IWeapon>() == null)
            Shove(body, force);
        else
            body?.Push(force);
    }

    /// <summary>Pushes a part of a body, but never so that it would tear off.</summary>
    private void Shove(Body? part, Vector2 force)
    {
        if (part != null)
            part.Push(force.Unit() * Math.Min(force.Length(), HighestPushSpeed * part.Mass / World.Time.Step));
    }

    private void Show(float strength, Vector2 point, float over)
    {
        if (strength > over && CurrentBurst is { Object.ActiveInTree: false })
            PlayBurst(strength, point);
    }

    private void PlayBurst(float strength, Vector2 point)
    {
        CurrentBurst?.Play(strength, point);
        Brawl.Here.Shaken.Tell(strength * 0.004f);
    }

    private void PlaySound(Clip[]? clips, float volume)
    {
        if (clips is { Length: > 0 })
            SoundEffects.Play(World.EffectRandom.Pick(clips), volume);
    }
}
