namespace Brivo.Weapons;

/// <summary>Holds the shovel like a lever: one hand goes with the stick, the other against it. Its tricks take turns.</summary>
public sealed class HeldShovel : HeldWeapon
{
    /// <summary>With which the second hand pulls back.</summary>
    private const float Lever = 6;

    private bool Rides => Abilities[0].Enabled;

    /// <summary>It begins to rest when its owner has stepped off.</summary>
    protected override bool Waiting => base.Waiting || Rides;

    protected override int NextAbility() => CooldownSteps == 0 ? base.NextAbility() : (AbilityNumber + 1) % PowerCount;

    protected override void Steer()
    {
        if (Rides)
            return;
        base.Steer();
        Owner.Hands[1].Push(Direction * -Lever);
    }
}
