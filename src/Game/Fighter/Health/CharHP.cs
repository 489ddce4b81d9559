using Brivo.Match;
using Brivo.Profile;
using Brivo.Weapons;

namespace Brivo.Fighter;

/// <summary>A fighter's health and team, its death, and what others do to its body for a while.</summary>
public sealed partial class CharHP : Component
{
    private const float KillAtOnce = 15;

    // Causes of the holds on the fighter's controls and body.
    private readonly object dying = new(), stunned = new(), paralysed = new();

    private int stuns, paralyses;

    /// <summary>1 is full; at 0 the fighter dies.</summary>
    public float Hp = 1;

    /// <summary>Multiplied into every damage.</summary>
    public float damRedu = 1;

    public bool death;

    /// <summary>Whoever or what killed it; none where it fell.</summary>
    public SceneObject? Killer { get; private set; }

    /// <summary>The upper torso.</summary>
    public Body Chest = null!;

    /// <summary>Every part of the body, the upper torso first.</summary>
    public Body[] Parts = [];

    public PlayerDirection Fighter = null!;

    /// <summary>The controls that death and a stun take away.</summary>
    public Component[] scriptRemove = [];

    /// <summary>Goes to the layer of the team's weapons.</summary>
    public SceneObject? Shield;

    public barre? barreHp;

    public TournateState? stunTurn;

    public congelation? congel;

    /// <summary>Never dies of damage, and shows no health.</summary>
    public bool bot;

    /// <summary>The one of the map editor's test play, who cannot die.</summary>
    public bool mapEditor;

    /// <summary>0 to 3.</summary>
    public int Team { get; private set; }

    /// <summary>The fighter of whose body something is a part; none for anything else, also for what he carries.</summary>
    public static CharHP? Of(SceneObject part) => Layer.IsBody(part.Layer) ? part.GetAbove<CharHP>() : null;

    protected override void OnStart()
    {
        var state = GameManager.instance;
        if (state is { HealthBar: false, Survival: false })
            damRedu = 0;
        if (state.Mode != Modes.MapEditor)
            StickmanManag.Instance?.targets.Add(Fighter);
    }

    /// <summary>Gives the fighter its team and kind; called once, before it starts.</summary>
    public void InitPlayer(int team, int type)
    {
        Team = Fighter.Team = team;
        Fighter.Type = type;
        foreach (var part in Parts)
            part.Object.Layer = Layer.Body(team);
        foreach (var rim in Object.GetAllBelow<Articulation>(withInactive: true))
            rim.Object.Need<Sprite>().Tint = TeamColour.Bright[team];
        if (Shield != null)
            Shield.Layer = Layer.Weapon(team);
    }

    /// <summary>Takes health away, or gives it where the amount is negative; more than 15 kills at once. Nothing hurts once the round is decided.</summary>
    /// <param name="by">Whoever did it, or what; a fall and the like have none.</param>
    public void ApplyDamage(float amount, SceneObject? by = null)
    {
        if (StickmanManag.Instance is { Result: not null })
            return;
        if (amount > 0 && !death)
            Object.Get<HurtFlash>()?.Show();
        if (StickmanManag.Instance is { Object.Elsewhere: true })
            return;
        var left = amount > KillAtOnce ? -1 : Hp - damRedu * amount;
        if (mapEditor && left < 0.01f)
            left = 1;
        Suffer(Math.Min(left, 1), by);
    }

    /// <summary>Has so much health left, as the match says that counts it, and dies where there is none. Then it flies away from whoever did it.</summary>
    public void Suffer(float left, SceneObject? by)
    {
        Hp = left;
        if (!bot)
            barreHp?.ChangeHP();
        if (Hp > 0 || death || bot || GameManager.instance.Mode == Modes.MapEditor)
            return;
        death = true;
        Killer = by;
        Die();
        if (by != null)
            Throw(new(Chest.Position.X < by.Position.X ? -11 : 11, 9));
    }

    /// <summary>Gives the whole body, and what it carries, the same velocity. A raised shield stays where it is.</summary>
    public void Throw(Vector2 velocity)
    {
        foreach (var part in Object.GetAllBelow<Body>())
            if (part.Kind == BodyKind.Dynamic)
                part.Velocity = velocity;
    }

    private void Die()
    {
        Fighter.Controls.Take(dying, scriptRemove);
        Fighter.Collapse();
        if (GameManager.instance.Survival || StickmanManag.Instance is not { } match)
            return;
        foreach (var weapon in Object.GetAllBelow<WEAPON_CLASS>())
            weapon.Enabled = false;
        foreach (var piece in Object.GetAllBelow<CollisionWeapon>(withInactive: true))
            piece.DAMAGE = 0;
        match.targets.Remove(Fighter);
        match.StickmanRemoved();
        if (match.targets.Count == 0)
            return;
        Later(DeathStep1, 3);
        Later(DeathStep2, 6);
    }

    /// <summary>The body falls out of the arena.</summary>
    private void DeathStep1()
    {
        foreach (var collider in Object.GetAllBelow<Collider>())
            collider.Enabled = false;
    }

    private void DeathStep2() => Object.Active = false;
}
