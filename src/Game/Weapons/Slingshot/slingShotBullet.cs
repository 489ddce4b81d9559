namespace Brivo.Weapons;

/// <summary>Leaves a great explosion wherever its shot ends.</summary>
public sealed class slingShotBullet : Component
{
    /// <summary>It hides itself when it is done.</summary>
    public required SceneObject MegaExplosion { get; init; }

    protected override void OnCreate() => Object.Weapon().Make(MegaExplosion, Object.Need<Body>());

    protected override void OnDisable()
    {
        if (MegaExplosion.IsAlive())
            Object.Weapon().Send(MegaExplosion, Object.Position);
    }
}
