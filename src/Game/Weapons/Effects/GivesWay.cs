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
        // In a row: arms that swing around its ends now and then don't add up.
        heldSteps = Brawl.Here.Living.Any(IsCaught) ? heldSteps + 1 : 0;
        // On another device its copy goes with it.
        if (heldSteps > MostHeldSteps && !Object.Elsewhere)
            Object.Active = false;
    }

    /// <summary>It is in his chest, or so thin that it holds him by his neck, his waist, an arm or a leg.</summary>
    private bool IsCaught(Fighter fighter)
    {
        var caught = IsOnWay(fighter.Chest, fighter.Head) || IsOnWay(fighter.Chest, fighter.Belly);
        for (var side = 0; side < 2 && !caught; side++)
            caught =
                IsOnWay(fighter.Chest, fighter.Arms[side])
                || IsOnWay(fighter.Arms[side], fighter.Hands[side])
                || IsOnWay(fighter.Belly, fighter.Legs[side])
                || IsOnWay(fighter.Legs[side], fighter.Feet[side]);
        return caught;
    }

    private bool IsOnWay(Body from, Body to) =>
        World.Physics.Line(from.Position, to.Position, Layer.Mask(Layer.Ground))?.Collider.Object == Object;
}
