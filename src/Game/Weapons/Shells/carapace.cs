namespace Brivo.Weapons;

/// <summary>A shell on its way: however it is driven, it only gets so fast.</summary>
public abstract class carapace : Component
{
    /// <summary>Squared, in units a second.</summary>
    private const float Fast = 800;

    protected Body rb { get; private set; } = null!;

    protected override void OnCreate() => rb = Object.Need<Body>();

    protected override void OnStep()
    {
        if (rb.Velocity.LengthSquared() > Fast)
            rb.Velocity /= 1.1f;
    }
}
