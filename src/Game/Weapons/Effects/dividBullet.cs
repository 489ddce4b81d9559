using Brivo.Fighter;

namespace Brivo.Weapons;

/// <summary>An area that hides the first friend who comes into it: for a moment he is nearly invisible, and everything but the ground passes through him.</summary>
/// <remarks>Only what lies on the common layer meets friends, so its object stays there.</remarks>
public sealed class dividBullet : Component
{
    private readonly Changes changes = new();
    private Collider cc = null!;

    /// <summary>In seconds.</summary>
    public float Hidden { get; init; } = 0.6f;

    /// <summary>A ring that hides friends as long as it lies there.</summary>
    public static SceneObject Build(int steps = 150) => new("Veil")
    {
        new Body { Kind = BodyKind.Kinematic },
        new Circle(1.9f) { IsTrigger = true },
        new Sprite("veil") { Order = -30 },
        new SpriteColTeam(),
        new dividBullet(),
        new DestroyInTime { timeToDesactive = steps },
    };

    protected override void OnCreate() => cc = Object.Need<Collider>();

    protected override void OnTriggerBegin(Collider other)
    {
        if (!cc.Enabled || CharHP.Of(other.Object) is not { } friend || friend.Team != Object.Weapon().Team)
            return;
        cc.Enabled = false;
        Later(removeInvis, Hidden);
        changes.Veil(friend, 0.1f);
    }

    /// <summary>Nobody stays hidden without it.</summary>
    protected override void OnDisable()
    {
        Cancel(removeInvis);
        removeInvis();
    }

    /// <summary>Whoever is still in it is hidden again.</summary>
    private void removeInvis()
    {
        changes.End();
        cc.Enabled = true;
    }
}
