namespace Brivo.Fighters;

/// <summary>Carries the body while the foot stands on the ground: still at rest, with a bound in a run.</summary>
public sealed class Footing : Component
{
    public const float RunSpeed = 7.5f;

    /// <summary>Of the running speed, which one step on the ground gives.</summary>
    private const float StepShare = 0.6f;

    /// <summary>Of each foot under a fighter who stands still.</summary>
    private const float HalfWeight = 65,
        Stiffness = 1900,
        Damping = 200,
        Brake = 70,
        MostBrake = 400;

    /// <summary>How high the chest stands over the foot of a fighter who rests.</summary>
    private const float RestHeight = 2.64f;

    private const float BoundSpeed = 4.5f;

    /// <summary>No higher over the ground, whoever runs there is still somebody to stand on.</summary>
    private const float Hop = 1;

    /// <summary>What is steeper is a wall: nobody stands or hangs on it.</summary>
    private const float Steepest = 0.35f;

    private const float Deepest = 500,
        SpringSpeed = 25;

    private int liftSteps;

    private float boundSpeed;

    /// <summary>On whose body it stands; none where it has ground.</summary>
    private Fighter? carrier;

    public required Body Foot { get; init; }

    public required Fighter Fighter { get; init; }

    public bool IsLifting { get; internal set; }

    /// <summary>By spring ground.</summary>
    internal bool IsThrown => boundSpeed >= SpringSpeed;

    /// <summary>The body that is lifted.</summary>
    private Body Chest => Fighter.Chest;

    /// <summary>There is something to stand on below a place, however deep. People, bots and their tools stop where there isn't.</summary>
    public static bool IsBelow(Physics physics, Vector2 place) =>
        physics.Ray(place, -Vector2.UnitY, Deepest, Layer.Mask(Layer.Ground, Layer.Lava)) is { Collider.Object: var thing }
        && thing is { Layer: Layer.Ground, Tag: Tags.Ground or Tags.SpringGround };

    protected override void OnStep()
    {
        if (carrier.IsAlive() && !IsDown(carrier))
            LoseCarrier();
        if (IsLifting)
        {
            if (Fighter.Pace != 0 || IsThrown)
                Bound();
            else if (!Fighter.Reeling)
                Stand();
        }
        if (++liftSteps > 100)
            IsLifting = false;
    }

    /// <summary>The foot, or what it wears, begins to touch something.</summary>
    public void Touch(in Contact contact)
    {
        if (Fighter.Leaping || contact.Normal.Y < Steepest)
            return;
        switch (contact.Other.Object.Tag)
        {
            case Tags.Ground:
                carrier = null;
                Lift(BoundSpeed, 0);
                Fighter.LastGround.TreadOn(contact.Other);
                break;
            case Tags.SpringGround:
                carrier = null;
                Lift(SpringSpeed, 85);
                Fighter.LastGround.TreadOn(contact.Other);
                break;
            // Somebody else is ground enough.
            default:
                if (
                    Layer.IsBody(contact.OtherObject.Layer)
                    && contact.Normal.Y > 0.6f
                    && contact.OtherObject.GetAbove<Fighter>() is { } other
                    && IsDown(other)
                )
                {
                    if (!IsLifting)
                        carrier = other;
                    Lift(BoundSpeed, 0);
                }
                break;
        }
    }

    public void Stay(in Contact contact)
    {
        // Whoever stands still touches the ground anew now and then.
        if (Fighter.GroundStepsLeft < Fighter.GroundSteps - 10)
            Touch(contact);
    }

    public void Leave(in Contact contact)
    {
        var stood = IsLifting;
        IsLifting = false;
        if (stood && contact.Other.Object.Tag is Tags.Ground or Tags.SpringGround && !Fighter.Leaping)
            Fighter.TouchGround();
    }

    protected override void OnContactBegin(in Contact contact) => Touch(contact);

    protected override void OnContactStay(in Contact contact) => Stay(contact);

    protected override void OnContactEnd(in Contact contact) => Leave(contact);

    private void Lift(float speed, int steps)
    {
        IsLifting = true;
        boundSpeed = speed;
        liftSteps = steps;
        Fighter.TouchGround();
    }

    /// <summary>Whoever stood on somebody in the air, or jumped off him, would get higher and higher.</summary>
    private void LoseCarrier()
    {
        carrier = null;
        IsLifting = false;
        Fighter.JumpAndShield.LoseGround();
    }

    /// <summary>He stands, lies, or runs.</summary>
    private bool IsDown(Fighter other) =>
        World.Physics.Ray(
            other.Belly.Position,
            -Vector2.UnitY,
            (FighterTemplate.HipHeight + Hop) * other.Object.Scale.Y,
            Layer.Mask(Layer.Ground, Layer.Loose, Layer.Lava)
        ) != null;

    private void Stand()
    {
        var breath = 0.012f * MathF.Sin(Brawl.Here.Age * 2.6f);
        var height = RestHeight * (1 + breath - 0.22f * Fighter.Crouch) * Chest.Object.Scale.Y;
        var lack = Math.Min(height - (Chest.Position.Y - Foot.Position.Y), 0.3f);
        var slip = Fighter.LastGround.SurfaceVelocity - Chest.Velocity;
        var lift = HalfWeight + Stiffness * lack + Damping * slip.Y;
        Chest.Push(new Vector2(Math.Clamp(Brake * slip.X, -MostBrake, MostBrake), Math.Max(0, lift)));
    }

    private void Bound()
    {
        var along = IsThrown ? Vector2.Zero : Fighter.LastGround.Velocity;
        var speed = MathHelper.Lerp(Chest.Velocity.X, along.X + RunSpeed * Fighter.Pace, StepShare);
        Chest.Velocity = new Vector2(speed, Chest.Velocity.Y);
        Chest.MoveTo(Chest.Position + new Vector2(speed, along.Y + boundSpeed) * World.Time.Step);
    }
}
