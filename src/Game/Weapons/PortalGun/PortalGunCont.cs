namespace Brivo.Weapons;

/// <summary>Holds the lantern, which throws a light portal and a dark one in turn.</summary>
public sealed class PortalGunCont : ThrowerCont
{
    protected override int NextAbility() => (AbilityActive + 1) % Powers;
}
