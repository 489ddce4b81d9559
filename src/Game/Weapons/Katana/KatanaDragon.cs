namespace Brivo.Weapons;

/// <summary>Lets the dragon out of the blade.</summary>
public sealed class KatanaDragon : Ability
{
    private const float Speed = 14;

    private SceneObject dragon = null!;

    /// <summary>Where the dragon leaves the blade, once that points along the aim.</summary>
    public required SceneObject Mouth { get; init; }

    protected override void Make()
    {
        dragon = Make(Katana.Dragon(), Weapon.Body!);
        dragon.Need<SteeredShot>().Broken = ((HeldKatana)Weapon).OnDragonBroken;
    }

    protected override void Begin()
    {
        Play(Katana.Roar, 0.8f);
        Shoot(dragon, OnAim(Mouth), Aim * Speed);
    }
}
