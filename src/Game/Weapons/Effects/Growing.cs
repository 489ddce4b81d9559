namespace Brivo.Weapons;

/// <summary>Lets a blast, or the area in which it hits, grow from step to step; each time from its first size.</summary>
public sealed class Growing : Component
{
    private Vector2 before;
    private float size;
    private int wait;

    /// <summary>Steps until it grows; 1 does not wait.</summary>
    public int Delay { get; init; } = 1;

    /// <summary>Its first size.</summary>
    public float FirstSize { get; init; } = 1;

    /// <summary>What every step adds.</summary>
    public float Growth { get; init; } = 1;

    protected override void OnCreate() => before = Object.LocalScale;

    protected override void OnEnable()
    {
        (size, wait) = (FirstSize, Delay);
        Object.LocalScale = Delay > 1 ? before : new Vector2(FirstSize);
    }

    protected override void OnStep()
    {
        if (wait > 1)
        {
            wait--;
            return;
        }
        Object.LocalScale = new Vector2(size);
        size += Growth;
    }
}
