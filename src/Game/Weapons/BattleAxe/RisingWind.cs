namespace Brivo.Weapons;

/// <summary>A wind that begins as a breath and gets stronger with every step.</summary>
public sealed class RisingWind : Component
{
    private const float ForcePerStep = 1.3f;

    private float windPower;

    /// <summary>What pushes.</summary>
    public required AreaEffector Wind { get; init; }

    protected override void OnEnable() => windPower = Wind.Force = 0;

    protected override void OnStep() => Wind.Force = ++windPower * ForcePerStep;
}
