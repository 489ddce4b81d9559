using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A called wall that somebody is caught in breaks.</summary>
public sealed class GivesWay : Component
{
    /// <summary>Steps for which it holds him.</summary>
    private const int Patience = 25;

    private int heldSteps;

    protected override void OnEnable() => heldSteps = 0;

    protected override void OnStep()
    {
        if (Brawl.Here.Living.Any(IsCaught))
            heldSteps++;
        // On another device its copy goes with it.
        if (heldSteps > Patience && !Object.Elsewhere)
            Object.Active = false;
    }

    private bool IsCaught(Fighter fighter) => World.Physics.Point(fighter.Chest.Position, Layer.Mask(Layer.Ground))?.Object == Object;
}
