using Brivo.Fighter;

namespace Brivo.Arena;

/// <summary>A platform that carries whoever stands on it, and lets everybody through who comes from below or from the side.</summary>
public sealed class OneWay : Component
{
    private readonly HashSet<PlayerDirection> passing = [];
    private Collider[] shapes = [];
    private Box floor = null!;

    protected override void OnCreate() => (shapes, floor) = ([.. Object.GetAll<Collider>()], Object.Need<Box>());

    protected override void OnStep()
    {
        var top = Object.ToWorld(floor.At).Y + floor.Size.Y / 2;
        foreach (var fighter in Brawl.Here.Living)
            if (fighter.Chest.Position.Y < top ? passing.Add(fighter) : IsAbove(fighter, top) && passing.Remove(fighter))
                Pass(fighter, passing.Contains(fighter));
    }

    private static bool IsAbove(PlayerDirection fighter, float top)
    {
        foreach (var foot in fighter.Feet)
            if (foot.Position.Y < top + 0.3f)
                return false;
        return true;
    }

    private void Pass(PlayerDirection fighter, bool through)
    {
        foreach (var body in fighter.Health.Parts)
            foreach (var part in body.Object.GetAll<Collider>())
                foreach (var shape in shapes)
                    World.Physics.Ignore(shape, part, through);
    }
}
