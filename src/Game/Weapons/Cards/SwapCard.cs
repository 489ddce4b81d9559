using Brivo.Fighters;
using Brivo.Sound;

namespace Brivo.Weapons;

/// <summary>Passes through everything up to the first enemy, with whom its owner changes places.</summary>
public sealed class SwapCard : FlyingCard
{
    /// <summary>Hidden parts of it, shown at the two ends; they hide themselves when they are done.</summary>
    public required SceneObject[] Whirls { get; init; }

    protected override void OnEnable()
    {
        base.OnEnable();
        foreach (var whirl in Whirls)
            whirl.SetParent(null);
    }

    protected override void OnTriggerBegin(Collider other)
    {
        var owner = Object.Weapon().Owner;
        if (!Object.Active || !owner.Fights() || Object.Strike(other.Object, 0.12f) is not { Fighter: var enemy })
            return;
        Object.Active = false;
        if (!enemy.Fights())
            return;
        var (here, there) = (owner.Chest.Position, enemy.Chest.Position);
        Whirls[0].Restart(here);
        Whirls[1].Restart(there);
        SoundEffects.Play(Cards.Swap);
        Teleport.Move(owner, there);
        Teleport.Move(enemy, here);
    }
}
