namespace Brivo.Weapons;

/// <summary>Holds the lantern. It never sends out the same thing twice in a row, and its light is out while it rests.</summary>
public sealed class LampCont : WEAPON_CLASS
{
    public required Sprite Glow { get; init; }

    public override Color CoolingTint => Color.Black;

    protected override int NextAbility() => TimeAbilityActiveMax == 0 ? base.NextAbility() : (AbilityActive + Luck.Range(1, Powers)) % Powers;

    protected override void ShowReady()
    {
        base.ShowReady();
        (Glow.Tint, Glow.Enabled) = (ReadyTint, true);
    }

    protected override void ShowCooling()
    {
        base.ShowCooling();
        Glow.Enabled = false;
    }
}
