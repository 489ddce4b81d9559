namespace Brivo.Weapons;

/// <summary>Shoots the bolt that calls a cage down on whatever it hits.</summary>
public sealed class CrossBowShot : ABILITY_CLASS
{
    private SceneObject bolt = null!;

    /// <summary>In units a second.</summary>
    public float SpeedBullet { get; init; } = 34;

    protected override void Make() => bolt = Make(PrisonPoint.Build("crossbow-key"), weapon.Rb!);

    protected override void Begin()
    {
        Play(Crossbow.Lock);
        Shoot(bolt, weapon.Object.ToWorld(new(0, 1.9f)), PowerHit * SpeedBullet);
    }
}
