namespace Brivo.Arena;

/// <summary>Swings its object to both sides of where it hangs; which side comes first is up to chance.</summary>
public sealed class PendulumSwing : Component
{
    private const int HalfSwing = 75;

    private int steps = HalfSwing;

    /// <summary>Degrees in each physics step.</summary>
    public float DegreesPerStep { get; set; }

    protected override void OnCreate()
    {
        if (OwnRandom.Range(-5, 5) > 0)
            DegreesPerStep = -DegreesPerStep;
    }

    protected override void OnStep()
    {
        if (++steps > 2 * HalfSwing)
        {
            steps = 0;
            DegreesPerStep = -DegreesPerStep;
        }
        else
            Object.TravelTurn(Object.Rotation + DegreesPerStep);
    }
}
