namespace Brivo.Weapons;

/// <summary>Holds the dagger, which weighs so little that its owner runs faster. Its blade shows which dart is next.</summary>
public sealed class DaggerCont : WEAPON_CLASS
{
    /// <summary>The dart that comes next.</summary>
    private int numberOfUlt;

    protected override int NextAbility() => numberOfUlt;

    protected override void activePower(int ability)
    {
        numberOfUlt = (ability + 1) % Powers;
        base.activePower(ability);
    }

    protected override void Steer()
    {
        base.Steer();
        if (Owner.Runs && !Owner.Flying)
            Owner.Belly.Push(Owner.Belly.Velocity);
    }
}
