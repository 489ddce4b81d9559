namespace Brivo.Weapons;

/// <summary>Holds the dagger, which weighs so little that its owner runs faster. Its blade shows which dart is next.</summary>
public sealed class HeldDagger : HeldWeapon
{
    private int nextDart;

    /// <summary>White after the second, which needs the longer rest.</summary>
    public override Color CooldownTint => nextDart == 0 ? Color.White : base.CooldownTint;

    protected override int NextAbility() => nextDart;

    protected override void FireAbility(int ability)
    {
        nextDart = (ability + 1) % PowerCount;
        base.FireAbility(ability);
    }

    protected override void Steer()
    {
        base.Steer();
        if (Owner.Runs && !Owner.Flying)
            Owner.Belly.Push(Owner.Belly.Velocity);
    }
}
