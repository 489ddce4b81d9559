using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>Ties a weapon to the limb that holds it, steers it, and fires its abilities when the stick is let go.</summary>
/// <remarks>
/// What most weapons do alike is done here; a weapon overrides what is its own. Its template is drawn with the grip at
/// the origin and the weapon above it, and holds the abilities in the order of their numbers in <see cref="weapData"/>.
/// </remarks>
public abstract partial class WEAPON_CLASS : Component, IWeapon
{
    /// <summary>Steps from the start of a match in which nothing fires yet.</summary>
    private const int Grace = 100;

    /// <summary>By how much its drawings are below the ground, whose order is 0; no template goes as high.</summary>
    private const int Under = 4;

    /// <summary>From where it is worth shooting.</summary>
    private const float ShotRange = 14;

    private ABILITY_CLASS[] abilities = [];

    /// <summary>What can be fired by number: each kind of each ability.</summary>
    private (ABILITY_CLASS Ability, int Kind)[] powers = [];

    private bool armed;

    public required WeaponData weapData { get; init; }

    /// <summary>Shows by its colour whether an ability is ready.</summary>
    public Sprite? sp { get; init; }

    /// <summary>What shows it beside that: the pieces of a pair, the sparks around it.</summary>
    public Visual[] Lights { get; set; } = [];

    /// <summary>Fired again and again while the stick is pushed, whatever the cooldown says. It has no number.</summary>
    public ABILITY_CLASS? ConstantShot { get; init; }

    /// <summary>Steps from one such shot to the next.</summary>
    public int TimeRepeatShoot { get; init; } = 25;

    /// <summary>Steps since the last of them.</summary>
    public int TimeShoot { get; protected set; }

    /// <summary>How far from its owner's shoulder it hits; measured unless the template names it, as for what shoots.</summary>
    public float Range { get; set; }

    public PlayerDirection Owner { get; private set; } = null!;

    /// <summary>The owner's team, 0 to 3.</summary>
    public int Team { get; private set; }

    /// <summary>Where the owner's stick points in this step.</summary>
    public Vector2 direction { get; private set; }

    /// <summary>An ability is armed: it fires when the stick is let go.</summary>
    public bool AbilityEnabled => armed;

    /// <summary>The number of the ability that fires next, or of the one that fired last while it rests.</summary>
    public int AbilityActive { get; protected set; }

    /// <summary>Steps until an ability can arm again; it counts on below 0.</summary>
    public int TimeAbilityActive { get; protected set; }

    /// <summary>What the last cooldown began with.</summary>
    public int TimeAbilityActiveMax { get; protected set; }

    /// <summary>Steps that are left of the grace at the start; it counts on below 0.</summary>
    public int StartGame { get; private set; } = Grace;

    public IReadOnlyList<ABILITY_CLASS> Abilities => abilities;

    /// <summary>How many numbers there are to fire.</summary>
    public int Powers => powers.Length;

    /// <summary>The pieces that hurt.</summary>
    public CollisionWeapon[] colWeap { get; private set; } = [];

    public bool Ready => TimeAbilityActive <= 0 && StartGame <= 0;

    public bool Cools => TimeAbilityActive > 0 && StartGame <= 0;

    public bool Shoots => ConstantShot != null;

    public virtual Trick Trick => WeaponData.Of(weapData.Tricks, AbilityActive);

    /// <summary>1 when an ability is ready; runs down while it runs, and fills up again while it rests.</summary>
    public float Charge =>
        powers.Length > AbilityActive && powers[AbilityActive].Ability is { Running: true } running ? (float)running.time / running.TotalTime
        : TimeAbilityActive > 0 ? 1 - (float)TimeAbilityActive / TimeAbilityActiveMax
        : StartGame > 0 ? 1 - (float)StartGame / Grace
        : 1;

    /// <summary>The colour of the ability that is ready; the team's where the numbers name none.</summary>
    public virtual Color ReadyTint => AbilityActive < weapData.col.Length ? weapData.col[AbilityActive] : TeamColour.Bright[Team];

    public virtual Color CoolingTint => new(0.5f, 0.5f, 0.56f);

    /// <summary>The attack button fires, not the release of the stick.</summary>
    protected bool FiresByButton => Owner.HasButtons;

    /// <summary>Time stands still for the cooldown and the grace.</summary>
    protected virtual bool Waiting => Owner.HoldsFire;

    /// <summary>The repeated shot can leave: the arm is up, the barrel is loaded.</summary>
    protected virtual bool CanShoot => true;

    /// <summary>The repeated shot leaves now; asked once in every step.</summary>
    protected virtual bool ShootsNow() => Shoots && TimeShoot >= TimeRepeatShoot && direction != Vector2.Zero && StartGame <= 0 && CanShoot;

    /// <summary>An ability is fired now; asked once in every step in which one is ready.</summary>
    protected virtual bool FiresNow() => Fires(ref armed);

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
        owner.Weapons.Add(this);
        abilities = Object.GetAllBelow<ABILITY_CLASS>(withInactive: true).ToArray();
        powers = [.. from ability in abilities where ability != ConstantShot from kind in Enumerable.Range(0, ability.Kinds) select (ability, kind)];
        Rb ??= Object.Get<Body>();
        hj ??= Object.GetBelow<Joint>(withInactive: true);
        colWeap = Object.GetAllBelow<CollisionWeapon>(withInactive: true).ToArray();
        new TeamSide(Object).Turn(owner, team);
        // All of it lies over the fighters and under the ground, or what sticks in that would shine through.
        foreach (var visual in Object.GetAllBelow<Visual>(withInactive: true))
            visual.Order -= visual.SortLayer == 0 ? Under : 0;
        foreach (var piece in colWeap)
            piece.Held = true;
        Attach();
        if (Range == 0)
            Range = Shoots ? ShotRange : owner.Reach * owner.Object.Scale.Y + Length();
        foreach (var ability in abilities)
            ability.Prepare();
        Luck = new(Seed = Seed > 0 ? Seed : Draw());
        Load();
    }

    void IWeapon.Stop() => Enabled = false;

    /// <summary>The number of the ability that comes next; drawn among all.</summary>
    protected virtual int NextAbility() => Luck.Range(0, Powers);

    protected override void OnStep()
    {
        if (!Waiting)
        {
            StartGame--;
            if (--TimeAbilityActive == 0)
                Load();
        }
        direction = Owner.direction;
        Steer();
        if (Sides.Length > 0 && !Away && MathF.Abs(direction.X) > 0.1f)
            Face(MathF.Sign(direction.X));
        KeepHold();
        TimeShoot++;
        if (!Copied)
            Decide();
    }

    /// <summary>The weapon of a dead fighter stops in the middle of what it does.</summary>
    protected override void OnDisable()
    {
        foreach (var ability in abilities)
            ability.Enabled = false;
    }

    protected override void OnDestroy()
    {
        Owner?.Weapons.Remove(this);
        foreach (var thing in things)
            thing.Destroy();
    }

    /// <summary>Fires the shot that repeats itself.</summary>
    protected virtual void ShootAgain()
    {
        TimeShoot = 0;
        ConstantShot!.activated(10);
    }

    /// <summary>Fires an ability and starts its cooldown.</summary>
    protected virtual void activePower(int ability)
    {
        (AbilityActive, loaded) = (ability, false);
        TimeAbilityActive = TimeAbilityActiveMax = WeaponData.Of(weapData.Cooldown, ability);
        ShowCooling();
        Brawl.Here.Fired.Tell(Owner);
        powers[ability].Ability.activated(WeaponData.Of(weapData.ActiveDuration, ability), powers[ability].Kind);
    }

    /// <summary>The stick has been let go after a push, or the attack button is held.</summary>
    /// <param name="push">Whether it was pushed; kept from step to step.</param>
    protected bool Fires(ref bool push) => Firing.Fires(ref push, direction, FiresByButton ? Owner.IsPressed(FighterButton.Attack) : null, Owner.JoystickTouch);

    protected virtual void ShowReady() => Show(ReadyTint);

    protected virtual void ShowCooling() => Show(CoolingTint);

    private void Show(Color colour)
    {
        if (sp != null)
            sp.Tint = colour;
        foreach (var light in Lights)
            light.Tint = colour;
    }

    /// <summary>Asks all that decides whether something is fired, and nothing else does.</summary>
    private void Decide()
    {
        if (Ready && Powers > 0 && FiresNow())
            Tell(new(Deeds.Fire, AbilityActive, Way: Owner.dirPower, Seed: Draw()));
        if (ShootsNow())
            Tell(new(Deeds.Shoot, 0, Way: Owner.dirPower, Seed: Draw()));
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
}
