namespace Brivo.Fighters;

/// <summary>A bot of moods: at every beat it draws whether it goes for an enemy, roams, raises its shield or jumps. Whoever warns it sees it get away.</summary>
public sealed class MoodyBot : Driver
{
    private const float FirstDecision = 0.06f,
        DecisionInterval = 0.8f,
        LettingGo = 0.1f,
        DodgeTime = 1.2f;

    /// <summary>An enemy who is closer makes it think of its shield rather than of jumps.</summary>
    private const float ShieldDistance = 14;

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
        Fighter.Push(direction);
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
        var way = enemy.Chest.Position - Fighter.Chest.Position;
        var (chase, roam, shield, jump) = Moods(way.Length() < ShieldDistance);
        var mood = World.Random.Range(0, chase + roam + shield + jump);
        if (mood < chase)
            Follow(way);
        else
            Fighter.Push(
                mood < chase + roam ? World.Random.InCircle(1)
                : mood < chase + roam + shield ? -Vector2.UnitY
                : Vector2.UnitY
            );
    }

    /// <summary>How likely each mood is. Without an energy shield the stick held down is a dive, of which it thinks less the better it is.</summary>
    private (int Chase, int Roam, int Shield, int Jump) Moods(bool near) =>
        (Brawl.Here.Rules.HasEnergyShield, near) switch
        {
            (true, true) => (5 * Level + 30, 50 - 5 * Level, 2 * Level, 20 - 2 * Level),
            (true, false) => (5 * Level + 30, 50 - 5 * Level, Level, 20 - Level),
            (false, true) => (6 * Level + 20, 30 - 3 * Level, 20 - Level, 20 - 2 * Level),
            (false, false) => (6 * Level + 20, 30 - 3 * Level, 20 - 2 * Level, 20 - Level),
        };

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
