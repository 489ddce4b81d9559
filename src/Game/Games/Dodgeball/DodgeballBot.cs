using Brivo.Fighters;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>Chases the ball and strikes at it. After a while near it, it throws its weapon, and so it does at somebody close who is far from the ball.</summary>
public sealed class DodgeballBot() : GameBot((1.3f, 0.35f, 95, 8), (0.25f, 0.15f, 25, 5), (0.06f, 0, 6, 4))
{
    /// <summary>Seconds by which it looks ahead.</summary>
    private const float Ahead = 0.2f;

    /// <summary>How near the ball is near, and steps there until it throws. It forgets them so many times faster elsewhere.</summary>
    private const float Near = 8;

    private const int Patience = 40,
        Forgets = 5;

    /// <summary>With the ball farther than this, it throws at whoever is nearer than that. The best don't give their weapon away.</summary>
    private const float Far = 17,
        Close = 7.7f;

    /// <summary>Of each level, how near it runs to the ball. There it holds the weapon against it, and strikes when it comes nearer still.</summary>
    private static readonly float[] Reach = [0, 8, 11];

    private const float Swing = 7;

    /// <summary>The push that turns the weapon to a side without a step, and the one up and down.</summary>
    private const float Turn = 0.19f,
        Lift = 0.65f;

    /// <summary>By how much nearer to the ball the other must be to have it. The best keep away from him then, so far from the middle.</summary>
    private const float Headstart = 1,
        Place = 15,
        Content = 3;

    private double since;
    private float lingered;

    protected override void Think()
    {
        if (Referee.Instance is not DodgeballReferee { Ball: { } ball })
            return;
        var own = Fighter.Chest.Position;
        var distance = Vector2.Distance(ball.Body.Position, own);
        var steps = (float)(World.Time.Now - since) / World.Time.Step;
        (since, lingered) = (World.Time.Now, Math.Clamp(lingered + (distance < Near ? steps : -Forgets * steps), 0, 999));
        var way = ball.Body.Position + Ahead * ball.Body.Velocity - own;
        var hasLingered = lingered > Patience && distance > Swing;
        var seesChance = Level < 2 && distance > Far && IsClose(own);
        if (Ready && (hasLingered || seesChance))
            Fire(way);
        else if (distance < Swing)
            Go(way);
        else if (Level == 2 && IsAnothers(ball.Body.Position, distance))
            KeepAway(own, way);
        else if (distance > Reach[Level])
            Go(way);
        else
            Guard(way);
    }

    /// <summary>Goes to its own side, and waits there for what comes.</summary>
    private void KeepAway(Vector2 own, Vector2 way)
    {
        var home = (Fighter.Team == 0 ? -Place : Place) - own.X;
        if (MathF.Abs(home) > Content)
            Go(new(home, 0));
        else
            Guard(way);
    }

    /// <summary>Holds the weapon against the ball, without a step.</summary>
    private void Guard(Vector2 way) => Fighter.Nudge(new(way.X < 0 ? -Turn : Turn, Lift * way.Unit().Y));

    /// <summary>Somebody else will be there first.</summary>
    private bool IsAnothers(Vector2 ball, float distance) =>
        Brawl.Here.Living.Exists(other =>
            other.Team != Fighter.Team && Vector2.Distance(other.Chest.Position, ball) + Headstart < distance
        );

    private bool IsClose(Vector2 own) =>
        Brawl.Here.Living.Exists(other => other.Team != Fighter.Team && Vector2.Distance(other.Chest.Position, own) < Close);
}
