namespace Brivo.Fighters;

/// <summary>A fighter's health, its death, and what others do to its body for a while.</summary>
public sealed partial class Health : Component
{
    /// <summary>What is less is only left over from counting: five blows of a fifth kill.</summary>
    private const float Crumb = 1e-4f;

    // Causes of the holds on the fighter's controls and body.
    private readonly object dying = new(),
        stunned = new(),
        paralysed = new();

    private int stuns,
        paralyses;

    private bool fellOut;

    public Health() => Bar = new() { Health = this };

    /// <summary>1 is full; at 0 the fighter dies.</summary>
    public float Amount { get; internal set; } = 1;

    /// <summary>Multiplied into every damage.</summary>
    public float DamageTaken { get; internal set; } = 1;

    public bool IsDead { get; private set; }

    /// <summary>Who has killed it; none where it fell.</summary>
    public Fighter? Killer { get; private set; }

    /// <summary>It has fallen out of the arena, and no blow has killed it.</summary>
    public bool FellOut => fellOut && Killer == null;

    public required Fighter Fighter { get; init; }

    /// <summary>0 to 3.</summary>
    public int Team => Fighter.Team;

    /// <summary>The upper torso.</summary>
    public Body Chest => Fighter.Chest;

    /// <summary>Every part of the body, the upper torso first.</summary>
    public required Body[] Parts { get; init; }

    /// <summary>The controls that death and a stun take away.</summary>
    public required Component[] AllControls { get; init; }

    public HealthBar Bar { get; }

    public SpinStun SpinStun { get; } = new();

    public FrozenPose FrozenPose { get; } = new();

    /// <summary>Whoever would die is at full health again: so one plays to try things out.</summary>
    public bool Immortal { get; set; }

    /// <summary>Seconds by which a deadly blow kills it later: what it has done until then may not be known here yet.</summary>
    public float Respite { get; set; }

    /// <summary>Its body stays where it fell: the game has plans for it.</summary>
    public bool BodyStays { get; set; }

    /// <summary>The fighter of whose body something is a part; none for anything else, also for what he carries.</summary>
    public static Health? Of(SceneObject part) => Layer.IsBody(part.Layer) ? part.GetAbove<Health>() : null;

    protected override void OnStart() => Brawl.Here.Living.Add(Fighter);

    /// <summary>It begins with so much health, and takes such a share of every damage.</summary>
    public void Toughen(float damageTaken, float health = 1) => (DamageTaken, Amount) = (damageTaken, health);

    /// <summary>The one way in which weapons, blasts, beams and dangers hurt: what it costs depends on the part that is struck, and on the rules.</summary>
    /// <param name="damage">Of a full health.</param>
    /// <param name="by">Whose doing it is; none for a danger of the arena.</param>
    /// <returns>The fighter who was hurt; none where the part is nobody's.</returns>
    public static Health? Strike(SceneObject part, float damage, Fighter? by, SceneObject with)
    {
        if (HitRules.DamageShare(part.Tag) is var share && share == 0 || part.GetAbove<Health>() is not { } fighter)
            return null;
        fighter.Hurt(damage * share, by, with, part);
        return fighter;
    }

    /// <summary>Hurts it by as much, whatever part is struck.</summary>
    public void Hurt(float damage, Fighter? by, SceneObject with, SceneObject? part = null)
    {
        var amount = damage * Brawl.Here.Rules.DamageFactor;
        if (by != null)
            Lose(amount, by);
        else if (!Suffer(amount))
            return;
        Brawl.Here.Struck.Tell(new(this, by, with, part ?? Chest.Object, amount));
    }

    /// <summary>Leaves the arena: that kills at once, however tough he is.</summary>
    public void FallOut()
    {
        fellOut = true;
        BeCrushed();
    }

    /// <summary>The arena itself kills it, however tough it is.</summary>
    public void BeCrushed() => Suffer(null);

    /// <summary>Undoes so much damage, or all of it.</summary>
    public void Heal(float damage = float.MaxValue)
    {
        var brawl = Brawl.Here;
        if (!brawl.IsCalm && !brawl.Object.Elsewhere)
            LeaveWith(Math.Min(Amount + DamageTaken * damage, 1), null);
    }

    /// <summary>What the rules of a game take, also where blows do no harm.</summary>
    internal void Pay(float cost) => LeaveWith(Amount - cost, null);

    /// <summary>
    /// What a danger of the arena does. On two devices it catches whoever it catches on his own screen;
    /// if the fight is run on the other one, that hears of it.
    /// </summary>
    /// <param name="amount">None kills at once.</param>
    /// <returns>Whether he is caught here.</returns>
    private bool Suffer(float? amount)
    {
        if (Object.Elsewhere)
        {
            LightUp(amount);
            return false;
        }
        var brawl = Brawl.Here;
        if (brawl.Object.Elsewhere && !brawl.IsCalm && !IsDead)
            brawl.Suffered.Tell(amount);
        Lose(amount);
        return true;
    }

    /// <summary>Takes health away. Nothing hurts while the fight is ahead, or once it is decided.</summary>
    /// <param name="amount">None kills at once.</param>
    internal void Lose(float? amount, Fighter? by = null)
    {
        LightUp(amount);
        if (Brawl.Here.IsCalm || Brawl.Here.Object.Elsewhere)
            return;
        var left = Amount - (Brawl.Here.Rules.BlowsHurt ? DamageTaken : 0) * amount ?? -1;
        if (Immortal && left < 0.01f)
            left = 1;
        else if (left is > 0 and < Crumb)
            left = 0;
        if (left <= 0 && by != null && Respite > 0)
            DieLater(left, by);
        else
            LeaveWith(left, by);
    }

    /// <summary>Everybody sees that it is hurt, also where somebody else decides what that costs.</summary>
    private void LightUp(float? amount)
    {
        if (amount != 0 && !IsDead && !Brawl.Here.IsCalm)
            Object.Get<HurtFlash>()?.Show();
    }

    private void DieLater(float left, Fighter by) =>
        Later(
            () =>
            {
                if (!IsDead && !Brawl.Here.IsCalm)
                    LeaveWith(left, by);
            },
            Respite
        );

    /// <summary>Leaves it so much health, and kills it where that is none. Where the fight is run elsewhere, that is told from there.</summary>
    /// <param name="by">Whoever kills it sends it flying up and away from him.</param>
    internal void LeaveWith(float health, Fighter? by)
    {
        Amount = health;
        Bar.Refresh();
        if (Amount > 0 || IsDead)
            return;
        (IsDead, Killer) = (true, by);
        Die();
        if (by != null)
            Throw(new(Chest.Position.X < by.Chest.Position.X ? -11 : 11, 9));
    }

    /// <summary>Gives the whole body, and what it carries, the same velocity. A raised shield stays where it is.</summary>
    public void Throw(Vector2 velocity)
    {
        Fighter.IsDriven = true;
        foreach (var part in Object.GetAllBelow<Body>())
            if (part.Kind == BodyKind.Dynamic)
                part.Throw(velocity);
    }

    /// <summary>Makes all of his body faster by as much; what he carries stays behind.</summary>
    public void Shove(Vector2 more)
    {
        foreach (var part in Parts)
            part.Velocity += more;
    }

    /// <summary>Takes all of his body along: this step adds a share of what is missing to the velocity.</summary>
    public void Sweep(Vector2 velocity, float share)
    {
        Fighter.IsDriven = true;
        foreach (var part in Parts)
            part.Velocity = Vector2.Lerp(part.Velocity, velocity, share);
    }

    private void Die()
    {
        Fighter.Controls.Take(dying, AllControls);
        Fighter.Collapse();
        foreach (var weapon in Fighter.Weapons)
            weapon.Stop();
        foreach (var piece in Object.GetAllBelow<WeaponDamage>(withInactive: true))
            piece.Damage = 0;
        var brawl = Brawl.Here;
        brawl.Living.Remove(Fighter);
        brawl.Fell.Tell(this);
        if (BodyStays || brawl.Living.Count == 0)
            return;
        Later(Sink, 3);
    }

    /// <summary>The body falls out of the arena, unless nobody lives there any more.</summary>
    private void Sink()
    {
        if (Brawl.Here.Living.Count == 0)
            return;
        Later(Vanish, 3);
        foreach (var collider in Object.GetAllBelow<Collider>())
            collider.Enabled = false;
    }

    private void Vanish() => Object.Active = false;
}
