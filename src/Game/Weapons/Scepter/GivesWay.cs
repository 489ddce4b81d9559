using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>A called wall that somebody is caught in breaks.</summary>
public sealed class GivesWay : Component
{
    /// <summary>Steps for which it holds him.</summary>
    private const int Patience = 25;

    private int held;

    protected override void OnEnable() => held = 0;

    protected override void OnStep()
    {
        held += Brawl.Here.Living.Any(fighter => World.Physics.Point(fighter.Chest.Position, Layer.Mask(Layer.Ground))?.Object == Object) ? 1 : 0;
        if (held > Patience)
            Object.Active = false;
    }
}
