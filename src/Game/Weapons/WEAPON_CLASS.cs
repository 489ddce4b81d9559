using Brivo.Fighter;
using Brivo.Profile;

namespace Brivo.Weapons;

/// <summary>Ties a weapon to the limb that holds it, steers it, and fires its abilities when the stick is let go.</summary>
/// <remarks>
/// What most weapons do alike is done here; a weapon overrides what is its own. Its template is drawn with the grip at
/// the origin and the weapon above it, and holds the abilities in the order of their numbers in <see cref="weapData"/>.
/// </remarks>
public abstract class WEAPON_CLASS : Component
{
    /// <summary>Steps from the start of a match in which nothing fires yet.</summary>
    private const int Grace = 100;

    /// <summary>Where a hand or a foot holds a weapon, on the limb.</summary>
    public static readonly Vector2 Palm = new(0, -0.45f);

    /// <summary>Further than this from the hand it is caught in somebody, who would run off with it.</summary>
    private const float Torn = 1;

    /// <summary>Degrees by which arm and weapon turn to the aim in a step.</summary>
    public const float Swing = 20;

    /// <summary>From where it is worth shooting.</summary>
    private const float ShotRange = 14;

    private ABILITY_CLASS[] abilities = [];
    private bool armed;

    public required WeaponData weapData { get; init; }

    /// <summary>How strongly the stick pushes the weapon itself; at 0 it only follows the hand.</summary>
    public float maniement { get; init; }

    /// <summary>The joint to the limb; the template's first unless it names another.</summary>
    public Joint? hj { get; set; }

    /// <summary>The body that the stick pushes; the root's unless the template names another.</summary>
    public Body? Rb { get; set; }

    /// <summary>Shows by its colour whether an ability is ready.</summary>
    public Sprite? sp { get; init; }

    /// <summary>Fired again and again while the stick is pushed, whatever the cooldown says. It comes last in the template.</summary>
    public ABILITY_CLASS? ConstantShot { get; init; }

    /// <summary>Steps from one such shot to the next.</summary>
    public int TimeRepeatShoot { get; init; } = 25;

    /// <summary>Steps since the last of them.</summary>
    public int TimeShoot { get; protected set; }

    /// <summary>How far from its owner's shoulder it hits; measured unless the template names it, as for what shoots.</summary>
    public float Range { get; set; }

    public PlayerDirection Owner { get; private set; } = null!;

    /// <summary>The limb that holds the weapon.</summary>
    public Body rbAttached { get; private set; } = null!;

    /// <summary>The owner's team, 0 to 3.</summary>
    public int Team { get; private set; }

    /// <summary>0 the first hand, 1 the second, 2 the first foot.</summary>
    public int PartEquipped { get; private set; }

    /// <summary>Where the owner's stick points in this step.</summary>
    public Vector2 direction { get; private set; }

    /// <summary>An ability is armed: it fires when the stick is let go.</summary>
    public bool AbilityEnabled => armed;

    /// <summary>The ability that fires next, or the one that fired last while it rests.</summary>
    public int AbilityActive { get; protected set; }

    /// <summary>Steps until an ability can arm again; it counts on below 0.</summary>
    public int TimeAbilityActive { get; protected set; }

    /// <summary>What the last cooldown began with.</summary>
    public int TimeAbilityActiveMax { get; protected set; }

    /// <summary>Steps that are left of the grace at the start; it counts on below 0.</summary>
    public int StartGame { get; private set; } = Grace;

    public IReadOnlyList<ABILITY_CLASS> Abilities => abilities;

    /// <summary>The pieces that hurt.</summary>
    public CollisionWeapon[] colWeap { get; private set; } = [];

    public bool Ready => TimeAbilityActive <= 0 && StartGame <= 0;

    /// <summary>1 when an ability is ready; runs down while it runs, and fills up again while it rests.</summary>
    public float Charge =>
        abilities.Length > AbilityActive && abilities[AbilityActive] is { Running: true } running ? (float)running.time / running.TotalTime
        : TimeAbilityActive > 0 ? 1 - (float)TimeAbilityActive / TimeAbilityActiveMax
        : StartGame > 0 ? 1 - (float)StartGame / Grace
        : 1;

    /// <summary>The colour of the ability that is ready; the team's where the numbers name none.</summary>
    public virtual Color ReadyTint => AbilityActive < weapData.col.Length ? weapData.col[AbilityActive] : TeamColour.Bright[Team];

    public virtual Color CoolingTint => new(0.2f, 0.2f, 0.2f);

    /// <summary>The attack button fires, not the release of the stick.</summary>
    protected virtual bool FiresByButton => GameManager.instance.DoubleHand && !Owner.AI;

    /// <summary>Time stands still for the cooldown and the grace.</summary>
    protected virtual bool Waiting => false;

    /// <summary>Gives a fresh weapon to a fighter. Where its limb is taken it goes away and changes nothing.</summary>
    public void InitWeapon(Body limb, PlayerDirection owner, int team, int slot)
    {
        if (!Claim(owner, slot))
        {
            Object.Active = false;
            Object.Destroy();
            return;
        }
        (rbAttached, Owner, Team, PartEquipped) = (limb, owner, team, slot);
        abilities = Object.GetAllBelow<ABILITY_CLASS>(withInactive: true).ToArray();
        Rb ??= Object.Get<Body>();
        hj ??= Object.GetBelow<Joint>(withInactive: true);
        colWeap = Object.GetAllBelow<CollisionWeapon>(withInactive: true).ToArray();
        new TeamSide(Object).Turn(owner, team);
        foreach (var piece in colWeap)
            piece.Owner = owner;
        Attach();
        if (Range == 0)
            Range = ConstantShot != null ? ShotRange : owner.Reach * owner.Object.Scale.Y + Length();
        AbilityActive = NextAbility();
        ShowReady();
    }

    /// <summary>Marks the limbs that the weapon holds; false, and nothing marked, where one is taken.</summary>
    protected virtual bool Claim(PlayerDirection owner, int slot) => slot switch
    {
        0 => Take(ref owner.HandTaken),
        1 => Take(ref owner.OtherHandTaken),
        _ => Take(ref owner.FootTaken),
    };

    /// <summary>Marks the hands for a weapon that needs two; for some it is enough to mark the first.</summary>
    protected static bool ClaimHands(PlayerDirection owner, bool markBoth = true)
    {
        if (owner.HandTaken || owner.OtherHandTaken)
            return false;
        (owner.HandTaken, owner.OtherHandTaken) = (true, markBoth);
        return true;
    }

    /// <summary>Joins the weapon to its limb; one for two hands joins both.</summary>
    protected virtual void Attach() => Hold(hj!, rbAttached);

    /// <summary>Puts a weapon, or only a part of it, into a hand or on a foot and joins it there.</summary>
    /// <param name="joint">Its own anchor is the grip.</param>
    public void Hold(Joint joint, Body limb, SceneObject? part = null)
    {
        joint.OtherAnchor ??= Palm;
        (part ?? Object).Carry(limb.Object.ToWorld(joint.OtherAnchor.Value) - joint.Object.ToWorld(joint.Anchor));
        joint.Other = limb;
        joint.Enabled = true;
    }

    /// <summary>The ability that comes next; drawn among all that the numbers name.</summary>
    protected virtual int NextAbility() => World.Random.Range(0, weapData.Cooldown.Length);

    protected override void OnStep()
    {
        if (!Waiting)
        {
            StartGame--;
            if (--TimeAbilityActive == 0)
            {
                AbilityActive = NextAbility();
                ShowReady();
            }
        }
        direction = Owner.direction;
        Steer();
        if (hj is { Enabled: true, OtherAnchor: { } palm } and not Rod && Vector2.Distance(hj.Object.ToWorld(hj.Anchor), rbAttached.Object.ToWorld(palm)) > Torn)
            Hold(hj, rbAttached);
        if (Ready && Firing.Fires(ref armed, direction, FiresByButton ? Owner.CanAttack : null, Owner.JoystickTouch))
            activePower(AbilityActive);
        if (ConstantShot != null && ++TimeShoot >= TimeRepeatShoot && direction != Vector2.Zero && StartGame <= 0)
            ShootAgain();
    }

    /// <summary>The weapon of a dead fighter stops in the middle of what it does.</summary>
    protected override void OnDisable()
    {
        foreach (var ability in abilities)
            ability.Enabled = false;
    }

    protected virtual void ShootAgain()
    {
        TimeShoot = 0;
        ConstantShot!.activated(10, Owner, 0, Team);
    }

    protected virtual void Steer()
    {
        if (maniement != 0)
            Rb!.Push(direction * (maniement * World.Time.Step));
    }

    /// <summary>Stretches an arm along an aim, by some degrees in each step.</summary>
    public static void PointArm(Body hand, Vector2 aim, float swing = Swing)
    {
        var angle = aim.Angle() + 90;
        hand.TurnTo(angle, swing);
        hand.Object.Need<Hinge>().Other!.TurnTo(angle, swing);
    }

    /// <summary>Fires an ability and starts its cooldown.</summary>
    protected virtual void activePower(int ability)
    {
        AbilityActive = ability;
        TimeAbilityActive = TimeAbilityActiveMax = weapData.Cooldown[ability];
        ShowCooling();
        abilities[ability].activated(weapData.ActiveDuration[ability], Owner, ability, Team);
    }

    protected virtual void ShowReady()
    {
        if (sp != null)
            sp.Tint = ReadyTint;
    }

    protected virtual void ShowCooling()
    {
        if (sp != null)
            sp.Tint = CoolingTint;
    }

    /// <summary>From the hand that holds it to the end of what hurts.</summary>
    private float Length()
    {
        var longest = 0f;
        foreach (var piece in colWeap)
            foreach (var collider in piece.Object.GetAll<Collider>())
            {
                var (low, high) = collider.Bounds;
                longest = Math.Max(longest, Vector2.Max(high - rbAttached.Position, rbAttached.Position - low).Y);
            }
        return longest;
    }

    private static bool Take(ref bool limb) => !limb && (limb = true);
}
