namespace Brivo.Arena;

/// <summary>A block that switches make solid, or let everybody through.</summary>
public sealed class SwitchableTile : Component
{
    private const float Passable = 0.3f;

    private TileVisual visual = null!;
    private Collider shape = null!;

    /// <summary>The state of the switches in which it is solid.</summary>
    public required bool SolidWhen { get; init; }

    public static SceneObject Build(TileData data, bool solid)
    {
        var block = PlainTiles.Still(data);
        block.Add(new SwitchableTile { SolidWhen = solid });
        return block;
    }

    public void SetState(bool state)
    {
        shape.Enabled = state == SolidWhen;
        visual.Alpha = shape.Enabled ? 1 : Passable;
    }

    protected override void OnCreate()
    {
        (visual, shape) = (Object.Need<TileVisual>(), Object.Need<Collider>());
        SetState(true);
    }
}
