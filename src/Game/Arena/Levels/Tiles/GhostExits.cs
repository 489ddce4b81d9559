using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Arena;

/// <summary>Whoever is in ghosts as they turn solid comes out beside them. It comes after them all: out of a wall of many, nobody climbs from one to the next.</summary>
internal sealed class GhostExits : Component
{
    private readonly HashSet<Collider> walls = [];
    private GhostTile[] ghosts = [];

    protected override void OnStart() => ghosts = [.. World.FindAll<GhostTile>()];

    protected override void OnStep()
    {
        foreach (var ghost in ghosts)
            if (ghost.HasTurnedSolid())
                walls.Add(ghost.Shape);
        if (walls.Count == 0)
            return;
        foreach (var fighter in Brawl.Here.Living)
            if (IsInWall(fighter))
                Teleport.Move(fighter, fighter.Chest.Position, walls);
        walls.Clear();
    }

    /// <summary>With more than the skin of a limb.</summary>
    private bool IsInWall(Fighter fighter)
    {
        var (low, high) = (fighter.Head.Position, fighter.Head.Position);
        foreach (var part in fighter.Health.Parts)
            (low, high) = (Vector2.Min(low, part.Position), Vector2.Max(high, part.Position));
        return World.Physics.InBox((low + high) / 2, high - low, 0, Layer.Mask(Layer.Ground)).Exists(walls.Contains);
    }
}
