using Brivo.Fighters;
using Brivo.Weapons;

namespace Brivo.Arena;

/// <summary>Whoever is in ghosts as they turn solid comes out beside them. It comes after them all: out of a wall of many, nobody climbs from one to the next.</summary>
internal sealed class GhostExits : Component
{
    /// <summary>Whoever reaches no further into one only touches it.</summary>
    private const float Skin = 0.1f;

    private readonly HashSet<Collider> walls = [];
    private GhostTile[] ghosts = [];

    protected override void OnStart() => ghosts = [.. World.FindAll<GhostTile>()];

    protected override void OnStep()
    {
        foreach (var ghost in ghosts)
            if (ghost.HasTurnedSolid())
                walls.Add(ghost.Shape);
        foreach (var wall in walls)
            LetOut(wall.Object);
        walls.Clear();
    }

    private void LetOut(SceneObject ghost)
    {
        var size = Vector2.Max(ghost.Scale, -ghost.Scale) - new Vector2(2 * Skin);
        var inside = World.Physics.InBox(ghost.Position, size, ghost.Rotation, Layer.Everybody);
        foreach (var fighter in inside.Select(static part => Health.Of(part.Object)?.Fighter).Distinct().ToArray())
            if (fighter is { Health.IsDead: false })
                Teleport.Move(fighter, fighter.Chest.Position, walls);
    }
}
