namespace Brivo.Weapons;

/// <summary>Holds the pickaxe, and shows over its owner's head what it calls next.</summary>
public sealed class PickaxeCont : WEAPON_CLASS
{
    private SceneObject[] indic = [];

    public override Color ReadyTint => Color.White;

    public override Color CoolingTint => new(0xa4, 0xa8, 0xc4);

    protected override void Attach()
    {
        base.Attach();
        indic = [Sign("pickaxe-ram", 0.6f, 0.76f), Sign("pickaxe-spike", 0.5f, 1), Sign("falling-rock", 0.8f, 0.8f)];

        SceneObject Sign(string drawing, float width, float height) => Make(Pickaxe.Sign(drawing, width, height), Rb!, Object);
    }

    protected override void ShowReady()
    {
        base.ShowReady();
        indic[AbilityActive].Active = true;
    }

    protected override void ShowCooling()
    {
        base.ShowCooling();
        foreach (var sign in indic)
            sign.Active = false;
    }
}
