namespace Brivo.Arena;

/// <summary>Swings its object to both sides of where it hangs; which side comes first is up to chance.</summary>
public sealed class rotationCycle : Component
{
    private const int HalfSwing = 75;

    private int time = HalfSwing;

    /// <summary>Degrees in each physics step.</summary>
    public float turnSpeed { get; set; }

    protected override void OnCreate()
    {
        if (World.Random.Range(-5, 5) > 0)
            turnSpeed = -turnSpeed;
    }

    protected override void OnStep()
    {
        if (++time > 2 * HalfSwing)
        {
            time = 0;
            turnSpeed = -turnSpeed;
        }
        else
            Object.TravelTurn(Object.Rotation + turnSpeed);
    }
}
