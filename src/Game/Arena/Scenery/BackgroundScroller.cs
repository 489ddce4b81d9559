namespace Brivo.Arena;

/// <summary>An endless strip: slides to the left and jumps back unseen every 20 units.</summary>
public sealed class BackgroundScroller : Component
{
    private const double Length = 20;

    private Vector2 startPosition;

    /// <summary>Units a second.</summary>
    public float Speed { get; init; }

    protected override void OnStart() => startPosition = Object.Position;

    protected override void OnFrame()
    {
        var way = World.Time.Now * Speed;
        Object.Position = startPosition - new Vector2((float)(way - Length * Math.Floor(way / Length)), 0);
    }
}
