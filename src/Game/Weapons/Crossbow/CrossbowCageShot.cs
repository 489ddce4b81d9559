namespace Brivo.Weapons;

/// <summary>Shoots the bolt that calls a cage down on whatever it hits, and rattles off others behind it.</summary>
public sealed class CrossbowCageShot : Ability
{
    private const float ShotSpeed = 34;

    private SceneObject bolt = null!;

    protected override void Make() => bolt = Make(CageMarker.Build("crossbow-key"), Weapon.Body!);

    protected override void Begin()
    {
        Play(Crossbow.Lock);
        Shoot(bolt, Weapon.Object.ToWorld(new(0, 1.9f)), Aim * ShotSpeed);
    }

    protected override void Step() => ((HeldCrossbow)Weapon).Rattle(Elapsed);
}
