using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A called wall or a floor of ink that somebody is caught in breaks.</summary>
public sealed class GivesWay : Component
{
    private const int MostHeldSteps = 25;

    private int heldSteps;

    protected override void OnEnable() => heldSteps = 0;

    protected override void OnStep()
    {
        if (Brawl.Here.Living.Any(IsCaught))
            heldSteps++;
        // On another device its copy goes with it.
        if (heldSteps > MostHeldSteps && !Object.Elsewhere)
            Object.Active = false;
    }

    /// <summary>It is in his chest, or so thin that it holds him by his neck or his waist.</summary>
    private bool IsCaught(Fighter fighter) => IsOnWay(fighter.Chest, fighter.Head) || IsOnWay(fighter.Chest, fighter.Belly);

    private bool IsOnWay(Body from, Body to) =>
        World.Physics.Line(from.Position, to.Position, Layer.Mask(Layer.Ground))?.Collider.Object == Object;
}
