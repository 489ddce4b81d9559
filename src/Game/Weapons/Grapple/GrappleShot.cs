using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Shoots the hook along the aim. The arena pulls its owner up on the rope, where he swings; fighters are pulled to him.</summary>
public sealed class GrappleShot : Ability
{
    public const int MostSteps = 250;
    private const int FlightSteps = 60,
        HomewardSteps = 9;

    private const int FighterPullSteps = 30,
        WeaponPullSteps = 10;

    private const float RopePerStep = 0.42f,
        ShortestRope = 3.2f;

    private const float HookAhead = 1.6f;

    /// <summary>From his chest: ground as near is under his feet, however he sits or lies on it.</summary>
    private const float GroundDistance = 3.4f;

    private const float ArrivalDistance = 3.2f,
        PullSpeed = 17;

    private const float SwingForce = 160,
        HighestLeapSpeed = 15;

    private const float ShotSpeed = 36;

    private readonly Rod rope = new()
    {
        Enabled = false,
        Slack = true,
        Anchor = new(0, 0.4f),
    };

    private SceneObject shot = null!;
    private GrappleHook hook = null!;
    private Cord cord = null!;

    /// <summary>Steps since it has gripped something.</summary>
    private int heldSteps;

    /// <summary>It is on its way home.</summary>
    private bool returns;

    /// <summary>The hook as it sits on the weapon.</summary>
    public required SceneObject HookAtRest { get; init; }

    /// <summary>Its owner hangs on the rope.</summary>
    public bool Hangs => rope.Enabled;

    /// <summary>It has only a weapon, or what one has sent out.</summary>
    private bool HasWeapon => hook.Prey == null && hook.Caught!.Tag == Tags.WeaponPart;

    /// <summary>It has something that lies about. What weapons smash, but nobody moves, holds like any ground.</summary>
    private bool HasLooseThing => hook.Caught!.GetAbove<Body>().LiesAbout();

    /// <summary>He lets go, with all his speed.</summary>
    public void Loosen()
    {
        Changes.End();
        SlowDown(HighestLeapSpeed);
        Wind();
    }

    protected override void Make()
    {
        shot = Make(Grapple.Shot(), Weapon.Body!);
        hook = shot.Need<GrappleHook>();
        cord = Make(Cord.Build(0.12f), Weapon.Body!, Weapon.Object).Need<Cord>();
        Owner.Chest.Object.Add(rope);
    }

    protected override void Begin()
    {
        (heldSteps, returns, HookAtRest.Active) = (0, false, false);
        Play(Grapple.Throw);
        // Whoever lets his arm hang still shoots where he aims.
        Shoot(shot, Owner.Chest.Position + Aim * HookAhead, Aim * ShotSpeed);
    }

    protected override void Step()
    {
        if (shot.Active && !cord.Object.Active)
            cord.Tie(Owner, Weapon.Object, Grapple.RopeAt, shot, Grapple.Ring);
        if (shot.Active)
            Point((shot.Position - Owner.Chest.Position).Unit());
        if (returns)
            Home();
        else if (hook.Caught == null)
        {
            // It has met nothing, or what it had is gone.
            if (hook.HasBurnt || heldSteps > 0 || Elapsed >= FlightSteps)
                Wind();
        }
        else if (++heldSteps == 1)
            Grip();
        else if (Hangs)
            Hang();
        else
            Drag();
    }

    protected override void End()
    {
        HookAtRest.Active = true;
        shot.Active = cord.Object.Active = false;
    }

    protected override void OnDestroy()
    {
        if (hook != null)
            rope.Destroy();
    }

    private void Grip()
    {
        // Whoever it hits is heard anyway.
        if (hook.Prey == null && !HasWeapon)
            Play(Grapple.Bite);
        Play(Grapple.Reel, 0.6f);
        if (hook.Prey != null || HasWeapon || HasLooseThing)
            return;
        ((HeldGrapple)Weapon).Refresh();
        (rope.Other, rope.OtherAnchor) = (shot.Need<Body>(), Vector2.Zero);
        rope.Length = Vector2.Distance(Owner.Chest.Position, shot.Position);
        Changes.Set(Trait.On, rope, true);
        TakeOff();
    }

    /// <summary>Up on the rope, and then to and fro; where that takes him to solid ground, he stands on it.</summary>
    private void Hang()
    {
        rope.Length = Math.Max(ShortestRope, rope.Length!.Value - RopePerStep);
        Owner.Belly.Push(new Vector2(SwingForce * Owner.Direction.X, 0));
        // Whoever has won has a place of his own, and lets go.
        if (StepsLeft <= HomewardSteps || Brawl.Here.Decided || Decides && rope.Length == ShortestRope && HasLanded())
            Loosen();
    }

    private bool HasLanded() =>
        World.Physics.Ray(
            Owner.Chest.Position,
            -Vector2.UnitY,
            GroundDistance * Owner.Object.Scale.Y,
            Layer.Mask(Layer.Ground, Layer.Loose)
        ) != null;

    /// <summary>Whoever is on the hook comes along.</summary>
    private void Drag()
    {
        var way = Owner.Chest.Position - shot.Position;
        if (way.Length() < ArrivalDistance || heldSteps >= (hook.Caught!.Tag == Tags.WeaponPart ? WeaponPullSteps : FighterPullSteps))
            Wind();
        else if (hook.Prey is { } prey)
            prey.Throw(way.Unit() * PullSpeed);
        else if (!HasWeapon)
            hook.Caught.GetAbove<Body>()?.Sweep(way.Unit() * PullSpeed);
    }

    /// <summary>The hook lets go and flies home. It can be shot again as soon as it is there, unless it had somebody.</summary>
    private void Wind()
    {
        if (hook.Prey == null)
            ((HeldGrapple)Weapon).Refresh();
        hook.Loosen();
        (returns, StepsLeft) = (true, Math.Min(StepsLeft, HomewardSteps));
    }

    private void Home()
    {
        var body = shot.Need<Body>();
        body.MoveTo(body.Position + (Weapon.Object.ToWorld(Grapple.HookAt) - body.Position) / Math.Max(1, StepsLeft));
        if (StepsLeft == 1)
            Play(Grapple.Home, 0.4f);
    }
}
