namespace Brivo.Arena;

/// <summary>A block that switches make solid, or let everybody through.</summary>
public sealed class BlocRB : Component
{
    private const float Passable = 0.3f;

    private Tile sp = null!;
    private Collider bc = null!;

    /// <summary>The state of the switches in which it is solid.</summary>
    public required bool defaultState { get; init; }

    public static SceneObject Build(TileData data, bool solid)
    {
        var block = Piece.Still(data);
        block.Add(new BlocRB { defaultState = solid });
        return block;
    }

    public void setCMD(bool state)
    {
        bc.Enabled = state == defaultState;
        sp.Alpha = bc.Enabled ? 1 : Passable;
    }

    protected override void OnCreate()
    {
        (sp, bc) = (Object.Need<Tile>(), Object.Need<Collider>());
        setCMD(true);
    }
}
