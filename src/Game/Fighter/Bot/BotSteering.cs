namespace Brivo.Fighter;

/// <summary>Where a bot pushes its stick, by what it senses: the first rule that fits decides.</summary>
internal static class BotSteering
{
    private static readonly Vector2 JumpRight = new(0.17f, 0.98f);
    private static readonly Vector2 JumpLeft = new(-0.17f, 0.98f);
    private static readonly Vector2 HopRight = JumpRight / 1.3f;
    private static readonly Vector2 HopLeft = JumpLeft / 1.3f;
    private static readonly Vector2 WalkRight = new(1, 0);
    private static readonly Vector2 WalkLeft = new(-1, 0);

    /// <param name="way">From the bot to its target; straying turns it.</param>
    public static Vector2 Choose(BotSenses senses, PlayerDirection own, PlayerDirection target, ref Vector2 way, Random random)
    {
        var far = way.LengthSquared();
        if (senses.Blind > 15)
            return way.X == 0 ? GoOn(own, way) : new Vector2(way.X > 0 ? 0.5f : -0.5f, 0.87f);
        if (far < 5)
            return -way.Unit();
        if (far < 28)
            return way.Unit();
        if (own.Flying && !senses.SeesEnemy)
            return way.X > 0 ? WalkRight : WalkLeft;
        if (senses.Right.Lava && senses.Left.Lava)
            return Leap(senses, own, target, way, far < 300 ? way.Unit() : way.X > 0 ? JumpRight : JumpLeft, way.X > 0 ? 1 : -1);
        if (senses.Right.Lava)
            return Leap(senses, own, target, way, AvoidRight(senses, target, way), 1);
        if (senses.Left.Lava)
            return Leap(senses, own, target, way, AvoidLeft(senses, target, way), -1);
        if (senses.SeesEnemy)
        {
            senses.Stray = Math.Clamp(random.Range(-MathF.Abs(senses.Stray), 0) + random.Range(-60, 60), -90, 90);
            way = way.Turned(senses.Stray);
            return way.Unit();
        }
        if (senses.Right.Wall && senses.Left.Wall)
            return random.Chance(0.5f) ? JumpRight : JumpLeft;
        if (senses.SeesLava)
            return senses.LavaDistance < 15 ? -way.Unit() : way.X > 0 ? JumpRight : JumpLeft;
        if (!senses.SeesGround)
            return GoOn(own, way);
        if (own.DirectionHaut == 1 && (senses.Right.Wall || senses.Left.Wall))
            return way.X > 0 ? HopRight : HopLeft;
        return Wander(senses, own, way, random);
    }

    /// <summary>As before; whoever has only stood and aimed goes towards its target.</summary>
    private static Vector2 GoOn(PlayerDirection own, Vector2 way) =>
        MathF.Abs(own.direction.X) > 0.2f || own.direction.Y > 0.7f ? own.direction : way.X > 0 ? WalkRight : WalkLeft;

    private static Vector2 AvoidRight(BotSenses senses, PlayerDirection target, Vector2 way)
    {
        if (senses.Left.Wall)
            return JumpLeft;
        if (senses.SeesEnemy)
            return way.X >= 0 || way.LengthSquared() >= 300 ? WalkLeft : way.Unit();
        if (IsBelow(target, way))
            return new Vector2(0.2f, 0.4f);
        return senses.Left.Lava ? way.Unit() : WalkLeft;
    }

    private static Vector2 AvoidLeft(BotSenses senses, PlayerDirection target, Vector2 way)
    {
        if (senses.Right.Wall)
            return JumpRight;
        if (senses.SeesEnemy)
            return way.X > 0 && way.LengthSquared() < 300 ? way.Unit() : WalkRight;
        return IsBelow(target, way) ? new Vector2(-0.2f, 0.4f) : WalkRight;
    }

    private static bool IsBelow(PlayerDirection target, Vector2 way) =>
        MathF.Abs(way.X) < 5 && target.DirectionHaut == 1 && way.Y < -10;

    /// <summary>Jumps over the lava at an enemy in sight.</summary>
    private static Vector2 Leap(BotSenses senses, PlayerDirection own, PlayerDirection target, Vector2 way, Vector2 otherwise, int side)
    {
        if (!senses.SeesEnemy || target.DirectionHaut != 1)
            return otherwise;
        return own.DirectionHaut == 1 && way.X * side <= 0 ? otherwise : Cross(own, way, side);
    }

    /// <summary>Over a gap, the flatter the farther; in the air straight at the enemy.</summary>
    public static Vector2 Cross(PlayerDirection own, Vector2 way, int side)
    {
        if (own.DirectionHaut == 0)
            return way.Unit();
        var jump = way.LengthSquared() switch
        {
            < 600 => HopRight,
            < 1300 => JumpRight,
            < 1900 => new Vector2(0.34f, 0.94f),
            < 2400 => new Vector2(0.5f, 0.87f),
            _ => new Vector2(0.64f, 0.77f),
        };
        return new Vector2(jump.X * side, jump.Y);
    }

    /// <summary>Looks for a way around the ground that hides the enemy, away from known lava and walls.</summary>
    private static Vector2 Wander(BotSenses senses, PlayerDirection own, Vector2 way, Random random)
    {
        var speed = own.Head.Velocity.X;
        var stopRight = senses.Right.HadLava || senses.Right.HadWall;
        var stopLeft = senses.Left.HadLava || senses.Left.HadWall;
        if (way.Y < 0)
            return stopRight ? WalkLeft : stopLeft ? WalkRight : GoOn(own, way);
        var above = way.Y > 0 && MathF.Abs(way.X) != MathF.Abs(way.Y);
        if (!above)
            return speed > 3 ? WalkRight : speed < -3 ? WalkLeft : GoOn(own, way);
        var seldom = random.Range(0, 9) == 0;
        var jumps = way.LengthSquared() < 1000 && seldom == MathF.Abs(way.X) < MathF.Abs(way.Y);
        if (stopRight)
            return jumps ? JumpLeft : WalkLeft;
        if (stopLeft || speed > 3)
            return jumps ? JumpRight : WalkRight;
        return speed < -3 ? jumps ? JumpLeft : WalkLeft : GoOn(own, way);
    }
}
