namespace Brivo.Weapons;

/// <summary>Holds the katana in both hands. Edge and trail show what comes next.</summary>
public sealed class HeldKatana : HeldWeapon
{
    /// <summary>It ends sooner when the dragon is broken.</summary>
    private const int LongCooldown = 300;

    private const int ShortenedCooldown = 200;

    private SceneObject fire = null!;

    public required Trail Trail { get; init; }

    /// <summary>Weapons have broken the dragon.</summary>
    public void OnDragonBroken()
    {
        if (CooldownStepsLeft > LongCooldown)
            CooldownStepsLeft = ShortenedCooldown;
    }

    protected override void Attach()
    {
        base.Attach();
        fire = Make(Katana.Fire(), Body!, Object);
    }

    protected override void FireAbility(int ability)
    {
        base.FireAbility(ability);
        fire.Flash();
    }

    protected override void ShowReady()
    {
        base.ShowReady();
        Trail.Colours = Trails.Air.In(ReadyTint);
    }
}
