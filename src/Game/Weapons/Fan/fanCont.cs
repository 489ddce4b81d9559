namespace Brivo.Weapons;

/// <summary>Holds a fan in each hand. Their silk has the colour of what they call next.</summary>
public sealed class fanCont : WEAPON_CLASS
{
    private Sprite[] silk = [];

    public override Color CoolingTint => Color.White;

    protected override void Attach()
    {
        base.Attach();
        silk = [.. Object.Tree().Where(part => part.Name == "Leaf").Select(part => part.Need<Sprite>())];
    }

    protected override void ShowReady() => Tint(ReadyTint);

    protected override void ShowCooling() => Tint(CoolingTint);

    private void Tint(Color colour)
    {
        foreach (var leaf in silk)
            leaf.Tint = colour;
    }
}
