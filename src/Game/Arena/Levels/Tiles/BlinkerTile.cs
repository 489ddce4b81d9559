namespace Brivo.Arena;

/// <summary>A block that is solid for a while, and then as long a ghost.</summary>
public sealed class BlinkerTile : GhostTile
{
    private const int Period = 150;

    /// <summary>By which the late ones come after the others.</summary>
    private const int Delay = 3;

    private int stepsSinceChange;

    /// <summary>It begins as a ghost.</summary>
    public required bool IsLate { get; init; }

    public static SceneObject Build(TileData data, bool late)
    {
        var block = PlainTiles.Still(data);
        block.Add(new BlinkerTile { IsLate = late });
        return block;
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        if (IsLate)
            (stepsSinceChange, IsSolid) = (-Delay, false);
    }

    protected override void OnStep()
    {
        if (++stepsSinceChange >= Period)
            (stepsSinceChange, IsSolid) = (0, !IsSolid);
    }
}
