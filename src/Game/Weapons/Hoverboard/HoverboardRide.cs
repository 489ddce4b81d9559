using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Takes the board from the hands under the feet, flies its owner where the stick points, and kicks it off again.</summary>
public sealed class HoverboardRide : Ability
{
    private const int JumpSteps = 9,
        FlightSteps = 16;

    /// <summary>From the moment when he leaves it until it is home.</summary>
    private const int LongestAbsence = 60;

    private const float MountingSpeed = 8,
        DismountingSpeed = 3;

    /// <summary>Left at this speed, it flies on without him.</summary>
    private const float FastRide = 9;

    private const float FlightSpeed = 28;

    /// <summary>It lies level, with its nose to the right.</summary>
    private const float LevelTurn = -90;

    private const float TiltDegrees = 32;

    /// <summary>Of what is missing to its speed, in a step.</summary>
    private const float ThrustShare = 0.06f;

    /// <summary>From here on its jet only smokes: soon he has to get off.</summary>
    private const float SpentEnergy = 0.1f;

    private const int StepsPerPulse = 20,
        CarryingSteps = 14;

    /// <summary>Where he stands on it.</summary>
    private static readonly Vector2 Deck = new(-0.24f, Hoverboard.MiddleAt);

    private HeldHoverboard board = null!;
    private bool dropsBombs;
    private int steps;

    /// <summary>Rides along on the nose.</summary>
    private Body? caught;
    private int heldSteps;

    /// <summary>Its owner stands on it, or jumps there just now.</summary>
    public bool IsRiding { get; private set; }

    /// <summary>
    /// Where the stick points. Let go, as when he jumps onto it, it flies on where that pointed last, until the fight is over;
    /// but it only dives while he says so, or it would bore into the ground.
    /// </summary>
    private Vector2 Way =>
        Owner.Direction != Vector2.Zero || Brawl.Here.Decided ? Owner.Direction : new(Owner.Aim.X, Math.Max(0, Owner.Aim.Y));

    /// <summary>The board meets somebody, or something loose.</summary>
    public void Grab(Body part)
    {
        if (steps > JumpSteps && heldSteps <= 0)
            (caught, heldSteps) = (part, CarryingSteps);
    }

    /// <summary>Its owner jumps off. A fast board flies on without him before it comes home.</summary>
    public void Leave()
    {
        var speed = Weapon.Body!.Velocity;
        (IsRiding, steps) = (false, speed.Length() < FastRide ? FlightSteps : 0);
        board.StartCooldown();
        Changes.End();
        board.Flow.Stream(false);
        Changes.Set(Trait.On, Weapon.SecondGripJoint!, false);
        Changes.Set(Trait.Gravity, Weapon.Body, 0);
        Play(Hoverboard.Leave);
        Owner.Health.Throw(new Vector2(speed.X * 0.4f, DismountingSpeed));
        (Weapon.Body.Velocity, Weapon.Body.AngularVelocity) = (speed.Unit() * FlightSpeed, speed.X > 0 ? -1100 : 1100);
    }

    protected override void Make() => board = (HeldHoverboard)Weapon;

    protected override void Begin()
    {
        (IsRiding, dropsBombs, steps, heldSteps) = (true, board.IsFull, 0, 0);
        Play(Hoverboard.Mount, 0.7f);
        Release(Owner.Chest.Velocity);
        Changes.Set(Trait.On, Weapon.SecondGripJoint!, false);
        Changes.Set(Trait.Gravity, Weapon.Body!, 0);
        // He may press it against somebody for as long as he likes.
        Changes.Scale(Trait.Damage, Weapon.HurtingPieces[0], 0.47f);
        Changes.Set(Trait.On, board.CarriedSprite, false);
        Changes.Set(Trait.On, board.RiddenSprite, true);
        Face();
    }

    protected override void Step()
    {
        // It lasts until it is home again.
        StepsLeft = TotalSteps;
        steps++;
        if (IsRiding && steps <= JumpSteps)
            Mount();
        else if (IsRiding)
            Surf();
        else if (steps > LongestAbsence)
            Finish();
        else if (steps > FlightSteps)
            ComeHome(38, strikes: true);
        // Back in the hand.
        if (!Enabled)
            Play(Hoverboard.Settle, 0.4f);
    }

    protected override void End()
    {
        IsRiding = false;
        board.Flow.Stream(false);
    }

    /// <summary>He jumps up, and the board turns under his feet.</summary>
    private void Mount()
    {
        var left = JumpSteps + 1 - steps;
        Fly(new Vector2(Owner.Chest.Velocity.X, MountingSpeed));
        SlipUnder(-Deck.Turned(LevelTurn), LevelTurn, left);
        if (left > 1)
            return;
        Play(Hoverboard.Settle, 0.6f);
        PutInAction(Weapon.Object);
        Changes.Set(Trait.Mass, Weapon.Body!, 1.5f);
        Changes.Scale(Trait.Damage, Weapon.HurtingPieces[0], 1.4f);
        Changes.Set(Trait.KnockBack, Weapon.HurtingPieces[0], (11, 30, 45, 25));
        board.Flow.Stream(true);
    }

    private void Surf()
    {
        // Whoever has won gets off.
        if (Brawl.Here.Decided && !board.AlwaysRidden)
        {
            Leave();
            return;
        }
        if (board.Energy <= 0)
        {
            Play(Hoverboard.Empty, 0.6f);
            Leave();
            return;
        }
        var jet = board.Energy > SpentEnergy ? Hoverboard.Flame : Hoverboard.Smoke;
        (board.Flow.Need<Particles>().Colours, board.Flow.Need<Trail>().Colours) = (jet, jet);
        var (body, way) = (Weapon.Body!, Way);
        Face();
        body.TurnTo(LevelTurn + TiltDegrees * way.Y * board.Side, 7);
        body.Velocity = Vector2.Lerp(body.Velocity, way * board.Speed, ThrustShare);
        // He weighs ten times as much as the board.
        Owner.Health.Sweep(way * board.Speed, ThrustShare);
        Ride(body, Deck, LevelTurn);
        HeldWeapon.PointArm(Owner.Hands[1], new Vector2(-board.Side, 0.5f));
        if (steps % StepsPerPulse == 0)
            Pulse();
        if (--heldSteps > 0 && caught.IsAlive() && Vector2.Distance(caught.Position, body.Position) < 4)
            caught.Sweep(body.Velocity, 0.25f);
    }

    private void Pulse()
    {
        Play(Hoverboard.Pulse, 0.25f);
        if (!dropsBombs)
            return;
        board.Energy -= 0.05f;
        board.Bomb.StartRun(10);
    }

    /// <summary>The nose goes where he does.</summary>
    private void Face()
    {
        if (MathF.Abs(Way.X) > 0.1f)
            board.Side = MathF.Sign(Way.X);
    }
}
