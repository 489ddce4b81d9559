namespace Brivo.Weapons;

/// <summary>Holds the lantern, which throws a light portal and a dark one in turn.</summary>
public sealed class HeldPortalGun : HeldThrower
{
    protected override int NextAbility() => (AbilityNumber + 1) % PowerCount;
}
