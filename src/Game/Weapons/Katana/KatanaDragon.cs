namespace Brivo.Weapons;

/// <summary>Lets the dragon out of the blade.</summary>
public sealed class KatanaDragon : Ability
{
    private SceneObject dragon = null!,
        mouth = null!;

    /// <summary>In units a second.</summary>
    public float Speed { get; init; } = 14;

    protected override void Make()
    {
        dragon = Make(Katana.Dragon(), Weapon.Body!);
        mouth = Weapon.Object.GetBelow<DragonSpawn>()!.Object;
        dragon.Need<SteeredShot>().Broken = ((HeldKatana)Weapon).OnDragonBroken;
    }

    protected override void Begin()
    {
        Play(Katana.Roar, 0.8f);
        Shoot(dragon, mouth.Position, Aim * Speed);
    }
}
