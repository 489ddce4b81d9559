namespace Brivo.Weapons;

/// <summary>Holds the dagger, which weighs so little that its owner runs faster. Its blade shows which dart is next.</summary>
public sealed class HeldDagger : HeldWeapon
{
    private int nextDart;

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
