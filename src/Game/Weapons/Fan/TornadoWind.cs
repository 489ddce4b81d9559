namespace Brivo.Weapons;

/// <summary>Lets the wind of a tornado lean to one side and the other, and now and then along its way. Whatever it swallows slows it down.</summary>
public sealed class TornadoWind : Component
{
    /// <summary>Whenever something gets in.</summary>
    private const float SpeedKept = 0.9f;

    private const int StepsPerChange = 8;

    /// <summary>With the last one it blows along its way.</summary>
    private const int ChangesPerRound = 4;

    private const float LeanDegrees = 25;

    private Body body = null!;
    private AreaEffector wind = null!;
    private int steps;

    protected override void OnCreate() => (body, wind) = (Object.Need<Body>(), Object.Need<AreaEffector>());

    protected override void OnEnable() => steps = 0;

    protected override void OnStep()
    {
        if (steps++ % StepsPerChange == 0)
            ChangeWind(steps / StepsPerChange);
    }

    protected override void OnTriggerBegin(Collider other) => body.Velocity *= SpeedKept;

    private void ChangeWind(int change)
    {
        if (change % ChangesPerRound == ChangesPerRound - 1)
            wind.Angle = body.Velocity.Angle();
        else
            wind.Angle = 90 + ((change + change / ChangesPerRound) % 2 == 0 ? -LeanDegrees : LeanDegrees);
    }
}
