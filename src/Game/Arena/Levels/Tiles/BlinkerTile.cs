namespace Brivo.Arena;

/// <summary>A block that is solid for a while, and then as long a ghost.</summary>
public sealed class BlinkerTile : GhostTile
{
    private const int Period = 150;

    public int StepsSinceChange { get; private set; }

    /// <param name="count">Decides when it changes first.</param>
    public static SceneObject Build(TileData data, int count)
    {
        var block = PlainTiles.Still(data);
        block.Add(new BlinkerTile { StepsSinceChange = count });
        return block;
    }

    protected override void OnStep()
    {
        if (++StepsSinceChange >= Period)
            (StepsSinceChange, IsSolid) = (0, !IsSolid);
        base.OnStep();
    }
}
