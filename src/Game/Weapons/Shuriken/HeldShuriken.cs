namespace Brivo.Weapons;

/// <summary>Holds the star. Three throws, then the fire: what comes next is seen on it, and from the last throw until the fire has rested it is coal.</summary>
public sealed class HeldShuriken : HeldWeapon
{
    private const int Throws = 3;

    /// <summary>Of a star that has no throw left.</summary>
    private static readonly Color Coal = new(0x5a, 0x4a, 0x52);

    /// <summary>What was fired since the last fire.</summary>
    private int fired;

    /// <summary>The star itself, which glows instead while the fire is next.</summary>
    public required Sprite Star { get; init; }

    /// <summary>Shown while a throw is next, and while the fire is.</summary>
    public required SceneObject[] Signs { get; init; }

    protected override int NextAbility() => fired < Throws ? 0 : 1;

    protected override void FireAbility(int ability)
    {
        fired = ability == 0 ? fired + 1 : 0;
        base.FireAbility(ability);
    }

    protected override void ShowReady()
    {
        (Signs[0].Active, Signs[1].Active) = (AbilityNumber == 0, AbilityNumber == 1);
        (Star.Enabled, Star.Tint) = (AbilityNumber == 0, Color.White);
    }

    protected override void ShowCooldown()
    {
        Signs[0].Active = Signs[1].Active = false;
        (Star.Enabled, Star.Tint) = (true, fired is > 0 and < Throws ? Color.White : Coal);
    }
}
