using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Its owner jumps onto the shovel and hops about on it. Where it lands earth flies to both sides; whoever is below is driven into the ground.</summary>
public sealed class ShovelRide : Ability
{
    private const float StompDamage = 0.036f;

    private const int MountingSteps = 8,
        StepsPerLook = 15;

    private const float GroundHopSpeed = 16,
        HeadHopSpeed = 14,
        RunSpeed = 11,
        HighestFallSpeed = 26,
        Gravity = 42;

    /// <summary>The blade points down.</summary>
    private const float UprightTurn = 180;

    private const float LeanDegrees = 18;

    private const int StepsBetweenLandings = 15;

    private SceneObject[] landings = [],
        clods = [];
    private Vector2 way;
    private int pauseStepsLeft;

    protected override void Make()
    {
        landings = Weapon.Make(Shovel.Landing, 2);
        clods = Weapon.Make(Shovel.Clod, 4);
    }

    protected override void Begin()
    {
        Play(Shovel.Mount);
        (way, pauseStepsLeft) = (new Vector2(Aim.X * RunSpeed + Owner.GroundSpeed, GroundHopSpeed), StepsBetweenLandings);
        FreeWrist();
        Changes.Set(Trait.Gravity, Weapon.Body!, 0);
    }

    protected override void Step()
    {
        pauseStepsLeft--;
        if (Elapsed <= MountingSteps)
            Climb();
        else
            HopOn();
    }

    /// <summary>Comes down on somebody.</summary>
    protected override void OnContactBegin(in Contact contact)
    {
        if (
            !Enabled
            || Elapsed <= MountingSteps
            || pauseStepsLeft > 0
            || contact.Normal.Y < 0.26f
            || way.Y > 0
            || Health.Of(contact.OtherObject) is not { } fighter
        )
            return;
        Object.Strike(contact.OtherObject, StompDamage);
        fighter.Throw(new Vector2(way.X * 0.4f, -HighestFallSpeed));
        Land(contact.Point, HeadHopSpeed);
    }

    /// <summary>He jumps up, and the blade turns under his feet.</summary>
    private void Climb()
    {
        var left = MountingSteps + 1 - Elapsed;
        Fly(way * 0.8f);
        SlipUnder(new(0, Shovel.TreadAt), UprightTurn, left);
        if (left > 1)
            return;
        PutInAction(Weapon.Object);
        Changes.Set(Trait.Mass, Weapon.Body!, 1.5f);
        // From here on only a landing hurts.
        Changes.Set(Trait.Damage, Weapon.HurtingPieces[0], 0);
    }

    private void HopOn()
    {
        var body = Weapon.Body!;
        var stick = Owner.Health.IsStunned ? Vector2.Zero : Owner.Direction;
        // Held down, the stick brings him down faster. A vehicle takes him along.
        way = new(
            MathHelper.Lerp(way.X, stick.X * RunSpeed + Owner.GroundSpeed, 0.08f),
            Math.Max(way.Y - Gravity * (1 - Math.Min(stick.Y, 0)) * World.Time.Step, -HighestFallSpeed)
        );
        if (Decides)
            FeelGround();
        body.TurnTo(UprightTurn - LeanDegrees * stick.X, 5);
        body.Velocity = way;
        Ride(body, new(0, Shovel.TreadAt), UprightTurn);
    }

    private void FeelGround()
    {
        var body = Weapon.Body!;
        var solid = Layer.Mask(Layer.Ground, Layer.Loose);
        if (
            pauseStepsLeft <= 0
            && way.Y < 0
            && World.Physics.Ray(body.Position, body.Object.Up, Shovel.PointAt + 0.1f - way.Y * World.Time.Step, solid) is { } below
        )
        {
            Owner.LastGround.TreadOn(below.Collider);
            Land(below.Point, GroundHopSpeed);
            for (var side = -1; side <= 1; side += 2)
                if (clods.Free() is { } clod)
                    Send(clod, below.Point + new Vector2(side * 0.5f, 0.5f), new Vector2(side * 13, 9));
        }
        // Nobody hops on the handle.
        if (Elapsed % StepsPerLook == 0 && World.Physics.Ray(body.Position, -Vector2.UnitY, 1, solid) != null)
            Finish();
    }

    private void Land(Vector2 at, float hop)
    {
        (way.Y, pauseStepsLeft) = (hop, StepsBetweenLandings);
        Play(Shovel.Hop, 0.7f);
        if (Decides && landings.Free() is { } landing)
            Send(landing, at);
    }
}
