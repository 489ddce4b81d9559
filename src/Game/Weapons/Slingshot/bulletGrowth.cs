namespace Brivo.Weapons;

/// <summary>Lets a shot swell and grow heavier in every step. After a moment it rolls against friend and foe.</summary>
public sealed class bulletGrowth : Component
{
    /// <summary>Seconds after which it is in everybody's way.</summary>
    private const float Wild = 0.5f;

    private Body rb = null!;
    private Vector2 startGrowth;
    private float startMass;
    private int startLayer;

    /// <summary>What each step adds to its size and to its mass.</summary>
    public float growth { get; init; } = 0.03f;

    public float massGrowth { get; init; } = 0.015f;

    protected override void OnCreate() => rb = Object.Need<Body>();

    protected override void OnEnable()
    {
        (startGrowth, startMass, startLayer) = (Object.LocalScale, rb.Mass, Object.Layer);
        Later(setColLayer, Wild);
    }

    protected override void OnStep()
    {
        Object.LocalScale += new Vector2(growth);
        rb.Mass += massGrowth;
    }

    protected override void OnDisable()
    {
        Cancel(setColLayer);
        (Object.LocalScale, rb.Mass, Object.Layer) = (startGrowth, startMass, startLayer);
    }

    private void setColLayer() => Object.Layer = Layer.Loose;
}
