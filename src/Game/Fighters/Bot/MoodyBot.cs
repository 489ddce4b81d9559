namespace Brivo.Fighters;

/// <summary>A bot of moods: at every beat it draws whether it goes for an enemy or roams. Whoever warns it sees it get away.</summary>
public sealed class MoodyBot : Driver
{
    private const float FirstDecision = 0.06f,
        DecisionInterval = 0.8f,
        LettingGo = 0.1f,
        DodgeTime = 1.2f;

    /// <summary>Of the distance that it keeps: from there on it stands and aims.</summary>
    private const float AimingShare = 1.6f;

    /// <summary>It goes for an enemy, and may fire at him.</summary>
    private bool isFollowing;

    private bool isAvoiding;

    /// <summary>Where it pushed the stick before it fired.</summary>
    private Vector2 lastPush;

    /// <summary>From 0 to 10. The higher, the more it fights, and the better it aims.</summary>
    public int Level { get; init; } = 5;

    /// <summary>It backs off from whoever comes closer.</summary>
    public float KeptDistance { get; init; }

    /// <summary>Drops everything and goes that way for a moment.</summary>
    public void Avoid(Vector2 direction)
    {
        Fighter.Nudge(direction);
        (isAvoiding, isFollowing) = (true, false);
        Cancel(EndAvoiding);
        Later(EndAvoiding, DodgeTime);
    }

    protected override void OnEnable()
    {
        isAvoiding = false;
        Repeat(Decide, FirstDecision, DecisionInterval);
    }

    protected override void OnDisable() => CancelAll();

    private void EndAvoiding()
    {
        isAvoiding = false;
        Decide();
    }

    private void Decide()
    {
        if (isAvoiding)
            return;
        isFollowing = false;
        if (Enemies.Nearest(Fighter.Team, Fighter.Chest.Position) is not { } enemy)
        {
            Fighter.Push(Vector2.Zero);
            return;
        }
        // The better it is, the less it roams.
        var (chase, roam) = Brawl.Here.Rules.HasEnergyShield ? (5 * Level + 30, 50 - 5 * Level) : (6 * Level + 20, 30 - 3 * Level);
        if (World.Random.Range(0, chase + roam) < chase)
            Follow(enemy.Chest.Position - Fighter.Chest.Position);
        else
            Fighter.Push(World.Random.InCircle(1));
    }

    private void Follow(Vector2 way)
    {
        if (way.Length() < KeptDistance && World.Random.Chance(0.5f))
        {
            Fighter.Push(new Vector2(way.X < 0 ? 1 : -1, 0.2f));
            return;
        }
        var aim = way + World.Random.InCircle(30) / (24 * Level + 50);
        Fighter.Nudge(lastPush = way.Length() < AimingShare * KeptDistance ? BotFencing.Aim(aim) : aim.Unit());
        isFollowing = true;
        Later(Fire, 3 * LettingGo);
    }

    /// <summary>Lets go of the stick for a moment, which fires the weapon.</summary>
    private void Fire()
    {
        if (
            !isFollowing
            || Level < World.Random.Range(1, 11)
            || Fighter.Weapons is not [{ Ready: true, FiringHint: var trick }, ..]
            || Enemies.Nearest(Fighter.Team, Fighter.Chest.Position) is not { } enemy
        )
            return;
        if (!trick.Reaches((enemy.Chest.Position - Fighter.Chest.Position).Length()))
            return;
        isFollowing = false;
        Fighter.Push(Vector2.Zero);
        Later(PushAgain, LettingGo);
    }

    private void PushAgain()
    {
        if (!isAvoiding)
            Fighter.Nudge(lastPush);
    }
}
