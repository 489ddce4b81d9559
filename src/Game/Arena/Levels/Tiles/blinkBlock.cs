namespace Brivo.Arena;

/// <summary>A block that is solid for a while, and then as long a ghost that lets everybody through.</summary>
public sealed class blinkBlock : Component
{
    private const int Period = 150;
    private const float Ghost = 0.35f;

    private Tile sp = null!;
    private Collider bc = null!;

    /// <summary>Steps since it changed.</summary>
    public int count { get; private set; }

    /// <param name="count">Decides when it changes first.</param>
    public static SceneObject Build(TileData data, int count)
    {
        var block = Piece.Still(data);
        block.Add(new blinkBlock { count = count });
        return block;
    }

    protected override void OnCreate() => (sp, bc) = (Object.Need<Tile>(), Object.Need<Collider>());

    protected override void OnStep()
    {
        if (++count < Period)
            return;
        count = 0;
        bc.Enabled = !bc.Enabled;
        sp.Alpha = bc.Enabled ? 1 : Ghost;
    }
}
