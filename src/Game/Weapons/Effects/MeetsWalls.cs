using Brivo.Fighters;

namespace Brivo.Weapons;

/// <summary>Lets a shot collide with walls where the rules of the match say so.</summary>
public sealed class MeetsWalls : Component
{
    protected override void OnEnable()
    {
        if (Brawl.Here.Rules.ShotsMeetWalls && Layer.TeamOf(Object.Layer) is >= 0 and var team && Object.Layer == Layer.Weapon(team))
            Object.Layer = Layer.Ability(team);
    }

    /// <summary>What flies through fighters would fly through walls, too: through those, and through steel, which stops every shot.</summary>
    protected override void OnTriggerBegin(Collider other)
    {
        if (other is { IsTrigger: false, Object: { Layer: Layer.Ground } or { Tag: Tags.Wall } })
            Object.Active = false;
    }
}
