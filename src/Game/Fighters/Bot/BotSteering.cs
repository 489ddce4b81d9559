namespace Brivo.Fighters;

/// <summary>Where a bot pushes its stick, by what it senses: the first rule that fits decides.</summary>
internal static class BotSteering
{
    private static readonly Vector2 JumpRight = Jump(1);
    private static readonly Vector2 JumpLeft = Jump(-1);
    private static readonly Vector2 HopRight = JumpRight / 1.3f;
    private static readonly Vector2 HopLeft = JumpLeft / 1.3f;
    private static readonly Vector2 WalkRight = new(1, 0);
    private static readonly Vector2 WalkLeft = new(-1, 0);

    /// <summary>The push that charges a jump, a little to one side.</summary>
    public static Vector2 Jump(int side) => new(0.17f * side, 0.98f);

    /// <param name="way">From the bot to its target; straying turns it.</param>
    public static Vector2 Choose(BotSenses senses, Fighter own, Fighter target, ref Vector2 way, Random random)
    {
        var far = way.LengthSquared();
        if (senses.BlindSeconds > 15)
            return way.X == 0 ? GoOn(own, way) : new Vector2(way.X > 0 ? 0.5f : -0.5f, 0.87f);
        if (far < 5)
            return -way.Unit();
        if (far < 28)
            return way.Unit();
        if (own.Flying && !senses.SeesEnemy)
            return way.X > 0 ? WalkRight : WalkLeft;
        if (senses.Right.HasLava && senses.Left.HasLava)
            return Leap(
                senses,
                own,
                target,
                way,
                far < 300 ? way.Unit()
                    : way.X > 0 ? JumpRight
                    : JumpLeft,
                way.X > 0 ? 1 : -1
            );
        if (senses.Right.HasLava)
            return Leap(senses, own, target, way, AvoidRight(senses, target, way), 1);
        if (senses.Left.HasLava)
            return Leap(senses, own, target, way, AvoidLeft(senses, target, way), -1);
        if (senses.SeesEnemy)
        {
            senses.StrayAngle = Math.Clamp(random.Range(-MathF.Abs(senses.StrayAngle), 0) + random.Range(-60, 60), -90, 90);
            way = way.Turned(senses.StrayAngle);
            return way.Unit();
        }
        if (senses.Right.HasWall && senses.Left.HasWall)
            return random.Chance(0.5f) ? JumpRight : JumpLeft;
        if (senses.SeesLava)
            return senses.LavaDistance < 15 ? -way.Unit()
                : way.X > 0 ? JumpRight
                : JumpLeft;
        if (!senses.SeesGround)
            return GoOn(own, way);
        if (own.IsGrounded && (senses.Right.HasWall || senses.Left.HasWall))
            return way.X > 0 ? HopRight : HopLeft;
        return Wander(senses, own, way, random);
    }

    /// <summary>As before; whoever has only stood and aimed, or come to an edge, goes towards its target.</summary>
    private static Vector2 GoOn(Fighter own, Vector2 way) =>
        own.Runs || own.Direction.Y > 0.7f ? own.Direction
        : way.X > 0 ? WalkRight
        : WalkLeft;

    private static Vector2 AvoidRight(BotSenses senses, Fighter target, Vector2 way)
    {
        if (senses.Left.HasWall)
            return JumpLeft;
        if (senses.SeesEnemy)
            return way.X >= 0 || way.LengthSquared() >= 300 ? WalkLeft : way.Unit();
        if (IsBelow(target, way))
            return new Vector2(0.2f, 0.4f);
        return senses.Left.HasLava ? way.Unit() : WalkLeft;
    }

    private static Vector2 AvoidLeft(BotSenses senses, Fighter target, Vector2 way)
    {
        if (senses.Right.HasWall)
            return JumpRight;
        if (senses.SeesEnemy)
            return way.X > 0 && way.LengthSquared() < 300 ? way.Unit() : WalkRight;
        return IsBelow(target, way) ? new Vector2(-0.2f, 0.4f) : WalkRight;
    }

    private static bool IsBelow(Fighter target, Vector2 way) => MathF.Abs(way.X) < 5 && target.IsGrounded && way.Y < -10;

    /// <summary>Jumps over the lava at an enemy in sight.</summary>
    private static Vector2 Leap(BotSenses senses, Fighter own, Fighter target, Vector2 way, Vector2 otherwise, int side)
    {
        if (!senses.SeesEnemy || !target.IsGrounded)
            return otherwise;
        return own.IsGrounded && way.X * side <= 0 ? otherwise : Cross(own, way, side);
    }

    /// <summary>Over a gap, the flatter the farther; in the air straight at the enemy.</summary>
    public static Vector2 Cross(Fighter own, Vector2 way, int side)
    {
        if (!own.IsGrounded)
            return way.Unit();
        var jump = way.LengthSquared() switch
        {
            < 1300 => JumpRight,
            < 1900 => new Vector2(0.34f, 0.94f),
            < 2400 => new Vector2(0.5f, 0.87f),
            _ => new Vector2(0.64f, 0.77f),
        };
        return new Vector2(jump.X * side, jump.Y);
    }

    /// <summary>Looks for a way around the ground that hides the enemy, away from known lava and walls.</summary>
    private static Vector2 Wander(BotSenses senses, Fighter own, Vector2 way, Random random)
    {
        var speed = own.Head.Velocity.X;
        var stopRight = senses.Right.HadLava || senses.Right.HadWall;
        var stopLeft = senses.Left.HadLava || senses.Left.HadWall;
        if (way.Y < 0)
            return stopRight ? WalkLeft
                : stopLeft ? WalkRight
                : GoOn(own, way);
        var above = way.Y > 0 && MathF.Abs(way.X) != MathF.Abs(way.Y);
        if (!above)
            return speed > 3 ? WalkRight
                : speed < -3 ? WalkLeft
                : GoOn(own, way);
        var seldom = random.Range(0, 9) == 0;
        var jumps = way.LengthSquared() < 1000 && seldom == MathF.Abs(way.X) < MathF.Abs(way.Y);
        if (stopRight)
            return jumps ? JumpLeft : WalkLeft;
        if (stopLeft || speed > 3)
            return jumps ? JumpRight : WalkRight;
        return speed < -3
            ? jumps
                ? JumpLeft
                : WalkLeft
            : GoOn(own, way);
    }
}
