namespace Brivo.Fighters;

/// <summary>What a bot knows of the ground on one side of it.</summary>
internal struct BotSide()
{
    public bool HasGround;
    public bool HasLava;

    /// <summary>From the bot's height down to the ground; −1 over lava.</summary>
    public float Depth = float.MaxValue;

    // What it remembers of earlier looks.
    public bool HadGround;
    public bool HadWall;
    public bool HadLava;

    /// <summary>The ground there is as high as the bot itself.</summary>
    public readonly bool HasWall => Depth is >= -0.1f and <= 0.52f;
}

/// <summary>What a bot sees and remembers.</summary>
internal sealed class BotSenses
{
    private const float Reach = 5;

    private const float FarthestGround = 30,
        SearchStep = 2;

    /// <summary>Whoever falls surely flies aside so much faster than now, if he wants to.</summary>
    private const float AirSpeedGain = 6;

    /// <summary>So far behind an edge it lands best. Whoever will miss that by no more lets himself fly: he would swing his weapon to and fro with every look.</summary>
    private const float Inside = 1;

    private const float SecondsForeseen = 0.4f;

    public BotSide Right = new();
    public BotSide Left = new();

    /// <summary>There is nothing to stand on below it, or won't be in a moment.</summary>
    public bool OverVoid { get; private set; }

    public bool SeesGround { get; private set; }

    public bool SeesLava { get; private set; }

    public float LavaDistance { get; private set; }

    public bool SeesEnemy { get; set; }

    /// <summary>Seconds since an enemy was in sight, counted once for every enemy looked for.</summary>
    public float BlindSeconds { get; private set; }

    /// <summary>Degrees by which it strays from the straight way.</summary>
    public float StrayAngle { get; set; }

    /// <summary>Where to push the stick to get out of danger; zero: there is none.</summary>
    public Vector2 WayOut { get; private set; }

    /// <summary>Looks whether something is about to strike it, and whether it falls past the ground.</summary>
    /// <param name="goal">The side to which it wants: who jumps over a gap lands there, if he can.</param>
    public void ProbePlace(Physics physics, Fighter own, float goal = 0)
    {
        var place = own.Chest.Position;
        WayOut = Vector2.Zero;
        var ahead = !own.IsGrounded ? SecondsForeseen * own.Chest.Velocity.X : 0;
        OverVoid =
            Brawl.Here.Rules.HasGravity
            && (!Footing.IsBelow(physics, place) || ahead != 0 && !Footing.IsBelow(physics, place + new Vector2(ahead, 0)));
        if (physics.Point(place, Layer.Mask(Layer.Lava), triggers: true) is { } area)
            WayOut = area.Object.Get<EscapeHint>()?.WayOut ?? new(place.X < area.Object.ToWorld(area.At).X ? -1 : 1, 0);
        else if (OverVoid)
            WayOut = ToGround(physics, place, own.Chest.Velocity, MathF.Sign(goal));
    }

    /// <summary>Looks down on both sides.</summary>
    public void ProbeGround(Physics physics, Vector2 from)
    {
        Probe(physics, from + new Vector2(Reach, 0), ref Right);
        Probe(physics, from - new Vector2(Reach, 0), ref Left);
        SeesGround = SeesLava = false;
        if (Right.HasGround)
        {
            Right.HadGround = true;
            Right.HadWall |= Right.HasWall;
        }
        Right.HadLava = !Right.HasGround;
        if (Left.HasGround)
        {
            Left.HadWall |= Left.HasWall;
            Left.HadLava = false;
            return;
        }
        Right.HadLava = false;
        Left.HadLava = true;
        if (Right.HadGround)
            Left.HadWall = false;
    }

    /// <summary>Looks for an enemy; ground or lava in between hides it.</summary>
    public bool Look(Physics physics, Vector2 from, Fighter enemy, float seconds)
    {
        var way = enemy.Chest.Position - from;
        if (physics.Ray(from, way, way.Length(), Layer.Mask(Layer.Ground, Layer.Lava)) is not { } hit)
        {
            BlindSeconds = 0;
            return true;
        }
        if (hit.Collider.Object.Layer == Layer.Lava)
            (SeesLava, LavaDistance) = (true, hit.Distance);
        else
            SeesGround = true;
        BlindSeconds += seconds;
        return false;
    }

    /// <summary>To ground on the side to which it wants; where it can't get there, to the ground that is easiest to reach before the fall is over.</summary>
    private static Vector2 ToGround(Physics physics, Vector2 place, Vector2 velocity, int goal)
    {
        var (way, least) = (Vector2.UnitY, float.MaxValue);
        var speed = MathF.Max(0, velocity.X * goal) + AirSpeedGain;
        for (var x = -FarthestGround; x <= FarthestGround; x += SearchStep)
        {
            var ground = new BotSide();
            Probe(physics, place + new Vector2(x, 0), ref ground);
            if (!ground.HasGround)
                continue;
            var time =
                (velocity.Y + MathF.Sqrt(velocity.Y * velocity.Y + 2 * Fighter.FallAcceleration * ground.Depth)) / Fighter.FallAcceleration;
            var missing = x + MathF.Sign(x) * Inside - velocity.X * time;
            var effort = MathF.Abs(missing) / (time * time + 0.01f);
            if (x * goal > 0 && MathF.Abs(x) < speed * time)
                effort -= FarthestGround;
            if (effort < least)
                (way, least) = (MathF.Abs(missing) < Inside ? Fighter.OnGuard(x) : new(MathF.Sign(missing), 0), effort);
        }
        return way;
    }

    private static void Probe(Physics physics, Vector2 from, ref BotSide side)
    {
        if (physics.Ray(from, -Vector2.UnitY, 500, Layer.Mask(Layer.Ground, Layer.Lava)) is not { } hit)
            return;
        var thing = hit.Collider.Object;
        if (thing.Layer == Layer.Lava || thing.Tag == Tags.Hazard)
            (side.HasGround, side.HasLava, side.Depth) = (false, true, -1);
        else if (thing.Tag is Tags.Ground or Tags.SpringGround)
            (side.HasGround, side.HasLava, side.Depth) = (true, false, hit.Distance);
        else if (thing.Tag == Tags.Wall && hit.Distance == 0)
            (side.HasGround, side.HasLava, side.Depth) = (false, false, 0);
    }
}
