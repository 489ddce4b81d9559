namespace Brivo.Arena;

/// <summary>Drives its object with one velocity, then with another, rests, and begins again. Counted in physics steps.</summary>
public sealed class Shuttle : Component
{
    /// <summary>Units a second along the object's own axes.</summary>
    public Vector2 FirstVelocity { get; set; }

    public int FirstSteps { get; set; }

    /// <summary>Steps left of the first way.</summary>
    public int FirstStepsLeft { get; set; }

    public Vector2 SecondVelocity { get; set; }

    public int SecondSteps { get; set; }

    /// <summary>Steps left of the second way.</summary>
    public int SecondStepsLeft { get; set; }

    public int RestSteps { get; set; }

    /// <summary>Steps left of the rest.</summary>
    public int RestStepsLeft { get; set; }

    /// <summary>1 the first way, 2 the second, 3 the rest; idle in any other.</summary>
    public int Phase { get; set; }

    /// <summary>Its owner has set state and counters: being switched on leaves them alone.</summary>
    public bool IsPreset { get; set; }

    protected override void OnEnable()
    {
        if (IsPreset)
            return;
        (FirstStepsLeft, SecondStepsLeft, RestStepsLeft) = (FirstSteps, SecondSteps, RestSteps);
        Phase = 3;
    }

    protected override void OnStep()
    {
        switch (Phase)
        {
            case 1:
                Drive(FirstVelocity);
                if (--FirstStepsLeft <= 0)
                    (Phase, SecondStepsLeft) = (2, SecondSteps);
                break;
            case 2:
                Drive(SecondVelocity);
                if (--SecondStepsLeft <= 0)
                    (Phase, RestStepsLeft) = (3, RestSteps);
                break;
            case 3:
                if (--RestStepsLeft <= 0)
                    (Phase, FirstStepsLeft) = (1, FirstSteps);
                break;
        }
    }

    private void Drive(Vector2 velocity) =>
        Object.TravelTo(Object.Position + (Object.Right * velocity.X + Object.Up * velocity.Y) * World.Time.Step);
}
