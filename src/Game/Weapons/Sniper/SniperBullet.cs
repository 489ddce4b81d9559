using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Throws whom it hits along its way, and tells the rifle how good the shot was. Off the ground and loose things it glances, unless it strikes steeply.</summary>
public sealed class SniperBullet : Component
{
    /// <summary>From this share of its way into something hard on, some ten degrees, it ends there.</summary>
    private const float Steep = 0.17f;

    private const float HardBlast = 190,
        WeaponBlast = 20;

    private const float ThrowingSpeed = 6;

    /// <summary>Of the burst: off a head, off any other part of a fighter, and off all else.</summary>
    private static readonly Color Gold = new(0xff, 0xd6, 0x3a),
        Ember = new(0xd4, 0x47, 0x30),
        Soot = new(0x1b, 0x1d, 0x2e);

    /// <summary>Hidden; shown where it hits, and hides itself.</summary>
    public required SceneObject HitEffect { get; init; }

    protected override void OnEnable() => HitEffect.SetParent(null);

    protected override void OnContactBegin(in Contact contact)
    {
        if (!Object.Active)
            return;
        var (other, way) = (contact.OtherObject, -contact.RelativeVelocity.Unit());
        var fighter = Health.Of(other);
        var isHard = fighter == null && other.Tag != Tags.WeaponPart;
        if (isHard && -Vector2.Dot(way, contact.Normal) < Steep)
        {
            SoundEffects.Play(Sniper.Glance, 0.6f);
            return;
        }
        fighter?.Shove(way * ThrowingSpeed);
        if (other.Tag is Tags.Head or Tags.Limb or Tags.SmallLimb or Tags.WeaponPart)
            ((HeldSniper)Object.Weapon()).Reward(other.Tag);
        if (other.Tag == Tags.Head)
            SoundEffects.Play(Sniper.HeadShot, 0.8f);
        else if (isHard)
            SoundEffects.Play(Sniper.Thump, 0.4f);
        HitEffect.Need<Particles>().Tint =
            other.Tag == Tags.Head ? Gold
            : fighter != null ? Ember
            : Soot;
        HitEffect.GetBelow<PointEffector>(withInactive: true)!.Force =
            isHard ? HardBlast
            : other.Tag == Tags.WeaponPart ? WeaponBlast
            : 0;
        foreach (var part in HitEffect.Children)
            part.Active = true;
        HitEffect.Restart(contact.Point);
        Later(Hide, 0);
    }

    protected override void OnDisable() => Cancel(Hide);

    private void Hide() => Object.Active = false;
}
