using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Ties a weapon to the limb that holds it, steers it, and fires its abilities when the stick is let go.</summary>
/// <remarks>
/// What most weapons do alike is done here; a weapon overrides what is its own. Its template is drawn with the grip at
/// the origin and the weapon above it, and holds the abilities in the order of their numbers in <see cref="Data"/>.
/// </remarks>
public partial class HeldWeapon : Component, IWeapon
{
    /// <summary>From the start of a match: nothing fires yet.</summary>
    private const int GraceSteps = 100;

    /// <summary>By how much its drawings are put down, below the ground, whose order is 0. What has such an order in its template, or a higher one, stays over that.</summary>
    private const int Under = 4;

    /// <summary>From where it is worth shooting.</summary>
    private const float ShotRange = 14;

    private Ability[] abilities = [];

    /// <summary>What can be fired by number: each kind of each ability.</summary>
    private (Ability Ability, int Kind)[] powers = [];

    private bool armed;

    public required WeaponData Data { get; init; }

    /// <summary>Shows by its colour whether an ability is ready.</summary>
    public Sprite? ReadySprite { get; init; }

    /// <summary>What shows it beside that: the pieces of a pair, the sparks around it.</summary>
    public Visual[] Lights { get; set; } = [];

    /// <summary>A part in its own colours that darkens while the weapon rests, and how.</summary>
    public (Sprite Part, Color AtRest)? Darkens { get; init; }

    /// <summary>Letting go of the stick fires it also for whoever has an attack button.</summary>
    public bool FiresByStick { get; init; }

    /// <summary>Fired again and again while the stick is pushed, whatever the cooldown says. It has no number.</summary>
    public Ability? RepeatedShot { get; init; }

    /// <summary>Steps from one such shot to the next.</summary>
    public int ShotInterval { get; init; } = 25;

    /// <summary>Steps since the last of them.</summary>
    public int StepsSinceShot { get; protected set; }

    /// <summary>How far from its owner's shoulder it hits; measured unless the template names it, as for what shoots.</summary>
    public float Range { get; set; }

    public Fighter Owner { get; private set; } = null!;

    /// <summary>The owner's team, 0 to 3.</summary>
    public int Team => Owner.Team;

    /// <summary>Where the owner's stick points in this step.</summary>
    public Vector2 Direction { get; private set; }

    /// <summary>The number of the ability that fires next, or of the one that fired last while it rests.</summary>
    public int AbilityNumber { get; protected set; }

    /// <summary>Steps until an ability can arm again; it counts on below 0.</summary>
    public int CooldownStepsLeft { get; protected set; }

    /// <summary>What the last cooldown began with.</summary>
    public int CooldownSteps { get; protected set; }

    /// <summary>Steps that are left of the grace at the start; it counts on below 0.</summary>
    public int GraceStepsLeft { get; private set; } = GraceSteps;

    public IReadOnlyList<Ability> Abilities => abilities;

    /// <summary>How many numbers there are to fire.</summary>
    public int PowerCount => powers.Length;

    public WeaponDamage[] HurtingPieces { get; private set; } = [];

    public bool Ready => CooldownStepsLeft <= 0 && GraceStepsLeft <= 0;

    public bool CoolsDown => CooldownStepsLeft > 0 && GraceStepsLeft <= 0;

    public bool Shoots => RepeatedShot != null;

    public bool IsInAction => Array.Exists(abilities, static ability => ability.Running);

    public virtual FiringHint FiringHint => WeaponData.Of(Data.FiringHints, AbilityNumber);

    /// <summary>Whoever holds it only shows it, and shows it at its best.</summary>
    public bool IsShown { get; set; }

    /// <summary>1 when an ability is ready; else it runs down while one runs, and fills up again while it rests.</summary>
    public float Charge =>
        IsShown || Ready ? 1
        : powers.Length > AbilityNumber && powers[AbilityNumber].Ability is { Running: true } running
            ? (float)running.StepsLeft / running.TotalSteps
        : CooldownStepsLeft > 0 ? 1 - (float)CooldownStepsLeft / CooldownSteps
        : 1 - (float)GraceStepsLeft / GraceSteps;

    /// <summary>The colour of the ability that is ready; the team's where the numbers name none.</summary>
    public virtual Color ReadyTint => AbilityNumber < Data.ReadyColours.Length ? Data.ReadyColours[AbilityNumber] : TeamColour.Bright[Team];

    public virtual Color CooldownTint => Data.RestColour;

    /// <summary>Time stands still for the cooldown and the grace.</summary>
    protected virtual bool Waiting => Owner.HoldsFire;

    /// <summary>The repeated shot can leave: the arm is up, the barrel is loaded.</summary>
    protected virtual bool CanShoot => true;

    /// <summary>The repeated shot leaves now; asked once in every step.</summary>
    protected virtual bool ShootsNow() =>
        Shoots && StepsSinceShot >= ShotInterval && Direction != Vector2.Zero && GraceStepsLeft <= 0 && CanShoot;

    /// <summary>An ability is fired now; asked once in every step in which one is ready.</summary>
    protected virtual bool FiresNow() => Fires(ref armed, FiresByStick);

    /// <summary>Gives a fresh weapon to a fighter. Where its limb is taken it goes away and changes nothing.</summary>
    public void Equip(Body limb, Fighter owner, int limbNumber)
    {
        if (!Claim(owner, limbNumber))
        {
            Object.Active = false;
            Object.Destroy();
            return;
        }
        (HoldingLimb, Owner, LimbNumber) = (limb, owner, limbNumber);
        owner.Weapons.Add(this);
        abilities = Object.GetAllBelow<Ability>(withInactive: true).ToArray();
        powers =
        [
            .. from ability in abilities
            where ability != RepeatedShot
            from kind in Enumerable.Range(0, ability.Kinds)
            select (ability, kind),
        ];
        Body ??= Object.Get<Body>();
        GripJoint ??= Object.GetBelow<Joint>(withInactive: true);
        HurtingPieces = Object.GetAllBelow<WeaponDamage>(withInactive: true).ToArray();
        new TeamSide(Object).Turn(owner);
        PutUnderGround(Object);
        foreach (var piece in HurtingPieces)
            piece.Held = true;
        Attach();
        if (Range == 0)
            Range = Shoots ? ShotRange : Fighter.Reach * owner.Object.Scale.Y + Length();
        foreach (var ability in abilities)
            ability.Prepare();
        Luck = new(Draw());
        Load();
    }

    void IWeapon.Stop() => Enabled = false;

    /// <summary>The number of the ability that comes next; drawn among all.</summary>
    protected virtual int NextAbility() => Luck.Range(0, PowerCount);

    protected override void OnStep()
    {
        if (!Waiting)
        {
            GraceStepsLeft--;
            if (--CooldownStepsLeft == 0)
                Load();
        }
        Direction = Owner.Direction;
        Steer();
        if (Sides.Length > 0 && !Away && MathF.Abs(Direction.X) > 0.1f)
            Face(MathF.Sign(Direction.X));
        KeepHold();
        StepsSinceShot++;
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

    /// <summary>The owner fires in this step: by his attack button where he has one, else by letting go of the stick after a push, and with some weapons by either.</summary>
    /// <param name="armed">By a push; kept from step to step by what he fires.</param>
    /// <param name="byStick">Letting go of the stick fires it also for whoever has an attack button.</param>
    protected bool Fires(ref bool armed, bool byStick)
    {
        byStick |= !Owner.HasButtons;
        armed |= byStick && Direction.LengthSquared() >= 0.2f;
        var letsGo = byStick && armed && Direction == Vector2.Zero && !Owner.HoldsStick;
        if (!letsGo && !(Owner.HasButtons && Owner.IsPressed(FighterButton.Attack)))
            return false;
        armed = false;
        return true;
    }

    /// <summary>Fires the shot that repeats itself.</summary>
    protected virtual void ShootAgain()
    {
        StepsSinceShot = 0;
        RepeatedShot!.StartRun(10);
    }

    /// <summary>Fires an ability and starts its cooldown.</summary>
    protected virtual void FireAbility(int ability)
    {
        (AbilityNumber, loaded) = (ability, false);
        CooldownStepsLeft = CooldownSteps = WeaponData.Of(Data.CooldownSteps, ability);
        ShowCooldown();
        Brawl.Here.Fired.Tell(Owner);
        powers[ability].Ability.StartRun(WeaponData.Of(Data.RunSteps, ability), powers[ability].Kind);
    }

    protected virtual void ShowReady() => Show(ReadyTint, rests: false);

    protected virtual void ShowCooldown() => Show(CooldownTint, rests: true);

    /// <summary>All of it lies over the fighters and under the ground, or what sticks in that would shine through.</summary>
    private static void PutUnderGround(SceneObject part)
    {
        foreach (var visual in part.GetAllBelow<Visual>(withInactive: true))
            visual.Order -= visual.SortLayer == 0 ? Under : 0;
    }

    private void Show(Color colour, bool rests)
    {
        if (ReadySprite != null)
            ReadySprite.Tint = colour;
        foreach (var light in Lights)
            light.Tint = colour;
        if (Darkens is var (part, atRest))
            part.Tint = rests ? atRest : Color.White;
    }

    /// <summary>Asks all that decides whether something is fired, and nothing else does.</summary>
    private void Decide()
    {
        // Once the fight is over, nobody fires any more.
        if (Brawl.Here.Decided)
            return;
        if (Ready && PowerCount > 0 && FiresNow())
            Tell(new(DeedKind.Fire, AbilityNumber, Way: Owner.Aim, Seed: Draw()));
        if (ShootsNow())
            Tell(new(DeedKind.Shoot, 0, Way: Owner.Aim, Seed: Draw()));
    }

    /// <summary>From the hand that holds it to the end of what hurts.</summary>
    private float Length()
    {
        var longest = 0f;
        foreach (var piece in HurtingPieces)
        foreach (var collider in piece.Object.GetAll<Collider>())
        {
            var (low, high) = collider.Bounds;
            longest = Math.Max(longest, Vector2.Max(high - HoldingLimb.Position, HoldingLimb.Position - low).Y);
        }
        return longest;
    }
}
