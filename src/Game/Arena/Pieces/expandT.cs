namespace Brivo.Arena;

/// <summary>Grows faster and faster while it is on, and begins again from its own size.</summary>
public sealed class expandT : Component
{
    private Vector2 startTaille;
    private float growth;

    /// <summary>How much faster it grows with each two steps.</summary>
    public float grow { get; init; }

    protected override void OnCreate() => startTaille = Object.LocalScale;

    protected override void OnStep()
    {
        growth += grow * 0.5f;
        Object.LocalScale += new Vector2(growth);
    }

    protected override void OnDisable()
    {
        Object.LocalScale = startTaille;
        growth = 0;
    }
}
