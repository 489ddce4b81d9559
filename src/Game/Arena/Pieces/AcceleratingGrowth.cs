namespace Brivo.Arena;

/// <summary>Grows faster and faster while it is on, and begins again from its own size.</summary>
public sealed class AcceleratingGrowth : Component
{
    private Vector2 startScale;
    private float growth;

    /// <summary>How much faster it grows with each two steps.</summary>
    public float Acceleration { get; init; }

    protected override void OnCreate() => startScale = Object.LocalScale;

    protected override void OnStep()
    {
        growth += Acceleration * 0.5f;
        Object.LocalScale += new Vector2(growth);
    }

    protected override void OnDisable()
    {
        Object.LocalScale = startScale;
        growth = 0;
    }
}
