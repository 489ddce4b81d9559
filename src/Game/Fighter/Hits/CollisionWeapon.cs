using Brivo.Sound;

namespace Brivo.Fighter;

/// <summary>The damage of one piece of a weapon: hurts what it touches, pushes it away and clashes with other weapons.</summary>
public sealed class CollisionWeapon : Component
{
    /// <summary>The speed that a push gives a part of a body at most.</summary>
    private const float Hardest = 20;

    private const int HurtPause = 5, PushPause = 10;

    /// <summary>Only the bodies of the teams marked below count.</summary>
    public bool AttackOnlyEnnemy;

    public bool BlueContact, RedContact, GreenContact, PurpleContact;

    /// <summary>The owner's team, 0 to 3.</summary>
    public int Team;

    /// <summary>Of a full health, before the part of the body is counted.</summary>
    public float DAMAGE;

    /// <summary>How far it pushes a weapon, a head, a limb, a hand or foot.</summary>
    public float chocpowerWeapon = 1, chocpowerTete = 1, chocpowerMember = 1, chocpowerSmallMember = 1;

    /// <summary>Steps until it hurts again, and until it pushes again; below 0 it can.</summary>
    public int TimeCollision, TimeReCollision;

    /// <summary>Steps that a heavy piece needs beyond that after each blow.</summary>
    public int Recovery;

    /// <summary>Whose doing its hits are.</summary>
    public PlayerDirection? Owner;

    /// <summary>It is in its owner's hand, so a clash numbs his arm.</summary>
    public bool Held;

    public ArmeObject? Arme_Data;

    /// <summary>Makes a burst of the piece's own; none borrows the owner's.</summary>
    public Func<SceneObject>? ColPartPrefab;

    /// <summary>The body whose speed decides the strength of a hit; the piece's own unless the template names another.</summary>
    public Body? Membre;

    private SceneObject? ownBurst;

    /// <summary>The burst in use.</summary>
    public Burst? collision { get; private set; }

    /// <summary>What the burst blows away, and how far.</summary>
    public PointEffector? impact => collision?.Push;

    /// <summary>The fighter hurt last.</summary>
    public CharHP? AuJoueurHp { get; private set; }

    /// <summary>Readies the burst for the owner's team; <see cref="Team"/> must be set before.</summary>
    public void ChangeExplosMask(PlayerDirection owner)
    {
        collision = (ColPartPrefab == null ? owner.ImpactDedic : ownBurst ??= Spawn(ColPartPrefab(), Object.Position))?.Get<Burst>();
        if (collision == null)
            return;
        collision.Object.Active = false;
        collision.ForTeam(Team);
    }

    protected override void OnCreate() => Membre ??= Object.GetAbove<Body>();

    protected override void OnEnable() => TimeCollision = TimeReCollision = -1;

    protected override void OnStep()
    {
        TimeCollision--;
        TimeReCollision--;
    }

    protected override void OnContactBegin(in Contact contact)
    {
        var other = contact.OtherObject;
        // What touches the ground with every step is no less ready to strike.
        if (other.Layer == Layer.Ground || AttackOnlyEnnemy && !HitRules.Means(other.Layer, BlueContact, RedContact, GreenContact, PurpleContact))
            return;
        if (TimeCollision < 0)
            AuJoueurHp = CharHP.Strike(other, DAMAGE, Owner, Object);
        if (TimeReCollision >= 0)
            return;
        other.GetAbove<CharHP>()?.Object.Get<Brace>()?.Feel();
        Push(other, contact.OtherBody, contact.Point, HitRules.Strength(Membre?.Velocity.LengthSquared() ?? 0));
        (TimeCollision, TimeReCollision) = (HurtPause + Recovery, PushPause + Recovery);
    }

    protected override void OnDestroy() => ownBurst?.Destroy();

    private void Push(SceneObject part, Body? body, Vector2 point, float strength)
    {
        var away = point - Object.Position;
        // Weapons touch all the time: only a blow is loud.
        var loudness = Math.Clamp(strength / 100, 0.25f, 1);
        switch (part.Tag)
        {
            case Tags.WeaponPart:
                if (Held)
                    Owner!.stunBras = strength * 0.5f;
                strength = Math.Min(strength + 30, 80);
                Show(strength, point, over: 15);
                Sound(Arme_Data?.soundClash, 0.4f * loudness);
                body?.Push(away.Unit() * strength * chocpowerWeapon);
                break;
            case Tags.SmallLimb:
                strength = (strength + 125) / 3;
                Burst(strength, point);
                Sound(Arme_Data?.soundHit, 0.6f * loudness);
                Shove(body, away * strength * chocpowerSmallMember);
                break;
            case Tags.Limb:
                strength = Math.Min((strength + 30) / 3, 40);
                Show(strength, point, over: 5);
                Sound(Arme_Data?.soundHit, loudness);
                Shove(body, away * strength * chocpowerMember);
                Shove(part.GetAbove<CharHP>()?.Chest, away * strength * chocpowerMember * 1.5f);
                break;
            case Tags.Head:
                strength = (strength + 150) / 3;
                Show(strength, point, over: 5);
                Sound(Arme_Data?.soundHit, loudness);
                soundEffectManag.Play(CommonSounds.HeadBlow, 0.6f * loudness);
                Shove(body, away * strength * chocpowerTete);
                break;
        }
    }

    /// <summary>Pushes a part of a body, but never so that it would tear off.</summary>
    private void Shove(Body? part, Vector2 force)
    {
        if (part != null)
            part.Push(force.Unit() * Math.Min(force.Length(), Hardest * part.Mass / World.Time.Step));
    }

    private void Show(float strength, Vector2 point, float over)
    {
        if (strength > over && collision is { Object.ActiveInTree: false })
            Burst(strength, point);
    }

    private void Burst(float strength, Vector2 point)
    {
        collision?.Play(strength, point);
        Brawl.Here.Shaken.Tell(strength * 0.004f);
    }

    private void Sound(Clip[]? clips, float volume)
    {
        if (clips is { Length: > 0 })
            soundEffectManag.Play(World.EffectRandom.Pick(clips), volume);
    }
}
