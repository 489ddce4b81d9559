namespace Brivo.Weapons;

/// <summary>Lets the dragon out of the blade.</summary>
public sealed class KatanaDragon : ABILITY_CLASS
{
    private SceneObject dragon = null!;

    /// <summary>In units a second.</summary>
    public float Speed { get; init; } = 14;

    protected override void Make()
    {
        dragon = Make(Katana.Dragon(), weapon.Rb!);
        dragon.Need<JoystickFollow>().Broken = ((KatanaCont)weapon).destroyDragon;
    }

    protected override void Begin()
    {
        Play(Katana.Roar, 0.8f);
        Shoot(dragon, weapon.Object.ToWorld(new(0, 2.5f)), PowerHit * Speed);
    }
}
