namespace Brivo.Fighters;

/// <summary>Swings a leg, against the other leg, in the rhythm of a run; at rest it stands, ducks and stretches.</summary>
public sealed class Stride : Component
{
    private const int Back = 1;
    private const int Forth = 2;

    public Body Leg = null!;

    public Stride OtherStride = null!;

    /// <summary>Joins the leg to the torso.</summary>
    public Hinge Hip = null!;

    /// <summary>Joins the foot to the leg.</summary>
    public Hinge Knee = null!;

    public Fighter Fighter = null!;

    /// <summary>1 swings back, 2 swings forth; a leg in any other state hangs.</summary>
    public int State = Back;

    /// <summary>Degrees a second.</summary>
    public float Speed = 330;

    private float swing;
    private int stepsInSwing;
    private float angle;

    protected override void OnStep()
    {
        angle = Hip.Angle;
        var push = Fighter.Pace;
        if (push != 0)
            Run(push);
        else
            Rest();
        if (State is Back or Forth)
            Step(push != 0);
    }

    private static int Other(int state) => state == Forth ? Back : Forth;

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
        swing = State == Forth ? 1 : -1;
        // Two legs that swing the same way part after three steps.
        if (++stepsInSwing >= 3 && OtherStride.State == State)
            OtherStride.State = Other(State);
        // In a long leap the legs stay apart.
        if (!strides || Fighter.Flying || angle * swing >= -45 || OtherStride.angle * swing <= 45)
            return;
        State = Other(State);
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
        if (State == Back)
            Knee.Limit(-bend, 0);
        else if (State == Forth)
            Knee.Limit(0, bend);
    }

    private void Turn(float degrees) => Leg.TurnTo(Leg.Rotation + degrees);
}
