using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Holds the bow on a stretched arm and draws it with the other hand.</summary>
public sealed class HeldBow : HeldWeapon
{
    /// <summary>An arrow that is shot downwards throws the archer up.</summary>
    private const float HopSpeed = 9;

    /// <summary>As shares of the time between two arrows.</summary>
    private const float DrawStart = 0.4f,
        DrawEnd = 0.9f;

    /// <summary>Then an arrow leaves all the same: something may hold the bow down.</summary>
    private const int MostStepsOfAiming = 12;

    /// <summary>Of his usual pace, while he draws.</summary>
    private const float DrawingPace = 0.4f;

    /// <summary>So far the drawing hand gets in a step: pulled harder, it would lift him off his feet.</summary>
    private const float LongestGrasp = 0.2f;

    private readonly Changes drawing = new(),
        arm = new();
    private int waited;

    public Body DrawingHand { get; private set; } = null!;

    /// <summary>Steps from one arrow of a volley to the next; 0 while there is none.</summary>
    public int VolleyPace { get; set; }

    /// <summary>How far the string is drawn, up to 1; below 0 the other hand is free.</summary>
    public float Drawn { get; private set; } = -1;

    /// <summary>Looses an arrow along the aim.</summary>
    public void Loose()
    {
        base.ShootAgain();
        // Only the part of the shot that goes down: else he would slide away from every enemy who is a little lower.
        var down = Math.Min(Owner.Aim.Y, 0);
        var hop = HopSpeed * down * down * new Vector2(-Owner.Aim.X, 1);
        if (hop == Vector2.Zero)
            return;
        // A volley keeps him up, and no arrow of it makes him faster than the first.
        var missing = hop * Math.Clamp(1 - Vector2.Dot(Owner.Chest.Velocity, hop) / hop.LengthSquared(), 0, 1);
        Owner.Chest.Velocity += missing;
        Owner.Belly.Velocity += missing;
    }

    /// <summary>The first arrow of a push waits until the bow has come up.</summary>
    protected override bool CanShoot
    {
        get
        {
            if (Vector2.Dot(Object.Up, Owner.Aim) < 0.8f && ++waited < MostStepsOfAiming)
            {
                PointArm(HoldingLimb, Owner.Aim);
                return false;
            }
            waited = 0;
            return true;
        }
    }

    /// <summary>Gives the archer his legs and his balance, or takes them: then he stops and stays as he is.</summary>
    public void LetMove(bool on)
    {
        ReadOnlySpan<Body> body = [Owner.Head, Owner.Chest, Owner.Belly, .. Owner.Legs, .. Owner.Feet];
        if (on)
            Owner.Controls.GiveBack(this);
        else
        {
            Owner.Brake(0, body);
            Owner.LeaveGround();
            Owner.Controls.Take(this, Owner.Balance);
            Owner.Controls.Take(this, Owner.Strides);
            Owner.Controls.Take(this, Owner.Footings);
        }
        foreach (var part in body)
            part.Hold(this, on ? Holds.None : Holds.Rotation);
    }

    protected override void Attach()
    {
        base.Attach();
        // The arm that holds the bow is kept straight.
        arm.Set(Trait.Limits, HoldingLimb.Object.Need<Hinge>(), (-1, 1));
        DrawingHand = Owner.Hands[1];
    }

    protected override void Steer()
    {
        base.Steer();
        // In a volley the stick may be let go: the arm finds the aim by itself.
        if (VolleyPace > 0)
            PointArm(HoldingLimb, Owner.Aim);
        var wait = (float)StepsSinceShot / (VolleyPace > 0 ? VolleyPace : ShotInterval);
        // A volley's hand stays at the string: reaching out for it again and again, it would drag him over the next edge.
        var draws = VolleyPace > 0 || Direction != Vector2.Zero && wait is >= DrawStart and <= 1;
        Drawn = draws ? Math.Clamp((wait - DrawStart) / (DrawEnd - DrawStart), 0, 1) : -1;
        // He leaps as far as others.
        if (draws && !Owner.Flying && Owner.Crouch == 0)
            drawing.Set(Trait.PaceShare, Owner, DrawingPace);
        else
            drawing.End();
        if (!draws)
            return;
        var way = Object.ToWorld(BowString.Nock(Drawn)) - DrawingHand.Object.ToWorld(Palm);
        // It flies along with him: left behind, it would brake him in the middle of a leap.
        DrawingHand.MoveTo(DrawingHand.Position + Owner.Belly.Velocity * World.Time.Step + way.AtMost(LongestGrasp));
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        drawing.End();
    }

    /// <summary>He may get another weapon.</summary>
    protected override void OnDestroy()
    {
        base.OnDestroy();
        arm.End();
    }

    protected override void ShootAgain() => Loose();
}
