using Brivo.Match;

namespace Brivo.Games;

/// <summary>Waits on its side with the weapon between itself and the ball, and strikes that when it comes.</summary>
public sealed class DodgeballBot() : GameBot((1.3f, 0.35f, 95, 8), (0.3f, 0.2f, 30, 6), (0.06f, 0, 6, 4))
{
    /// <summary>How near the ball must be for a throw of the weapon.</summary>
    private const float Throw = 8;

    /// <summary>Of each level, how near it lets the ball come before it swings.</summary>
    private static readonly float[] Swing = [5, 7, 7];

    /// <summary>Of each level, how far from the middle its place is: it takes skill to keep away from the other.</summary>
    private static readonly float[] Place = [0, 9, 15];

    /// <summary>How far from there it waits.</summary>
    private const float Content = 3;

    /// <summary>The push that turns the weapon to a side without a step, and the one up and down.</summary>
    private const float Guard = 0.19f,
        Lift = 0.65f;

    /// <summary>Seconds by which it looks ahead.</summary>
    private const float Ahead = 0.25f;

    protected override void Think()
    {
        if (Referee.Instance is not DodgeballReferee { Ball: { } ball })
            return;
        var own = Fighter.Chest.Position;
        var way = ball.Body.Position + Ahead * ball.Body.Velocity - own;
        var home = (Fighter.Team == 0 ? -Place[Level] : Place[Level]) - own.X;
        if (way.Length() < Throw && way.Length() > Swing[Level] && Ready)
            Fire(way);
        else if (way.Length() < Swing[Level] || Level == 0)
            Go(way);
        else if (MathF.Abs(home) > Content)
            Go(new(home, 0));
        else
            Fighter.Nudge(new(way.X < 0 ? -Guard : Guard, Lift * way.Unit().Y));
    }
}
