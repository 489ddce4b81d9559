using Brivo.Fighter;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>Goes for the ball with its weapon first, swings when that is near, and keeps out of its way in between.</summary>
public sealed class aiDodgeBall : Driver
{
    /// <summary>Of each level: degrees by which it errs, seconds between two thoughts, and how far it keeps from a ball that isn't its own.</summary>
    private static readonly (float Error, float Thought, float Distance)[] Levels = [(60, 0.5f, 0), (35, 0.2f, 3), (12, 0.08f, 5)];

    /// <summary>Steps beside the ball after which it fires, and seconds until it does again.</summary>
    private const int Lingering = 40;

    private const float Ready = 4, Near = 14;

    private double next, ready;
    private int timeNearBall;

    /// <summary>0 to 2.</summary>
    public required int Level { get; init; }

    protected override void OnStep()
    {
        if (StickmanManag.Instance is not DodgeBallManager { Ball: { } ball })
            return;
        var way = ball.Body.Position + ball.Body.Velocity / 5 - Fighter.Chest.Position;
        timeNearBall = Math.Clamp(timeNearBall + (way.Length() < Near ? 1 : -5), 0, 999);
        if (timeNearBall > Lingering && World.Time.Now > ready)
        {
            (ready, timeNearBall) = (World.Time.Now + Ready, 0);
            Fighter.Push(Vector2.Zero);
            return;
        }
        if (World.Time.Now < next)
            return;
        var (error, thought, distance) = Levels[Math.Clamp(Level, 0, 2)];
        next = World.Time.Now + thought;
        var flees = way.Length() < distance && Vector2.Dot(ball.Body.Velocity, way) < 0;
        Fighter.Push((flees ? new Vector2(-Math.Sign(way.X), 0.5f) : way).Unit().Turned(World.Random.Range(-error, error)));
    }
}
