namespace Brivo.Weapons;

/// <summary>A wind that begins as a breath and gets stronger with every step.</summary>
public sealed class RisingWind : Component
{
    private float windPower;

    /// <summary>What pushes.</summary>
    public required AreaEffector Wind { get; init; }

    /// <summary>What every step adds to the force.</summary>
    public float Growth { get; init; } = 1.3f;

    protected override void OnEnable() => windPower = Wind.Force = 0;

    protected override void OnStep() => Wind.Force = ++windPower * Growth;
}
