namespace Brivo.Arena;

/// <summary>Bodywork: what touches of it is one body from the start, however hard it is driven.</summary>
public sealed class BodyworkTile : Component
{
    public static SceneObject Build(TileData data)
    {
        var block = PlainTiles.Still(data);
        block.Add(new BodyworkTile());
        return block;
    }

    /// <summary>Puts all blocks that hang together on one body, which weighs as much as they do.</summary>
    public static SceneObject Weld(IReadOnlyList<SceneObject> blocks)
    {
        var middle = blocks.Aggregate(Vector2.Zero, (sum, block) => sum + block.LocalPosition) / blocks.Count;
        var whole = new SceneObject("Bodywork", Layer.Ground, middle, tag: Tags.Ground) { new Body { Mass = blocks.Sum(Weight) } };
        foreach (var block in blocks)
        {
            block.LocalPosition -= middle;
            whole.Add(block);
        }
        return whole;
    }

    private static float Weight(SceneObject block) => Math.Clamp(block.LocalScale.LengthSquared() / 20, 1, 50);
}
