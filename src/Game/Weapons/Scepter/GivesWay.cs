using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A called wall that somebody is caught in breaks.</summary>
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

    private bool IsCaught(Fighter fighter) => World.Physics.Point(fighter.Chest.Position, Layer.Mask(Layer.Ground))?.Object == Object;
}
