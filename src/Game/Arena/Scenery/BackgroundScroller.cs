namespace Brivo.Arena;

/// <summary>An endless strip: slides to the left and jumps back unseen every 20 units.</summary>
public sealed class BackgroundScroller : Component
{
    private const float Length = 20;

    private Vector2 startPosition;

    /// <summary>How far it has slid since it jumped back.</summary>
    private float slid;

    /// <summary>Units a second.</summary>
    public float Speed { get; init; }

    protected override void OnStart() => startPosition = Object.Position;

    protected override void OnFrame()
    {
        var before = slid;
        slid = (float)(World.Time.Now * Speed % Length);
        if (slid < before)
            Object.JumpUnseen(new(Length, 0));
        Object.Position = startPosition - new Vector2(slid, 0);
    }
}
