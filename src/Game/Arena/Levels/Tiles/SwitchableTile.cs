namespace Brivo.Arena;

/// <summary>A block that switches make solid, or a ghost.</summary>
public sealed class SwitchableTile : GhostTile
{
    /// <summary>The state of the switches in which it is solid.</summary>
    public required bool SolidWhen { get; init; }

    public static SceneObject Build(TileData data, bool solid)
    {
        var block = PlainTiles.Still(data);
        block.Add(new SwitchableTile { SolidWhen = solid });
        return block;
    }

    public void SetState(bool state) => IsSolid = state == SolidWhen;

    protected override void OnCreate()
    {
        base.OnCreate();
        SetState(true);
    }
}
