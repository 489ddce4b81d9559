namespace Brivo.Fighters;

/// <summary>What a bot does without thinking: it stops at an edge, and gets out of danger.</summary>
internal sealed class BotReflexes(Fighter own, BotSenses senses)
{
    /// <summary>An enemy who is closer is fought from the edge.</summary>
    private const float Close = 6;

    private const int AttemptsToGetAway = 5,
        AttemptsWithOpenHand = 4;

    /// <summary>Who has come less far since the last attempt doesn't get on.</summary>
    private const float Headway = 0.3f;

    private const int TriesUntilJump = 3,
        TriesInJump = 8,
        TriesPerSecond = 10;

    /// <summary>Attempts since it was caught.</summary>
    private int caught;

    private int halts,
        jumpTriesLeft;

    /// <summary>Where it was at the last attempt.</summary>
    private float last;

    private Vector2 leap;

    /// <summary>Before a gap it waits for an enemy who jumps over it: they would meet in the air, and fall.</summary>
    private bool awaits;

    /// <summary>Whoever gets no further on his feet, at a wall or at a gap, decides to jump.</summary>
    /// <param name="enemy">The way to him.</param>
    /// <param name="comes">He jumps first.</param>
    public void DecideToJump(Vector2 enemy, bool comes)
    {
        awaits = comes && own.AtEdge && enemy.Length() > Close;
        jumpTriesLeft--;
        var (side, x) = (MathF.Sign(own.Direction.X), own.Chest.Position.X);
        var halted = own.IsGrounded && own.PushesAside && MathF.Abs(x - last) < Headway && enemy.X * side > 0 && enemy.Length() > Close;
        last = x;
        halts = halted ? halts + 1 : 0;
        if (halts > TriesUntilJump && (!own.AtEdge || own.HasOtherSide(side)))
            (leap, jumpTriesLeft, halts) = (
                own.AtEdge ? BotSteering.Cross(own, enemy, side) : BotSteering.Jump(side),
                TriesInJump + (int)(TriesPerSecond * own.JumpAndShield.JumpDelay),
                0
            );
    }

    /// <summary>Where it pushes the stick: a jump that it has decided on comes first.</summary>
    public Vector2 PreferJump(Vector2 push)
    {
        if (jumpTriesLeft > 0 && !own.Flying)
            push = leap;
        return awaits && push.Y > JumpAndShield.Up ? Fighter.OnGuard(push.X) : push;
    }

    /// <summary>Out of danger, and with a jump where its ground ends before the danger does; whoever hangs on a wall jumps off it.</summary>
    /// <param name="again">Whoever falls past the ground jumps once more, if he still can.</param>
    public void Escape(bool again, Random random)
    {
        var (way, speed) = (senses.WayOut, own.Chest.Velocity);
        if (IsCaught(speed))
        {
            own.Push(new Vector2(-way.X, -0.2f));
            return;
        }
        var stands = !own.Flying && speed.LengthSquared() < 9;
        var side = MathF.Sign(way.X);
        if (stands && !senses.OverVoid && own.AtEdge && own.HasOtherSide(side))
        {
            own.Push(BotSteering.Jump(side));
            return;
        }
        var jumps = senses.OverVoid && own.JumpAndShield.CanJump && (stands || again && speed.Y < 1);
        // Not always straight at a wall that may have a ledge on top.
        own.Nudge(jumps ? new Vector2(random.Range(-0.3f, 0.7f) * way.X, 0.8f).Unit() : way);
    }

    /// <summary>Held by a hand on an edge, with its feet in the air, it can't jump: it has to let go and swing back at the wall.</summary>
    private bool IsCaught(Vector2 speed)
    {
        var held = senses.OverVoid && own.Flying && speed.LengthSquared() < 4;
        caught = held && caught < AttemptsToGetAway + AttemptsWithOpenHand ? caught + 1 : 0;
        return caught > AttemptsToGetAway;
    }
}
