using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>A called wall, a floor of ink or a mountain that somebody is caught in breaks.</summary>
public sealed class GivesWay : Component
{
    private int heldSteps;

    public int MostHeldSteps { get; init; } = 25;

    protected override void OnEnable() => heldSteps = 0;

    protected override void OnStep()
    {
        // In a row: arms that swing around its ends now and then don't add up.
        heldSteps = Brawl.Here.Living.Exists(fighter => fighter.IsCaughtIn(Object)) ? heldSteps + 1 : 0;
        // On another device its copy goes with it.
        if (heldSteps > MostHeldSteps && !Object.Elsewhere)
            Object.Active = false;
    }
}
