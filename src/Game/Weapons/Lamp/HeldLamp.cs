namespace Brivo.Weapons;

/// <summary>Holds the lantern. It never sends out the same thing twice in a row, and its light is out while it rests.</summary>
public sealed class HeldLamp : HeldWeapon
{
    public required Sprite Glow { get; init; }

    protected override int NextAbility() =>
        CooldownSteps == 0 ? base.NextAbility() : (AbilityNumber + Luck.Range(1, PowerCount)) % PowerCount;

    protected override void ShowReady()
    {
        base.ShowReady();
        (Glow.Tint, Glow.Enabled) = (ReadyTint, true);
    }

    protected override void ShowCooldown()
    {
        base.ShowCooldown();
        Glow.Enabled = false;
    }
}
