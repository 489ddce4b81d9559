namespace Brivo.Weapons;

/// <summary>Lets a blast, or the area in which it hits, grow from step to step; each time from its first size.</summary>
public sealed class Growing : Component
{
    private float size;

    public float FirstSize { get; init; } = 1;

    /// <summary>What every step adds.</summary>
    public float Growth { get; init; } = 1;

    protected override void OnEnable()
    {
        size = FirstSize;
        Object.LocalScale = new Vector2(size);
    }

    protected override void OnStep()
    {
        Object.LocalScale = new Vector2(size);
        size += Growth;
    }
}
