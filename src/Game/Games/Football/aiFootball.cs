using Brivo.Fighter;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>Plays football: guards its goal when the ball comes at it, else gets behind the ball and drives it towards the other goal.</summary>
public sealed class aiFootball : Driver
{
    /// <summary>Of each level: degrees by which it errs, seconds between two thoughts, and seconds until it fires again.</summary>
    private static readonly (float Error, float Thought, float Ready)[] Levels = [(40, 0.55f, 7), (18, 0.25f, 5), (5, 0.08f, 4)];

    /// <summary>Seconds by which it looks ahead.</summary>
    private const float Ahead = 0.2f;

    /// <summary>Degrees of its shot that are good enough to fire, and how near the ball must be.</summary>
    private const float Aligned = 35, Near = 12;

    private double next, ready;
    private Vector2 way;

    /// <summary>0 to 2.</summary>
    public required int Level { get; init; }

    protected override void OnStep()
    {
        if (StickmanManag.Instance is not footballManager { Ball: { } ball } || World.Time.Now < next)
            return;
        var (error, thought, pause) = Levels[Math.Clamp(Level, 0, 2)];
        next = World.Time.Now + thought;
        var (own, body) = (Fighter.Chest.Position, ball.Body);
        var (side, at) = (footballManager.GoalOf(Fighter.Team), body.Position + Ahead * body.Velocity);
        at.Y = Math.Clamp(at.Y, 0.9f, 19);
        var (theirs, ours) = (new Vector2(side * Pitch.Line, 3), new Vector2(-side * Pitch.Line, 3));
        var danger = body.Velocity.X * side < -5 && (body.Position - ours).Length() < 24;
        if (danger)
            way = (at + ours) / 2 - own;
        else if ((body.Position.X - own.X) * side > 0)
            way = at - own;
        else
            // Over or under the ball, and back behind it.
            way = MathF.Abs(body.Position.Y - own.Y) < 5 ? new(-side * 0.5f, 0.87f) : new(-side, 0.1f);
        way = way.Unit().Turned(World.Random.Range(-error, error));
        var shot = MathF.Abs(MathHelper.WrapAngle(MathHelper.ToRadians((body.Position - own).Angle() - (theirs - body.Position).Angle())));
        if (World.Time.Now > ready && MathHelper.ToDegrees(shot) < Aligned && (body.Position - own).Length() < Near)
        {
            ready = World.Time.Now + pause;
            Fighter.Push(Vector2.Zero);
            return;
        }
        Fighter.Push(way);
    }
}
