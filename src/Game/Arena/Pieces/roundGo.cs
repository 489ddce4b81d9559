namespace Brivo.Arena;

/// <summary>Stands still for three seconds, then turns its object for the rest of the match; which way is up to chance.</summary>
public sealed class roundGo : Component
{
    private const int Rest = 150;

    private int time;

    /// <summary>Degrees in each physics step.</summary>
    public float turnSpeed { get; set; }

    protected override void OnCreate()
    {
        if (World.Random.Range(-5, 5) > 0)
            turnSpeed = -turnSpeed;
    }

    protected override void OnStep()
    {
        if (time < Rest)
            time++;
        else
            Object.TravelTurn(Object.Rotation + turnSpeed);
    }
}
