namespace Brivo.Arena;

/// <summary>A block that is solid for a while, and then as long a ghost that lets everybody through.</summary>
public sealed class BlinkerTile : Component
{
    private const int Period = 150;
    private const float Ghost = 0.35f;

    private TileVisual visual = null!;
    private Collider shape = null!;

    public int StepsSinceChange { get; private set; }

    /// <param name="count">Decides when it changes first.</param>
    public static SceneObject Build(TileData data, int count)
    {
        var block = PlainTiles.Still(data);
        block.Add(new BlinkerTile { StepsSinceChange = count });
        return block;
    }

    protected override void OnCreate() => (visual, shape) = (Object.Need<TileVisual>(), Object.Need<Collider>());

    protected override void OnStep()
    {
        if (++StepsSinceChange < Period)
            return;
        StepsSinceChange = 0;
        shape.Enabled = !shape.Enabled;
        visual.Alpha = shape.Enabled ? 1 : Ghost;
    }
}
