namespace Brivo.Weapons;

/// <summary>Fires one shot at once and pushes the weapon back; for any weapon that shoots.</summary>
public sealed class InstanteProjectil : ABILITY_CLASS
{
    private SceneObject[] bullets = [];

    /// <summary>Makes one shot, drawn pointing up.</summary>
    public required Func<SceneObject> Bullet { get; init; }

    /// <summary>How many shots can be in play at once.</summary>
    public int Pool { get; init; } = 6;

    /// <summary>Where shots leave, with its own up along the barrel. What it shows flashes up at every shot.</summary>
    public required SceneObject SpawnPoint { get; init; }

    /// <summary>Shots leave along the barrel and not along the aim.</summary>
    public bool DirArme { get; init; }

    /// <summary>In units a second.</summary>
    public float SpeedBullet { get; init; } = 30;

    /// <summary>How fast the weapon is pushed back, in units a second.</summary>
    public float recoilForce { get; init; }

    public Clip? shot { get; init; }

    public float volume { get; init; } = 1;

    protected override void Make() => bullets = weapon.Make(Bullet, Pool);

    protected override void Begin()
    {
        Play(shot, volume);
        if (bullets.Free() is { } bullet)
            Shoot(bullet, SpawnPoint.Position, (DirArme ? SpawnPoint.Up : PowerHit) * SpeedBullet);
        SpawnPoint.Flash();
        if (recoilForce != 0)
            Drive(weapon.Rb!, -recoilForce);
    }
}
