namespace Brivo.Arena;

/// <summary>A block that is solid at times, and at others a ghost that lets everybody through. <see cref="GhostExits"/> lets out whoever is in it as it turns solid.</summary>
public abstract class GhostTile : Component
{
    private const float GhostAlpha = 0.35f;

    private TileVisual visual = null!;
    private bool hasTurnedSolid;

    public Collider Shape { get; private set; } = null!;

    protected bool IsSolid
    {
        get => Shape.Enabled;
        set
        {
            hasTurnedSolid |= value && !Shape.Enabled;
            Shape.Enabled = value;
            visual.Alpha = value ? 1 : GhostAlpha;
        }
    }

    /// <summary>Since it was asked last.</summary>
    public bool HasTurnedSolid()
    {
        var has = hasTurnedSolid;
        hasTurnedSolid = false;
        return has;
    }

    protected override void OnCreate() => (visual, Shape) = (Object.Need<TileVisual>(), Object.Need<Collider>());
}
