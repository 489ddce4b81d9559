namespace Brivo.Weapons;

/// <summary>Lets the wind of a tornado lean to one side and the other, and now and then along its way. Whatever it swallows slows it down.</summary>
public sealed class tornadCont : Component
{
    /// <summary>Steps from one change to the next, and how many of them until it blows along its way.</summary>
    private const int Pace = 8, Round = 4;

    private Body rb = null!;
    private AreaEffector windEff = null!;
    private int time;

    /// <summary>Degrees by which it leans from straight up.</summary>
    public float angleShift { get; init; } = 25;

    /// <summary>What is left of its speed whenever something gets in.</summary>
    public float ratioReduce { get; init; } = 0.9f;

    protected override void OnCreate() => (rb, windEff) = (Object.Need<Body>(), Object.Need<AreaEffector>());

    protected override void OnEnable() => time = 0;

    protected override void OnStep()
    {
        if (time++ % Pace == 0)
            changeWind(time / Pace);
    }

    protected override void OnTriggerBegin(Collider other) => rb.Velocity *= ratioReduce;

    private void changeWind(int num) => windEff.Angle = num % Round == Round - 1 ? rb.Velocity.Angle() : 90 + (num % 2 == 0 ? -angleShift : angleShift);
}
