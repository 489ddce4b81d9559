using Brivo.Fighters;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>Plays football: gets between the ball and its own goal, and drives it from there towards the other.</summary>
public sealed class FootballBot() : GameBot((0.8f, 0.6f, 60, 9), (0.35f, 0.25f, 25, 5), (0.08f, 0, 4, 1))
{
    /// <summary>How near the ball must be for a shot, and degrees off the goal that are good enough for that.</summary>
    private const float Near = 12,
        Aligned = 45;

    /// <summary>A ball that flies home faster than that is a danger, as far as it isn't farther from the goal.</summary>
    private const float Fast = 5,
        Reach = 24;

    /// <summary>Its own speed, by which it knows where it will meet the ball.</summary>
    private const float Pace = 14;

    /// <summary>By how much nearer the other must be to the ball to have it, and how far before that the bot waits then.</summary>
    private const float Headstart = 1,
        Guard = 6;

    protected override void Think()
    {
        if (Referee.Instance is not FootballReferee { Ball: { } ball })
            return;
        var (own, side) = (Fighter.Chest.Position, FootballReferee.GoalOf(Fighter.Team));
        var (theirs, ours) = (new Vector2(side * Pitch.Line, 3), new Vector2(-side * Pitch.Line, 3));
        var (place, way) = (ball.Body.Position, ball.Body.Position - own);
        var at = ball.After(Math.Min(0.7f, way.Length() / Pace));
        var ahead = way.X * side;
        if (ahead is < -2 and > -7 && place.Y < 3 && Ready)
            // Over the ball: whoever runs into it from here drives it home.
            Fire(new(-side, 1));
        else if (ball.Body.Velocity.X * side < -Fast && (place - ours).Length() < Reach)
            Go((at + ours) / 2 - own);
        else if (
            Level == 2
            && ahead > 0
            && Brawl.Here.Living.Exists(other =>
                other.Team != Fighter.Team && (place - other.Chest.Position).Length() + Headstart < way.Length()
            )
        )
            // The other has it: meet what comes of that.
            Go(at + Guard * (ours - at).Unit() - own);
        else if (ahead <= 0)
            Go(MathF.Abs(way.Y) < 5 ? new(-side * 0.5f, 0.87f) : new(-side, 0.1f));
        else if (Ready && way.Length() < Near && MathF.Abs(MathF.IEEERemainder(way.Angle() - (theirs - place).Angle(), 360)) < Aligned)
            Fire(at - own);
        else
            Go(at - own);
    }
}
