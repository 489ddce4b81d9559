namespace Brivo.Fighters;

/// <summary>A bot: looks around a few times a second and pushes the stick of its fighter as a person would.</summary>
public sealed class Bot : Driver
{
    /// <summary>What each level is worth.</summary>
    private static readonly (
        float LookInterval,
        float FiringAngle,
        float FiringChance,
        float RestChance,
        float Sweep,
        float Caution,
        bool Panics
    )[] Levels = [(0.7f, 90, 5, 0.8f, 120, 0, true), (0.5f, 60, 10, 0.4f, 60, 0.2f, true), (0.1f, 20, 40, 0, 8, 1, false)];

    /// <summary>It only rests while it sees its enemy at such a distance.</summary>
    private const float NearestToRest = 3,
        FarthestToRest = 16;

    /// <summary>Nobody rests for longer than so many looks.</summary>
    private const int MostRests = 3;

    private const float SecondsInVain = 2;

    /// <summary>Whoever has pushed his stick so straight at it for so long only runs at it.</summary>
    private const float Straight = 0.95f,
        SecondsToNotice = 0.15f;

    /// <summary>How far somebody moves by chance who stands.</summary>
    private const float Sway = 1.5f;

    /// <summary>How fast somebody flies at it at the least who jumps over a gap.</summary>
    private const float LeastApproach = 1;

    /// <summary>A little longer than a jump takes to charge.</summary>
    private const float DetourTime = 0.7f;

    private readonly List<(Fighter Fighter, float Distance)> enemies = [];
    private readonly BotSenses senses = new();
    private IRoute route = null!;

    /// <summary>Seconds between two looks.</summary>
    private float lookInterval;

    /// <summary>Degrees between its way and its target within which it uses its ability.</summary>
    private float firingAngle;

    /// <summary>Of 50.</summary>
    private float firingChance;

    /// <summary>How often, of all its looks, it lets the stick rest and gives its opponent a chance.</summary>
    private float restChance;

    private BotFencing fencing = null!;
    private BotReflexes reflexes = null!;
    private Health health = null!;
    private Fighter? target;
    private Vector2 way;
    private bool mayFire = true;

    /// <summary>When it last let go of the stick to fire.</summary>
    private double letGoAt = -1;

    /// <summary>Looks in a row at which it has let the stick rest.</summary>
    private int rests;

    /// <summary>The nearest enemy as he was when something last happened to him.</summary>
    private (Fighter? Enemy, Vector2 Place, float Health) before;
    private float secondsWithoutHit;

    /// <summary>Seconds for which a person has only run at it.</summary>
    private float secondsRushed;

    /// <summary>Where it goes while its enemy is hidden.</summary>
    private Vector2 detour;
    private float detourSecondsLeft;

    /// <summary>Nobody falls here, and no ground is needed.</summary>
    private static bool Floats => !Brawl.Here.Rules.HasGravity;

    /// <summary>From 0 to 2.</summary>
    public int Level { get; init; }

    protected override void OnCreate()
    {
        base.OnCreate();
        (fencing, reflexes) = (new BotFencing(Fighter), new BotReflexes(Fighter, senses));
        route = Floats ? new FloatingRoute() : new BotRoute();
        health = Object.Need<Health>();
    }

    protected override void OnEnable()
    {
        (lookInterval, firingAngle, firingChance, restChance, fencing.Sweep, fencing.Caution, fencing.Panics) = Levels[Level];
        senses.StrayAngle = World.Random.Range(-90, 90);
        mayFire = true;
        Repeat(LookAround, World.Random.Range(0.1f, 1f), lookInterval);
        Repeat(React, 0.1f, 0.1f);
    }

    protected override void OnDisable() => CancelAll();

    private void LookAround()
    {
        var place = Fighter.Chest.Position;
        if (senses.WayOut != Vector2.Zero)
        {
            // The others react at once, the weakest only when it looks around again.
            if (Level == 0)
                reflexes.Escape(again: false, World.Random);
            return;
        }
        if (!Floats)
            senses.ProbeGround(World.Physics, place);
        GatherEnemies(place);
        if (enemies.Count == 0 || health.IsDead)
        {
            Fighter.Nudge(Vector2.Zero);
            return;
        }
        fencing.IsInVain = FightsInVain();
        if (LetsStickRest())
        {
            rests++;
            Fighter.Nudge(Vector2.Zero);
            return;
        }
        rests = 0;
        target = FindTarget(place);
        way = target.Chest.Position - place;
        fencing.FacesBot = target.Kind > 0;
        fencing.IsRushed = Level == 2 && IsRushedBy(target);
        if (senses.SeesEnemy)
            route.Leave();
        var lost = !Floats && !target.HasGround();
        // Around the belly a weapon meets most of a body, also of one that ducks or lies. Who only runs does neither.
        var aim = fencing.IsRushed ? way : target.Belly.Position - Fighter.Belly.Position;
        var push =
            senses.SeesEnemy && way.Length() < fencing.EngagingDistance
                ? fencing.Choose(aim, lost, senses, lookInterval, World.Random)
                : Seek(target);
        if (!lost)
            push = ConsiderAbility(aim, push);
        Fighter.Nudge(reflexes.PreferJump(push));
    }

    /// <summary>Whether it gives its opponent a chance this time: never one who is close or hidden, and not too often in a row.</summary>
    private bool LetsStickRest() =>
        rests < MostRests
        && !fencing.IsInVain
        && Fighter.Crouch == 0
        && senses.BlindSeconds == 0
        && way.LengthSquared() < FarthestToRest * FarthestToRest
        && World.Random.Chance(restChance)
        && !enemies.Exists(static enemy => enemy.Distance < NearestToRest * NearestToRest);

    /// <summary>The nearest enemy just stands there, and yet it hasn't hit him for a while.</summary>
    private bool FightsInVain()
    {
        var (enemy, distance) = enemies[Nearest()];
        var (place, health) = (enemy.Chest.Position, enemy.Health.Amount);
        var stands = distance < FarthestToRest * FarthestToRest && enemy == before.Enemy && Vector2.Distance(place, before.Place) < Sway;
        secondsWithoutHit = stands && health >= before.Health ? secondsWithoutHit + lookInterval : 0;
        if (secondsWithoutHit == 0)
            before = (enemy, place, health);
        return secondsWithoutHit > SecondsInVain;
    }

    private bool IsRushedBy(Fighter enemy)
    {
        var runs = enemy.Kind == 0 && Vector2.Dot(enemy.Direction, -way.Unit()) > Straight;
        secondsRushed = runs ? secondsRushed + lookInterval : 0;
        return secondsRushed > SecondsToNotice;
    }

    /// <summary>Towards an enemy who is far or hidden. A way around something is kept for a moment, or it would turn back at every look and never finish a jump.</summary>
    private Vector2 Seek(Fighter target)
    {
        detourSecondsLeft -= lookInterval;
        if (!senses.SeesEnemy)
            route.Plan(World.Physics, Fighter, target.Chest.Position);
        if (route.Follow(Fighter) is { } push)
            return push;
        if (senses.SeesEnemy || detourSecondsLeft <= 0)
        {
            (detour, detourSecondsLeft) = (
                BotSteering.Choose(senses, Fighter, target, ref way, World.Random),
                DetourTime + Fighter.JumpAndShield.JumpDelay
            );
        }
        return detour;
    }

    private void React()
    {
        // Until it first looks around, its weapon stays where it was raised for the fight.
        if (way == Vector2.Zero && !Fighter.Flying && Enemies.Nearest(Fighter.Team, Fighter.Chest.Position) is { } enemy)
            Fighter.Nudge(Fighter.OnGuard(enemy.Chest.Position.X - Fighter.Chest.Position.X));
        senses.ProbePlace(World.Physics, Fighter, goal: route.Aside(Fighter.Chest.Position) ?? way.X);
        if (senses.WayOut == Vector2.Zero)
        {
            reflexes.DecideToJump(way, comes: target.IsAlive() && Comes(target));
            var push = Fighter.Flying ? route.Follow(Fighter) : null;
            // A stick that is touched in the same step as it was let go fires nothing.
            if (World.Time.Now > letGoAt)
                Fighter.Nudge(reflexes.PreferJump(push ?? Fighter.Direction));
        }
        else if (Level > 0)
            reflexes.Escape(again: Level > 1, World.Random);
    }

    /// <summary>He flies towards it, or will jump before it does. Whoever hangs, hovers or jumps on the spot doesn't come.</summary>
    private bool Comes(Fighter enemy) =>
        enemy.Flying ? -enemy.Chest.Velocity.X * MathF.Sign(way.X) > LeastApproach : enemy.Crouch > Fighter.Crouch;

    private void GatherEnemies(Vector2 place)
    {
        enemies.Clear();
        foreach (var fighter in Brawl.Here.Living)
            if (fighter.Team != Fighter.Team)
                enemies.Add((fighter, Vector2.DistanceSquared(fighter.Chest.Position, place)));
    }

    private int Nearest()
    {
        var nearest = 0;
        for (var i = 1; i < enemies.Count; i++)
            if (enemies[i].Distance < enemies[nearest].Distance)
                nearest = i;
        return nearest;
    }

    /// <summary>The nearest enemy in sight; the farthest where none is.</summary>
    private Fighter FindTarget(Vector2 place)
    {
        while (true)
        {
            var nearest = Nearest();
            var fighter = enemies[nearest].Fighter;
            enemies.RemoveAt(nearest);
            senses.SeesEnemy = senses.Look(World.Physics, place, fighter, lookInterval);
            if (senses.SeesEnemy || enemies.Count == 0)
                return fighter;
        }
    }

    /// <summary>Lets go of the stick for a moment when it points at the target: that fires the weapon.</summary>
    /// <returns>Where it pushes the stick until then.</returns>
    private Vector2 ConsiderAbility(Vector2 target, Vector2 push)
    {
        if (
            fencing.FiringHint is not { } trick
            || !fencing.IsWorth(trick, way.Length())
            || trick.Aimed && Angle(target, push) >= firingAngle
        )
            return push;
        if (firingChance >= World.Random.Range(0, 50) && mayFire)
        {
            mayFire = false;
            Later(Fire, lookInterval * 0.5f);
            Later(AllowFiring, 0.7f);
        }
        return fencing.Panics && World.Random.Chance(0.1f) ? World.Random.InCircle(1) : push;
    }

    private void Fire()
    {
        if (fencing.FiringHint is not { } trick || !fencing.IsWorth(trick, way.Length()))
            return;
        Fighter.Push(Vector2.Zero);
        letGoAt = World.Time.Now;
    }

    private void AllowFiring() => mayFire = true;

    private static float Angle(Vector2 one, Vector2 other)
    {
        var lengths = one.Length() * other.Length();
        return lengths < 1e-15f ? 0 : MathHelper.ToDegrees(MathF.Acos(Math.Clamp(Vector2.Dot(one, other) / lengths, -1, 1)));
    }
}
