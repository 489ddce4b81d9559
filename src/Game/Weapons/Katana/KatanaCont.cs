namespace Brivo.Weapons;

/// <summary>Holds the katana in both hands. Edge and trail show what comes next.</summary>
public sealed class KatanaCont : WEAPON_CLASS
{
    /// <summary>A cooldown that is longer than this ends sooner when the dragon is broken, and how soon.</summary>
    private const int Long = 300, Short = 200;

    private SceneObject fire = null!;

    public required Trail ps { get; init; }

    public override Color CoolingTint => Color.White;

    /// <summary>Weapons have broken the dragon.</summary>
    public void destroyDragon()
    {
        if (TimeAbilityActive > Long)
            TimeAbilityActive = Short;
    }

    protected override void Attach()
    {
        base.Attach();
        fire = Make(Katana.Fire(), Rb!, Object);
    }

    protected override void activePower(int ability)
    {
        base.activePower(ability);
        fire.Flash();
    }

    protected override void ShowReady()
    {
        base.ShowReady();
        ps.Colours = Trails.Air.In(ReadyTint);
    }
}
