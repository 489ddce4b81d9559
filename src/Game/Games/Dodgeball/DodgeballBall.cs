using Brivo.Arena;
using Brivo.Fighters;
using Brivo.Match;

namespace Brivo.Games;

/// <summary>Flies from whoever touches it. Struck by a weapon it belongs to that team for a second, and spares it; anybody else whom it touches is hit.</summary>
public sealed class DodgeballBall() : GameBall("dodge-ball")
{
    private const int StepsOwned = 50,
        StepsHarmless = 50;

    private const float ShotSpeed = 15,
        LeastSpeed = 9,
        SpurFactor = 1.01f;

    /// <summary>Slower to the side it would dance up and down between two who wait.</summary>
    private const float LeastSpeedAside = 5,
        PushAside = 0.1f;

    /// <summary>In the end nobody keeps up.</summary>
    private const float Acceleration = 0.2f;

    /// <summary>A hit throws everybody around away from the ball.</summary>
    private const float ShockReach = 9,
        ShockSpeed = 13;

    private static readonly Clip HitSound = new(
        "dodgeball hits",
        s => s.Saw(0.5f, 320, 60).Drive(5).Low(2600).And.Noise(0.3f).Band(900, 200).Volume(0.9f)
    );

    private static readonly Clip Whoosh = new("dodgeball misses", s => s.Noise(0.3f).Band(700, 2600, 3).Rise(0.1f).Volume(0.8f));

    private const float NearMiss = 3.2f;

    private readonly Particles hitRing = new("dodge-ring")
    {
        Speed = (0, 0),
        Life = (0.4f, 0.4f),
        Size = (9, 9),
        Order = 3,
        Colours = new((0, Color.White), (1, Color.Transparent)),
    };

    private double began;
    private bool served;
    private bool grazes;
    private int owningTeam = -1,
        ownedSteps,
        harmlessSteps;

    protected override float MaxSpeed => 31;

    private float Rush => Acceleration * (float)(World.Time.Now - began);

    public static SceneObject Build(Vector2 spot)
    {
        var ball = new DodgeballBall();
        var built = ball.Build(spot, gravity: 0.25f, drag: 0);
        built.Add(ball.hitRing);
        return built;
    }

    protected override void OnStart()
    {
        base.OnStart();
        began = World.Time.Now;
        Later(Serve, 1.2f);
    }

    protected override void OnStep()
    {
        base.OnStep();
        harmlessSteps--;
        if (--ownedSteps == 0)
            GiveTo(-1);
        Graze();
        Body.AngularVelocity = -25 * Body.Velocity.X;
        if (Body.Velocity.Length() is > 1 and var speed && speed < LeastSpeed + Rush)
            Body.Velocity *= SpurFactor;
        if (served && MathF.Abs(Body.Velocity.X) < LeastSpeedAside)
            Body.Velocity += new Vector2(Body.Velocity.X < 0 ? -PushAside : PushAside, 0);
    }

    protected override void Touched(Fighter player, in Contact contact)
    {
        var struck = contact.RelativeVelocity.LengthSquared();
        Body.Velocity = (ShotSpeed + Rush) * Math.Max(1, 1 + (struck - 300) / 1500) * (Body.Position - contact.Point).Unit();
        SoundKick(contact);
        if (!Layer.IsBody(contact.OtherObject.Layer))
            GiveTo(player.Team);
        else if (player.Team != owningTeam && harmlessSteps <= 0 && Referee.Instance is DodgeballReferee { IsOver: false } referee)
        {
            harmlessSteps = StepsHarmless;
            hitRing.Emit(1);
            Object.PlaySound(HitSound, 0.9f);
            foreach (var one in referee.Living)
                if (one.Chest.Position - Body.Position is var way && way.Length() < ShockReach)
                    one.Health.Throw(ShockSpeed * way.Unit() + new Vector2(0, 4));
            referee.Hit(player);
        }
    }

    private void Serve()
    {
        served = true;
        Body.Velocity = new(World.Random.Chance(0.5f) ? 8 : -8, World.Random.Range(-6f, 10f));
    }

    /// <summary>Tells by a rush of air that it has just missed somebody.</summary>
    private void Graze()
    {
        var near = Brawl.Here.Living.Exists(fighter => (fighter.Chest.Position - Body.Position).Length() < NearMiss);
        if (near && !grazes && harmlessSteps <= 0)
            Object.PlaySound(Whoosh, Math.Min(1, Body.Velocity.Length() / MaxSpeed));
        grazes = near;
    }

    private void GiveTo(int team)
    {
        (owningTeam, ownedSteps) = (team, StepsOwned);
        ShowTeam(team < 0 ? null : team);
    }
}
