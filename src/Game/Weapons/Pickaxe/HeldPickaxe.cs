namespace Brivo.Weapons;

/// <summary>Holds the pickaxe, and shows over its owner's head what it calls next.</summary>
public sealed class HeldPickaxe : HeldWeapon
{
    private SceneObject[] signs = [];

    public override Color ReadyTint => Color.White;

    protected override void Attach()
    {
        base.Attach();
        signs = [Sign("pickaxe-ram", new(0.6f, 0.76f)), Sign("pickaxe-spike", new(0.5f, 1)), Sign("falling-rock", new(0.8f))];

        SceneObject Sign(string drawing, Vector2 size) => Make(Floating.Sign(drawing, size), Body!, Object);
    }

    protected override void ShowReady()
    {
        base.ShowReady();
        signs[AbilityNumber].Active = true;
    }

    protected override void ShowCooldown()
    {
        base.ShowCooldown();
        foreach (var sign in signs)
            sign.Active = false;
    }
}
