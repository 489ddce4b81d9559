namespace Brivo.Fighter;

/// <summary>What a bot does without thinking: it stops at an edge, and gets out of danger.</summary>
internal sealed class BotReflexes(PlayerDirection own, BotSenses senses)
{
    /// <summary>How close it runs to an edge.</summary>
    private const float Brink = 1.8f;

    /// <summary>Attempts to get away from where it is caught, and those for which it then lets go.</summary>
    private const int Patience = 5, Letting = 4;

    private readonly PlayerAbility jump = own.Object.Need<PlayerAbility>();

    /// <summary>Attempts since it was caught.</summary>
    private int caught;

    /// <summary>Nobody runs over an edge.</summary>
    public void Balk(Physics physics)
    {
        if (own.DirectionHaut == 0 || !own.Runs || MathF.Abs(own.direction.Y) >= 0.7f)
            return;
        var ahead = new Vector2(MathF.Sign(own.direction.X) * Brink, 0);
        if (!BotSenses.HasGround(physics, own.Chest.Position + ahead))
            own.Push(new Vector2(0.1f * ahead.X, 0.5f));
    }

    /// <summary>Out of danger; whoever hangs on a wall jumps off it.</summary>
    /// <param name="again">Whoever falls past the ground jumps once more, if he still can.</param>
    public void Escape(bool again, Random random)
    {
        var (way, speed) = (senses.WayOut, own.Chest.Velocity);
        if (IsCaught(speed))
        {
            own.Push(new Vector2(-way.X, -0.2f));
            return;
        }
        var hangs = !own.Flying && speed.LengthSquared() < 9;
        var jumps = senses.OverVoid && jump.CanJump && (hangs || again && speed.Y < 1);
        // Not always straight at a wall that may have a ledge on top.
        own.Push(jumps ? new Vector2(random.Range(-0.3f, 0.7f) * way.X, 0.8f) : way);
    }

    /// <summary>Held by a hand on an edge, with its feet in the air, it can't jump: it has to let go and swing back at the wall.</summary>
    private bool IsCaught(Vector2 speed)
    {
        var held = senses.OverVoid && own.Flying && speed.LengthSquared() < 4;
        caught = held && caught < Patience + Letting ? caught + 1 : 0;
        return caught > Patience;
    }
}
