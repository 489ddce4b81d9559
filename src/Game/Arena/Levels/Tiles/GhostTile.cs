using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Arena;

/// <summary>A block that is solid at times, and at others a ghost that lets everybody through. Whoever is in it as it turns solid comes out beside it.</summary>
public abstract class GhostTile : Component
{
    private const float GhostAlpha = 0.35f;

    /// <summary>Whoever reaches no further into it only touches it.</summary>
    private const float Skin = 0.1f;

    private TileVisual visual = null!;
    private Collider shape = null!;
    private bool hasTurnedSolid;

    protected bool IsSolid
    {
        get => shape.Enabled;
        set
        {
            hasTurnedSolid |= value && !shape.Enabled;
            shape.Enabled = value;
            visual.Alpha = value ? 1 : GhostAlpha;
        }
    }

    protected override void OnCreate() => (visual, shape) = (Object.Need<TileVisual>(), Object.Need<Collider>());

    protected override void OnStep()
    {
        if (!hasTurnedSolid)
            return;
        hasTurnedSolid = false;
        var size = Vector2.Max(Object.Scale, -Object.Scale) - new Vector2(2 * Skin);
        var inside = World.Physics.InBox(Object.Position, size, Object.Rotation, Layer.Everybody);
        foreach (var fighter in inside.Select(static part => Health.Of(part.Object)?.Fighter).Distinct().ToArray())
            if (fighter is { Health.IsDead: false })
                Teleport.Move(fighter, fighter.Chest.Position);
    }
}
