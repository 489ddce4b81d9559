namespace Brivo.Weapons;

/// <summary>Holds the string of the yo-yo, which gives way to a push and winds up again. While an ability rests, letting go of the stick flings it.</summary>
public sealed class HeldYoyo : HeldWeapon
{
    public const float RestLength = 0.8f,
        SwingLength = 2.2f;

    private const float SlackPerStep = 0.16f,
        ReeledPerStep = 0.55f;

    private SceneObject? cord;

    /// <summary>Over the head of whoever can guard himself.</summary>
    private SceneObject sign = null!;

    private YoyoFling fling = null!;
    private bool isFlingArmed;

    /// <summary>How far the string lets it go while an ability wants it away; 0 is up to the stick.</summary>
    public float FreeLength { get; set; }

    /// <summary>It is where the string holds it, and nothing else has it.</summary>
    public bool AtHand => FreeLength == 0 && Rod.Length <= SwingLength;

    private Rod Rod => (Rod)GripJoint!;

    protected override void Attach()
    {
        base.Attach();
        fling = Object.Need<YoyoFling>();
        sign = Make(Floating.Sign("yoyo-shield"), Body!, Owner.Chest.Object);
        cord = Spawn(Cord.Build(0.07f), Vector2.Zero);
        cord.Need<Cord>().Tie(Owner, HoldingLimb.Object, Palm, Object, Vector2.Zero);
    }

    /// <summary>After the guard always the kick, else any.</summary>
    protected override int NextAbility() => CooldownSteps > 0 && AbilityNumber == 0 ? 1 : base.NextAbility();

    protected override void Steer()
    {
        base.Steer();
        var (length, wanted) = (
            Rod.Length!.Value,
            FreeLength > 0 ? FreeLength
            : Direction == Vector2.Zero ? RestLength
            : SwingLength
        );
        if (length <= wanted)
        {
            Rod.Length = FreeLength > 0 ? FreeLength : Math.Min(wanted, length + SlackPerStep);
            return;
        }
        // It flies home by itself: the string would pull the arm along.
        var way = HoldingLimb.Position - Body!.Position;
        if (length > SwingLength && way.Length() > SwingLength)
            Body.Velocity = way.Unit() * (ReeledPerStep / World.Time.Step);
        Rod.Length = Math.Max(wanted, Math.Min(length, way.Length() + 0.5f) - ReeledPerStep);
    }

    protected override bool ShootsNow() =>
        CoolsDown && AtHand && !Abilities.Any(static ability => ability.Enabled) && Fires(ref isFlingArmed, byStick: true);

    protected override void ShootAgain() => fling.StartRun(YoyoFling.OutwardSteps);

    protected override void ShowReady()
    {
        base.ShowReady();
        (isFlingArmed, sign.Active) = (false, AbilityNumber == 0);
    }

    protected override void ShowCooldown()
    {
        base.ShowCooldown();
        sign.Active = false;
    }

    /// <summary>The dead let go of the string.</summary>
    protected override void OnDisable()
    {
        base.OnDisable();
        if (cord != null && Owner.Health.Amount <= 0)
            sign.Active = cord.Active = Rod.Enabled = false;
    }

    protected override void OnDestroy()
    {
        base.OnDestroy();
        cord?.Destroy();
    }
}
