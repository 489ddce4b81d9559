using Brivo.Fighters;

namespace Brivo.Games;

/// <summary>Nobody stays buried: who is hemmed in and jumps, or is thrown by the laser, comes up through all that is over him.</summary>
public sealed class WayUp : Component
{
    private const float RoomOverFeet = 0.7f,
        RoomOverHead = 1.4f;

    private const float StuckSpeed = 4,
        LeastRisingSpeed = 7;

    /// <summary>The walls that let him through.</summary>
    private readonly HashSet<Collider> open = [];
    private bool rises;

    public required Fighter Fighter { get; init; }

    public required Skyline Skyline { get; init; }

    public void Begin() => rises = true;

    protected override void OnStep()
    {
        rises |= Fighter.Leaping && (Fighter.Chest.Velocity.Y < StuckSpeed || Skyline.HemsIn(Fighter));
        if (!rises)
            return;
        var walls = WallsAround();
        foreach (var wall in walls.Where(open.Add))
            Pass(wall, true);
        foreach (var wall in open.Except(walls).ToArray())
        {
            open.Remove(wall);
            Pass(wall, false);
        }
        rises = open.Count > 0 || Fighter.Chest.Velocity.Y > 0;
        if (open.Count > 0)
            foreach (var part in Fighter.Health.Parts)
                part.Velocity = new(part.Velocity.X, Math.Max(part.Velocity.Y, LeastRisingSpeed));
    }

    private List<Collider> WallsAround()
    {
        var (low, high) = (Fighter.Feet.Min(static foot => foot.Position.Y) + RoomOverFeet, Fighter.Head.Position.Y + RoomOverHead);
        var walls = World.Physics.InBox(
            new(Fighter.Chest.Position.X, (low + high) / 2),
            new(2 * FighterTemplate.ShoulderReach, Math.Max(high - low, 1)),
            mask: Layer.Mask(Layer.Ground, Layer.Loose)
        );
        walls.RemoveAll(static wall => wall.Object.Get<TowerBlock>() == null);
        return walls;
    }

    private void Pass(Collider wall, bool through)
    {
        foreach (var body in Fighter.Health.Parts)
        foreach (var part in body.Object.GetAll<Collider>())
            World.Physics.Ignore(wall, part, through);
    }
}
