namespace Brivo.Arena;

/// <summary>Drives its object with one velocity, then with another, rests, and begins again. Counted in physics steps.</summary>
public sealed class MovibleObject : Component
{
    /// <summary>Units a second along the object's own axes.</summary>
    public Vector2 Moove1 { get; set; }

    public int time1Max { get; set; }

    /// <summary>Steps left of the first way.</summary>
    public int time1Actual { get; set; }

    public Vector2 Moove2 { get; set; }

    public int time2Max { get; set; }

    /// <summary>Steps left of the second way.</summary>
    public int time2Actual { get; set; }

    public int timePauseMax { get; set; }

    /// <summary>Steps left of the rest.</summary>
    public int timePauseActual { get; set; }

    /// <summary>1 the first way, 2 the second, 3 the rest; idle in any other.</summary>
    public int state { get; set; }

    /// <summary>Its owner has set state and counters: being switched on leaves them alone.</summary>
    public bool preset { get; set; }

    protected override void OnEnable()
    {
        if (preset)
            return;
        (time1Actual, time2Actual, timePauseActual) = (time1Max, time2Max, timePauseMax);
        state = 3;
    }

    protected override void OnStep()
    {
        switch (state)
        {
            case 1:
                Drive(Moove1);
                if (--time1Actual <= 0)
                    (state, time2Actual) = (2, time2Max);
                break;
            case 2:
                Drive(Moove2);
                if (--time2Actual <= 0)
                    (state, timePauseActual) = (3, timePauseMax);
                break;
            case 3:
                if (--timePauseActual <= 0)
                    (state, time1Actual) = (1, time1Max);
                break;
        }
    }

    private void Drive(Vector2 velocity) =>
        Object.TravelTo(Object.Position + (Object.Right * velocity.X + Object.Up * velocity.Y) * World.Time.Step);
}
