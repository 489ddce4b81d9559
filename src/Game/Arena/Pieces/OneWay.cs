using Brivo.Fighters;

namespace Brivo.Arena;

/// <summary>A platform that carries whoever stands on it, and lets everybody through who comes from below or from the side, with all that he holds and wears.</summary>
public sealed class OneWay : Component
{
    private readonly HashSet<Fighter> passing = [];
    private Collider[] shapes = [];

    /// <summary>One stands on its top; where there is none, on the height of the object itself.</summary>
    private Box? floor;

    protected override void OnCreate() => (shapes, floor) = ([.. Object.GetAll<Collider>()], Object.Get<Box>());

    protected override void OnStep()
    {
        foreach (var fighter in Brawl.Here.Living)
            if (HeightOver(fighter.Chest) < 0)
            {
                if (passing.Add(fighter))
                    fighter.GoThrough(shapes);
            }
            else if (IsAbove(fighter) && passing.Remove(fighter))
                fighter.GoThrough(shapes, false);
    }

    /// <summary>It has just come where somebody was: whoever is caught in it falls on. It would hold him there.</summary>
    public void LetThrough()
    {
        foreach (var fighter in Brawl.Here.Living)
            if (fighter.IsCaughtIn(Object) && passing.Add(fighter))
                fighter.GoThrough(shapes);
    }

    /// <summary>With both feet and his head: whoever tumbles through it head down would hang in it by his neck.</summary>
    private bool IsAbove(Fighter fighter)
    {
        foreach (var foot in fighter.Feet)
            if (HeightOver(foot) < 0.3f)
                return false;
        return HeightOver(fighter.Head) > 0;
    }

    /// <summary>Over the ground, which may slope.</summary>
    private float HeightOver(Body part)
    {
        var way = part.Position - Object.ToWorld(floor?.At ?? default);
        return way.Y - way.X * MathF.Tan(MathHelper.ToRadians(Object.Rotation)) - (floor?.Size.Y ?? 0) / 2;
    }
}
