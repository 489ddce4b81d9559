using Brivo.Fighters;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>Plays football: gets behind the ball, drives it from there towards the other goal, and throws itself before its own when that is in danger.</summary>
public sealed class FootballBot() : GameBot((0.8f, 0.6f, 60, 9), (0.35f, 0.25f, 25, 5), (0.08f, 0, 5, 4))
{
    private const float SecondsForeseen = 0.2f;

    private const float DegreesOffGoal = 35,
        FarthestShot = 14,
        NearestShot = 3;

    /// <summary>A ball beside it, and not above or below.</summary>
    private const float Beside = 5;

    /// <summary>Over the ball, and back to its own goal.</summary>
    private static readonly Vector2 Leap = new(0.5f, 0.87f);

    /// <summary>He stands behind the ball, as the goal that he has to hit sees it.</summary>
    public static bool IsLinedUp(Fighter player, Vector2 ball) =>
        Off(ball - player.Chest.Position, new Vector2(FootballReferee.GoalOf(player.Team) * Pitch.GoalLine, Pitch.LowHeight) - ball)
        <= DegreesOffGoal;

    protected override void Think()
    {
        if (Referee.Instance is not FootballReferee { Ball: { } ball })
            return;
        var (own, side) = (Fighter.Chest.Position, FootballReferee.GoalOf(Fighter.Team));
        var ours = new Vector2(-side * Pitch.GoalLine, Pitch.LowHeight);
        var place = ball.Body.Position;
        var (way, soon) = (place - own, ball.After(SecondsForeseen) - own);
        if (IsInDanger(ours, ball.Body))
            Do((soon + (place + ours) / 2 - own) / 2, shoots: Off(way, ours - place) > DegreesOffGoal);
        else if (way.X * side > 0)
            Do(soon, shoots: way.Length() is > NearestShot and < FarthestShot && IsLinedUp(Fighter, place));
        else
            // Whoever ran into the ball from here would drive it home.
            Go(MathF.Abs(way.Y) < Beside ? new(-side * Leap.X, Leap.Y) : new(-side, 0));
    }

    /// <summary>The ball flies towards that goal: near it, or so fast, straight and high that it will get there.</summary>
    private static bool IsInDanger(Vector2 goal, Body ball)
    {
        const float Straight = 30,
            Close = 17,
            Fast = 5,
            Sure = 100;
        var way = goal - ball.Position;
        var (off, speed) = (Off(ball.Velocity, way), ball.Velocity.LengthSquared());
        if (off > Straight)
            return false;
        var (aim, nearness) = ((Straight - off) / 3, 10 * (1 - way.Length() / (2 * Pitch.GoalLine)));
        return MathF.Abs(ball.Velocity.X) > Fast && way.Length() < Close
            || ball.Position.Y / 2 * aim * Math.Min(speed, 1000) / 100 * nearness > Sure;
    }

    /// <summary>Degrees between two ways.</summary>
    private static float Off(Vector2 one, Vector2 other) => MathF.Abs(MathF.IEEERemainder(one.Angle() - other.Angle(), 360));

    private void Do(Vector2 way, bool shoots)
    {
        if (shoots && Ready)
            Fire(way);
        else
            Go(way);
    }
}
