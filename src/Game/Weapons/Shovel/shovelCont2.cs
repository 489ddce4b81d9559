namespace Brivo.Weapons;

/// <summary>Holds the shovel like a lever: one hand goes with the stick, the other against it. Its tricks take turns.</summary>
public sealed class shovelCont2 : WEAPON_CLASS
{
    /// <summary>With which the second hand pulls back.</summary>
    private const float Lever = 6;

    private bool Rides => Abilities[0].Enabled;

    /// <summary>It begins to rest when its owner has stepped off.</summary>
    protected override bool Waiting => base.Waiting || Rides;

    protected override int NextAbility() => TimeAbilityActiveMax == 0 ? base.NextAbility() : (AbilityActive + 1) % Powers;

    protected override void Steer()
    {
        if (Rides)
            return;
        base.Steer();
        Owner.Hands[1].Push(direction * -Lever);
    }
}
