namespace Brivo.Arena;

public enum ShuttlePhase
{
    Idle,
    FirstWay,
    SecondWay,
    Rest,
}

/// <summary>Drives its object with one velocity, then with another, rests, and begins again. Counted in physics steps.</summary>
public sealed class Shuttle : Component
{
    /// <summary>Units a second along the object's own axes.</summary>
    public Vector2 FirstVelocity { get; set; }

    public int FirstSteps { get; set; }

    public int FirstStepsLeft { get; set; }

    public Vector2 SecondVelocity { get; set; }

    public int SecondSteps { get; set; }

    public int SecondStepsLeft { get; set; }

    public int RestSteps { get; set; }

    public int RestStepsLeft { get; set; }

    /// <summary>What it does now.</summary>
    public ShuttlePhase Phase { get; set; }

    /// <summary>Its owner has set the phase and the counters: being switched on leaves them alone.</summary>
    public bool IsPreset { get; set; }

    protected override void OnEnable()
    {
        if (IsPreset)
            return;
        (FirstStepsLeft, SecondStepsLeft, RestStepsLeft) = (FirstSteps, SecondSteps, RestSteps);
        Phase = ShuttlePhase.Rest;
    }

    protected override void OnStep()
    {
        switch (Phase)
        {
            case ShuttlePhase.FirstWay:
                Drive(FirstVelocity);
                if (--FirstStepsLeft <= 0)
                    (Phase, SecondStepsLeft) = (ShuttlePhase.SecondWay, SecondSteps);
                break;
            case ShuttlePhase.SecondWay:
                Drive(SecondVelocity);
                if (--SecondStepsLeft <= 0)
                    (Phase, RestStepsLeft) = (ShuttlePhase.Rest, RestSteps);
                break;
            case ShuttlePhase.Rest:
                if (--RestStepsLeft <= 0)
                    (Phase, FirstStepsLeft) = (ShuttlePhase.FirstWay, FirstSteps);
                break;
        }
    }

    private void Drive(Vector2 velocity) =>
        Object.TravelTo(Object.Position + (Object.Right * velocity.X + Object.Up * velocity.Y) * World.Time.Step);
}
