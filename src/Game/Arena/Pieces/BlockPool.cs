namespace Brivo.Arena;

/// <summary>Blocks that are dropped again and again: one that is switched off is free for the next drop.</summary>
internal sealed class BlockPool
{
    private readonly SceneObject[] blocks;

    public BlockPool(World world, Func<SceneObject> build, int amount)
    {
        blocks = new SceneObject[amount];
        for (var i = 0; i < amount; i++)
        {
            blocks[i] = build().Hidden();
            world.Spawn(blocks[i]);
        }
    }

    /// <summary>Does nothing while all of them lie around.</summary>
    public void Drop(Vector2 place, float rotation) => blocks.Free()?.Restart(place, rotation);
}
