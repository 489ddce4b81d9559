namespace Brivo.Duel;

/// <summary>Swings a leg, against the other leg, in the rhythm of a walk.</summary>
public sealed class Jambe : Component
{
    private const int Back = 1;
    private const int Forth = 2;

    public Body rb = null!;

    public Jambe otherLeg = null!;

    /// <summary>Joins the leg to the torso.</summary>
    public Hinge Hip = null!;

    /// <summary>Joins the foot to the leg.</summary>
    public Hinge Knee = null!;

    public PlayerDirection BrasMove = null!;

    /// <summary>1 swings back, 2 swings forth; a leg in any other state hangs.</summary>
    public int state = Back;

    /// <summary>Degrees a second.</summary>
    public float revSpeed = 250;

    /// <summary>A second stick, for weapons that walk the legs.</summary>
    public Vector2 WeaponMoove;

    private float swing;
    private int time;
    private float angle;

    protected override void OnStep()
    {
        angle = Hip.Angle;
        rb.TurnTo(rb.Rotation + revSpeed * swing * World.Time.Step);
        var stick = BrasMove.direction.X;
        var weapon = WeaponMoove.X;
        BendKnee(stick, weapon);
        if (state is not (Back or Forth))
            return;
        swing = state == Forth ? 1 : -1;
        // Two legs that swing the same way part after three steps.
        if (++time >= 3 && otherLeg.state == state)
            otherLeg.state = Other(state);
        var strides = MathF.Abs(stick) > 0.4f || MathF.Abs(weapon) > 0.4f;
        if (strides && angle * swing < -45 && otherLeg.angle * swing > 45)
        {
            state = Other(state);
            time = 0;
        }
    }

    private static int Other(int state) => state == Forth ? Back : Forth;

    private void BendKnee(float stick, float weapon)
    {
        if (stick == 0 && weapon == 0)
        {
            if (state == Back)
                Knee.Limit(-40, 0);
            else if (state == Forth)
                Knee.Limit(0, 40);
        }
        else if (stick > 0.1f || weapon > 0.1f)
            Knee.Limit(0, 90);
        else
            Knee.Limit(-90, 0);
    }
}
