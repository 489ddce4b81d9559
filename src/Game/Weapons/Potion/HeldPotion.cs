namespace Brivo.Weapons;

/// <summary>Holds the flask. A potion runs out while it works, and until the next one is ready the flask is empty.</summary>
public sealed class HeldPotion : HeldWeapon
{
    private const float FullWidth = 1.8f;

    public override Color CooldownTint => Colours.Blend(ReadyTint, Color.Black, 0.4f);

    protected override void OnFrame()
    {
        ReadySprite!.Enabled = IsShown || IsInAction || !CoolsDown;
        ReadySprite.Size = new Vector2(FullWidth * MathF.Sqrt(Charge));
    }
}
