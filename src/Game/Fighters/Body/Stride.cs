namespace Brivo.Fighters;

/// <summary>Swings a leg, against the other leg, in the rhythm of a run; at rest it stands, ducks and stretches.</summary>
public sealed class Stride(bool swingsForth) : Component
{
    private bool swingsForth = swingsForth;
    private Stride other = null!;
    private float swing;
    private int stepsInSwing;
    private float angle;

    public required Body Leg { get; init; }

    /// <summary>Joins the leg to the torso.</summary>
    public required Hinge Hip { get; init; }

    /// <summary>Joins the foot to the leg.</summary>
    public required Hinge Knee { get; init; }

    public required Fighter Fighter { get; init; }

    /// <summary>Degrees a second.</summary>
    public float Speed { get; internal set; } = 330;

    /// <summary>Makes a pair of two legs.</summary>
    public void SwingAgainst(Stride leg) => (other, leg.other) = (leg, this);

    protected override void OnStep()
    {
        angle = Hip.Angle;
        var push = Fighter.Pace;
        if (push != 0)
            Run(push);
        else
            Rest();
        Step(push != 0);
    }

    private void Run(float push)
    {
        Turn(Speed * swing * (0.5f + MathF.Abs(push) / 2) * World.Time.Step);
        if (push > 0)
            Knee.Limit(0, 90);
        else
            Knee.Limit(-90, 0);
    }

    private void Step(bool strides)
    {
        swing = swingsForth ? 1 : -1;
        // Two legs that swing the same way part after three steps.
        if (++stepsInSwing >= 3 && other.swingsForth == swingsForth)
            other.swingsForth = !swingsForth;
        // In a long leap the legs stay apart.
        if (!strides || Fighter.Flying || angle * swing >= -45 || other.angle * swing <= 45)
            return;
        swingsForth = !swingsForth;
        stepsInSwing = 0;
    }

    /// <summary>Legs a little apart; bent before a jump, straight on the way up, ready for the ground on the way down.</summary>
    private void Rest()
    {
        var (spread, bend) = (16 + 30 * Fighter.Crouch, 12 + 70 * Fighter.Crouch);
        if (Fighter.Flying)
            (spread, bend) = Leg.Velocity.Y > 0 ? (5, 8) : (26, 50);
        var most = Speed * World.Time.Step;
        if (!Fighter.Reeling)
            Turn(Math.Clamp(spread * swing - MathF.IEEERemainder(Leg.Rotation, 360), -most, most));
        if (swingsForth)
            Knee.Limit(0, bend);
        else
            Knee.Limit(-bend, 0);
    }

    private void Turn(float degrees) => Leg.TurnTo(Leg.Rotation + degrees);
}
