namespace Brivo.Arena;

/// <summary>Stands still for three seconds, then turns its object for the rest of the match; which way is up to chance.</summary>
public sealed class DelayedTurn : Component
{
    private const int StepsToRest = 150;

    private int steps;

    /// <summary>Degrees in each physics step.</summary>
    public float DegreesPerStep { get; set; }

    protected override void OnCreate()
    {
        if (OwnRandom.Range(-5, 5) > 0)
            DegreesPerStep = -DegreesPerStep;
    }

    protected override void OnStep()
    {
        if (steps < StepsToRest)
            steps++;
        else
            Object.TravelTurn(Object.Rotation + DegreesPerStep);
    }
}
