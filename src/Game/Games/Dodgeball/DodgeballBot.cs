using Brivo.Fighters;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>Chases the ball, and holds its flail in the way of it. After a while near it, it throws the flail, and so it does at somebody close who is far from the ball.</summary>
public sealed class DodgeballBot() : GameBot((1.5f, 0.4f, 100, 8), (0.25f, 0.15f, 25, 5), (0.06f, 0, 4, 4))
{
    private const float SecondsForeseen = 0.2f;

    private const float NearBall = 8;

    private const int StepsToThrow = 40;

    /// <summary>Elsewhere it forgets those steps so many times faster.</summary>
    private const int ForgettingFactor = 5;

    /// <summary>While the ball is far, it throws at whoever is close.</summary>
    private const float FarBall = 17,
        CloseEnemy = 7.7f;

    /// <summary>Of each level, the seconds by which it knows where the ball will fly.</summary>
    private static readonly float[] Foresight = [0, 0.3f, 0.35f];

    private const float SwingReach = 8,
        SecondsToSwing = 0.15f;

    /// <summary>The best raise a shield while the ball is far, and stay within it.</summary>
    private const float SafeDistance = 11,
        ShelterRadius = 2.5f,
        MostSecondsInShelter = 3.5f;

    private double since;
    private float lingered;

    /// <summary>Who stands behind a shield isn't stuck.</summary>
    protected override float SecondsUntilStuck => IsBest ? 5 : base.SecondsUntilStuck;

    private bool IsBest => Level == 2;

    private bool IsSheltered =>
        Fighter.JumpAndShield.Shield is { Active: true } shield
        && Vector2.Distance(shield.Position, Fighter.Chest.Position) < ShelterRadius;

    protected override void Think()
    {
        if (Referee.Instance is not DodgeballReferee { Ball.Body: { } ball })
            return;
        var own = Fighter.Chest.Position;
        var distance = Vector2.Distance(ball.Position, own);
        var way = ball.Position + SecondsForeseen * ball.Velocity - own;
        Linger(distance);
        if (IsBest && IsSheltered && Rest < MostSecondsInShelter)
            Swing(way.X, way.Unit().Y);
        else if (IsBest && distance > SafeDistance && Fighter.JumpAndShield.CanShield)
            Fighter.Push(-Vector2.UnitY);
        else if (Meeting(ball) is { } place)
            Strike(place);
        else if (Ready && (lingered > StepsToThrow || distance > FarBall && IsClose(own)))
            Fire(way);
        else
            Go(way);
    }

    private void Linger(float distance)
    {
        var steps = (float)(World.Time.Now - since) / World.Time.Step;
        (since, lingered) = (World.Time.Now, Math.Clamp(lingered + (distance < NearBall ? steps : -ForgettingFactor * steps), 0, 999));
    }

    /// <summary>Where the ball will come into its reach, if it soon does.</summary>
    private Vector2? Meeting(Body ball)
    {
        var shoulder = Fighter.Shoulder.Object.ToWorld(Fighter.Shoulder.Anchor);
        for (var time = 0f; time < Foresight[Level]; time += World.Time.Step)
            if (ball.Position + time * ball.Velocity is var place && Vector2.Distance(place, shoulder) < SwingReach)
                return place;
        return null;
    }

    /// <summary>Brings the head of the flail there.</summary>
    private void Strike(Vector2 place)
    {
        var head = ((Component)Fighter.Weapons[0]).Object.Need<Body>();
        Go(place - head.Position - SecondsToSwing * (head.Velocity - Fighter.Belly.Velocity));
    }

    private bool IsClose(Vector2 own) =>
        Brawl.Here.Living.Exists(other => other.Team != Fighter.Team && Vector2.Distance(other.Chest.Position, own) < CloseEnemy);
}
