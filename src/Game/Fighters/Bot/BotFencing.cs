namespace Brivo.Fighters;

/// <summary>How a bot fights an enemy in front of it: goes in with swings, breaks away when it gets too close, and waits on guard for its moment.</summary>
internal sealed class BotFencing(Fighter own)
{
    private enum Move
    {
        Press,
        Break,
        Guard,
        Leap,
        Shield,
    }

    /// <summary>Without a weapon there are still fists.</summary>
    private const float FistReach = 1.8f;

    /// <summary>Whoever shoots goes on until an enemy is as close as this: who runs away shoots the wrong way.</summary>
    private const float ShooterRoom = 2.7f;

    /// <summary>No trick that takes its owner along is worth firing from so far.</summary>
    private const float FarShot = 30;

    private const float SecondsTooClose = 0.3f,
        SecondsWedged = 2;

    /// <summary>Seconds after which also one who is rushed leaps out: a leap costs him many blows.</summary>
    private const float LongestClinch = 5;

    /// <summary>Its swings miss the straight way by no more while it fights in vain, and in the shelter of its shield.</summary>
    private const float SureSwingDegrees = 35,
        ShelteredSwingDegrees = 60;

    /// <summary>Of the way to him: whoever points so steeply down at somebody stays where he is.</summary>
    private const float Steep = 0.97f;

    private const float UsualLeapTime = 0.75f,
        ShieldTime = 1.1f;

    /// <summary>Whoever runs at it from between them is there before the shield is.</summary>
    private const float NearestToRush = 1.3f,
        FarthestToRush = 9;

    /// <summary>How far it may be from the middle of its shield, as a share of its scale.</summary>
    private const float Shelter = 0.5f;

    private Move move;

    private float moveSecondsLeft,
        swingSecondsLeft;

    /// <summary>Degrees off the straight way.</summary>
    private float swing;

    /// <summary>Which way it breaks away.</summary>
    private float exit;

    /// <summary>Seconds for which the enemy has been too close.</summary>
    private float crowded;

    /// <summary>Seconds for which it still waits before a gap; while below 0 it jumps.</summary>
    private float doubt;

    /// <summary>Degrees by which its swings may miss the straight way. A little makes the blade sweep, much lets it point elsewhere.</summary>
    public float Sweep { get; set; } = 8;

    /// <summary>What it does doesn't hit the enemy: it tries something else.</summary>
    public bool IsInVain { get; set; }

    /// <summary>How likely it raises its shield while the weapon rests.</summary>
    public float Caution { get; set; }

    /// <summary>It loses its head: it walks away from an enemy who is too close, and turns its weapon away with itself.</summary>
    public bool Panics { get; set; }

    /// <summary>The enemy is a bot, too: if neither gave way they would stay locked together, as a person never does for long.</summary>
    public bool FacesBot { get; set; }

    /// <summary>The enemy does nothing but run at it: it strikes him out of the shelter of its shield. Without one it goes straight at him, too, however close he is: whoever sways or waits there loses.</summary>
    public bool IsRushed { get; set; }

    /// <summary>What the weapon can do now; none while it rests.</summary>
    public FiringHint? FiringHint => Weapon is { Ready: true } ready ? ready.FiringHint : null;

    private IWeapon? Weapon => own.Weapons.Count > 0 ? own.Weapons[0] : null;

    private bool Shoots => Weapon is { Shoots: true };

    /// <summary>By itself, or by a trick.</summary>
    private bool ShootsFar => Shoots || Weapon is { FiringHint: { Aimed: true, UpTo: >= FarShot } };

    /// <summary>Until a jump is over, with its run-up.</summary>
    private float LeapTime => UsualLeapTime + own.JumpAndShield.JumpDelay;

    private bool IsSheltered =>
        own.JumpAndShield.Shield is { Active: true } shield
        && Vector2.Distance(own.Chest.Position, shield.Position) < Shelter * shield.LocalScale.X;

    private bool CoolsDown => Weapon is { CoolsDown: true };

    /// <summary>It has ground under its feet, and nothing has thrown it.</summary>
    private bool Stands => own.IsGrounded && own.Chest.Velocity.LengthSquared() < 16;

    /// <summary>An enemy who is nearer is fought; a farther one is only sought. Who only runs at it may stand beyond a gap, and is shot there.</summary>
    public float EngagingDistance => IsRushed && ShootsFar ? FarShot : Reach(Weapon) + 9;

    /// <summary>Where to push the stick, looked for every so many seconds.</summary>
    /// <param name="way">To the enemy.</param>
    /// <param name="lost">The enemy has nothing below it: whoever goes after it is lost too.</param>
    public Vector2 Choose(Vector2 way, bool lost, BotSenses senses, float seconds, Random random)
    {
        var side = way.X < 0 ? -1 : 1;
        var (ahead, behind) = side > 0 ? (senses.Right, senses.Left) : (senses.Left, senses.Right);
        var (reach, far) = (Reach(Weapon), way.Length());
        var isFar = far >= 1.5f * reach;
        crowded = far < (Shoots ? ShooterRoom : Math.Max(0.4f * reach, FistReach)) ? crowded + seconds : 0;
        moveSecondsLeft -= seconds;
        // Past the enemy where there is no room behind.
        if (move != Move.Break)
            exit = 0.95f * (behind.HasLava || behind.HasWall ? side : -side);
        if (IsMoveOver(far, reach))
            Next(way, far, reach, random);
        if (IsRushed && IsSheltered)
            return Aim(Swing(way, Shoots || isFar ? 0 : ShelteredSwingDegrees, seconds, random));
        var isCutOff = ahead.HasLava && (lost || far > reach);
        // Whoever only runs at it stops at the other edge, and shoots at all who jump over.
        if (isCutOff && move == Move.Press && IsRushed && ShootsFar)
            return Aim(way);
        if (isCutOff && move == Move.Press)
            return !lost && Dares(seconds, random) ? BotSteering.Cross(own, way, side) : Fighter.OnGuard(side);
        return move switch
        {
            Move.Press when IsRushed => way.Unit(),
            Move.Press when Stands && own.HasExtraGravity && isFar && way.Y < -Steep * far => new Vector2(side, 0),
            Move.Press when Shoots && crowded == 0 => far < 0.8f * reach && !behind.HasLava && Stands ? Aim(way) : way.Unit(),
            Move.Press => Swing(
                way,
                isFar ? 0
                    : IsInVain ? Math.Min(Sweep, SureSwingDegrees)
                    : Sweep,
                seconds,
                random
            ),
            Move.Break => new Vector2(exit, 0.3f),
            Move.Leap => new Vector2(0.3f * side, 0.95f),
            Move.Shield => new Vector2(0.1f * side, -0.99f),
            _ => Fighter.OnGuard(side),
        };
    }

    /// <summary>The trick is worth firing at an enemy so far away. Who is rushed doesn't wait for more room, which a clinch never gives.</summary>
    public bool IsWorth(FiringHint trick, float far) => trick.Reaches(far) || IsRushed && far < trick.From;

    private static float Reach(IWeapon? weapon) => weapon?.Range ?? FistReach;

    /// <summary>Stands still and points the weapon at the enemy, above or below too.</summary>
    public static Vector2 Aim(Vector2 way)
    {
        var aim = way.Unit();
        return aim * Math.Min(1, 0.19f / Math.Max(MathF.Abs(aim.X), 0.001f));
    }

    /// <summary>Whoever has waited for a while before a gap jumps over it.</summary>
    private bool Dares(float seconds, Random random)
    {
        if (doubt < -LeapTime)
            doubt = random.Range(0.5f, 3f);
        doubt -= seconds;
        return doubt <= 0;
    }

    /// <summary>A guard ends early when the enemy comes within reach, and the charging of a shield also when that is up.</summary>
    private bool IsMoveOver(float far, float reach) =>
        moveSecondsLeft <= 0
        || move switch
        {
            Move.Guard => far < reach,
            Move.Shield => far < reach && !IsRushed || own.JumpAndShield.Shield.Active,
            _ => false,
        };

    private void Next(Vector2 way, float far, float reach, Random random)
    {
        var last = move;
        if (IsRushed && own.JumpAndShield.CanShield && far is < NearestToRush or > FarthestToRush)
            Do(Move.Shield, ShieldTime);
        else if ((way.Y > 3.5f || crowded > (IsRushed ? LongestClinch : SecondsWedged)) && own.IsGrounded && last != Move.Leap)
            Do(Move.Leap, LeapTime);
        else if ((Panics || FacesBot) && crowded > SecondsTooClose || IsInVain && last == Move.Press && far < reach && random.Chance(0.3f))
            Do(Move.Break, 0.5f);
        else if (IsInVain && last == Move.Press && far < reach + 3 && own.IsGrounded && random.Chance(0.4f))
            Do(Move.Leap, LeapTime);
        else if (far > reach + 3 && CoolsDown && own.JumpAndShield.CanShield && random.Chance(Caution))
            Do(Move.Shield, ShieldTime);
        else if (far > reach && (own.JumpAndShield.Shield.Active || last == Move.Break && random.Chance(0.5f)))
            Do(Move.Guard, 0.4f);
        else
            Do(Move.Press, 0.2f);
    }

    /// <summary>Towards the enemy, from a little above or below it, so that the blade sweeps over it again and again.</summary>
    /// <param name="degrees">By which it may miss the straight way.</param>
    private Vector2 Swing(Vector2 way, float degrees, float seconds, Random random)
    {
        swingSecondsLeft -= seconds;
        if (swingSecondsLeft <= 0)
            (swing, swingSecondsLeft) = (random.Range(-degrees, degrees), random.Range(0.2f, 0.5f));
        return way.Unit().Turned(swing);
    }

    private void Do(Move next, float seconds) => (move, moveSecondsLeft) = (next, seconds);
}
