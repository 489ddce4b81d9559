using Brivo.Sound;

namespace Brivo.Fighter;

/// <summary>The damage of an area: a blast, a field or a danger of the arena.</summary>
public sealed class ColisionAera : Component
{
    /// <summary>Whom it spares while it rests.</summary>
    private readonly List<CharHP> hurt = [];

    /// <summary>Of a full health, before the part of the body is counted.</summary>
    public float DAMAGE;

    /// <summary>Whose doing its hits are; none for a danger of the arena.</summary>
    public PlayerDirection? Owner;

    /// <summary>Steps until it can hurt the same fighter again.</summary>
    public int time;

    /// <summary>Steps that it spares a fighter after a hit.</summary>
    public int DefaultTime = 30;

    /// <summary>The teams that it hurts; none of them means everybody.</summary>
    public bool ContactBlue, ContactRed, ContactGreen, ContactPurple;

    /// <summary>Reaches also the parts that pass through everything.</summary>
    public bool perceInvicible;

    /// <summary>It is heard when it hurts.</summary>
    public bool Sound;

    public Clip? ColSound1 = CommonSounds.BodyBlows[0], ColSound2 = CommonSounds.BodyBlows[1], ColSound3 = CommonSounds.BodyBlows[2];

    /// <summary>Leaves <see cref="collidObj"/> on while it rests.</summary>
    public bool RemoveCollider;

    /// <summary>The area's own collider.</summary>
    public Collider? collidObj;

    /// <summary>One that hurts the bodies of all teams.</summary>
    public static ColisionAera ForAll(float damage) =>
        new() { DAMAGE = damage, ContactBlue = true, ContactRed = true, ContactGreen = true, ContactPurple = true };

    private bool HasTeams => ContactBlue || ContactRed || ContactGreen || ContactPurple;

    protected override void OnCreate()
    {
        if (Brawl.Here.Rules.DangersSpareRunners && ContactBlue)
            (ContactBlue, ContactRed) = (false, true);
    }

    protected override void OnEnable() => enabscript();

    protected override void OnStep()
    {
        if (time > 0 && --time == 0)
            enabscript();
    }

    /// <summary>Ends the rest: it can hurt again.</summary>
    public void enabscript()
    {
        time = 0;
        hurt.Clear();
        if (collidObj != null)
            collidObj.Enabled = true;
    }

    protected override void OnContactBegin(in Contact contact)
    {
        var touched = contact.OtherObject;
        if (Running && (HasTeams ? Means(touched.Layer) : Layer.IsBody(touched.Layer)))
            Hurt(touched);
    }

    protected override void OnTriggerBegin(Collider other)
    {
        var touched = other.Body?.Object ?? other.Object;
        if (!Running || HasTeams && !Means(touched.Layer) && !(perceInvicible && touched.Layer == Layer.Passing))
            return;
        if (Hurt(touched) && !RemoveCollider && collidObj != null)
            collidObj.Enabled = false;
    }

    private bool Means(int layer) => HitRules.Means(layer, ContactBlue, ContactRed, ContactGreen, ContactPurple);

    private bool Hurt(SceneObject part)
    {
        if (part.GetAbove<CharHP>() is not { } fighter || hurt.Contains(fighter) || HitRules.Share(part.Tag) == 0)
            return false;
        if (Sound)
            soundEffectManag.Play(World.EffectRandom.Range(0, 3) switch { 0 => ColSound1, 1 => ColSound2, _ => ColSound3 }, 0.3f);
        CharHP.Strike(part, DAMAGE, Owner, Object);
        hurt.Add(fighter);
        // The dangers of an arena throw as far as they like.
        if (Owner != null)
            fighter.Object.Get<Brace>()?.Feel();
        time = DefaultTime;
        return true;
    }
}
