namespace Brivo.Weapons;

/// <summary>Holds the lollipop. While it rests, its white swirl is dark.</summary>
public sealed class HeldLollipop : HeldWeapon
{
    private static readonly Color Dark = new(0.2f, 0.2f, 0.2f);

    public required Sprite Swirl { get; init; }

    protected override void ShowReady()
    {
        base.ShowReady();
        Swirl.Tint = Color.White;
    }

    protected override void ShowCooldown()
    {
        base.ShowCooldown();
        Swirl.Tint = Dark;
    }
}
